import { type Dispatch } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { RandomUtils } from '@/framework/experiments/RandomUtils';
import { toDayKey } from '@/app/state/dates';
import { round } from '@/app/state/formulas/MathUtils';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { newId } from '@/app/state/newId';
import { Actions } from '@/app/state/redux';

const { getInteger } = RandomUtils;

const getRandomPastDay = (maxDaysAgo: number) =>
  dayjs().subtract(getInteger(0, maxDaysAgo), 'days');
const getRandomPastTime = () => getRandomPastDay(30).format(DATE_TIME_STRING_FORMAT);
const createRecords = <Item>(count: number, createRecord: () => Item) =>
  Array.from({ length: count }, createRecord);

// Seeds random records for testing screens with data.

export const WeightsTestingData = {
  seedTestingData(dispatch: Dispatch, count: number) {
    for (let index = 0; index < count; index++) {
      const value = round(40 + Math.random() * 50, 1);
      dispatch(Actions.Weights.upsertOne({ date: toDayKey(getRandomPastDay(count)), value }));
    }
  },
};

export const StepsTestingData = {
  seedTestingData(dispatch: Dispatch, count: number) {
    const createSample = () => {
      const steps = getInteger(0, 15_000);
      return { date: getRandomPastTime(), count: steps, caloriesBurned: Math.round(steps * 0.05) };
    };
    dispatch(Actions.Steps.upsertMany(createRecords(count, createSample)));
  },
};

export const PhysicalActivitiesTestingData = {
  seedTestingData(dispatch: Dispatch, count: number) {
    const createActivity = () => ({
      id: newId(),
      titleKey: 'Test item',
      caloriesBurned: getInteger(0, 400),
      durationInMinutes: 1,
      date: getRandomPastTime(),
    });
    dispatch(Actions.PhysicalActivities.upsertMany(createRecords(count, createActivity)));
  },
};
