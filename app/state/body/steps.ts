import {
  createEntityAdapter,
  createSelector,
  createSlice,
  type EntityState,
} from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { newestFirst } from '@/app/state/byDate';
import { toDayKey } from '@/app/state/dates';
import { readableNumber } from '@/app/state/formulas/macros';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { chartBurnedCalories, findDayRecords, rememberByDay, sumCalories } from './dayRecords';
import { type StepsEntry } from './types';
import { upsertDated } from './upsertDated';

const selectId = (sample: StepsEntry) => sample.date;

export const stepSamples = createEntityAdapter<StepsEntry, string>({
  selectId,
  sortComparer: newestFirst,
});

export const steps = createSlice({
  name: 'steps',
  initialState: stepSamples.getInitialState(),
  reducers: {
    addOne: stepSamples.addOne,
    upsertOne: stepSamples.upsertOne,
    upsertMany: upsertDated(selectId),
    updateOne: stepSamples.updateOne,
    removeOne: stepSamples.removeOne,
    removeAll: stepSamples.removeAll,
  },
});

export type WithSteps = { steps: EntityState<StepsEntry, string> };

const selectors = stepSamples.getSelectors((state: WithSteps) => state.steps);

const sumSteps = rememberByDay((records: StepsEntry[], date): StepsEntry => ({
  date: dayjs(date).format(DATE_TIME_STRING_FORMAT),
  count: records.reduce((sum, { count }) => sum + readableNumber(count), 0),
  caloriesBurned: sumCalories(records),
}));

export const stepsSelectors = {
  ...selectors,
  /** The day's steps in one record, zeros when there are none. */
  selectStepsByDate: (state: WithSteps, date: string) =>
    sumSteps(findDayRecords(state.steps, toDayKey(date)), date),
  selectChartData: createSelector(
    [(state: WithSteps) => state.steps, (_: WithSteps, days: readonly string[]) => days],
    chartBurnedCalories,
  ),
};
