import {
  createEntityAdapter,
  createSelector,
  createSlice,
  type EntityState,
} from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { newestFirst } from '@/app/state/byDate';
import { toDayKey } from '@/app/state/dates';
import { toFiniteNumber } from '@/app/state/formulas/macros';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { chartBurnedCalories, findDayRecords, memoizeByDay, sumCalories } from './dayRecords';
import { type StepsEntry } from './types';
import { createUpsertManySorted } from './createUpsertManySorted';

const selectId = (sample: StepsEntry) => sample.date;

export const stepsAdapter = createEntityAdapter<StepsEntry, string>({
  selectId,
  sortComparer: newestFirst,
});

export const steps = createSlice({
  name: 'steps',
  initialState: stepsAdapter.getInitialState(),
  reducers: {
    addOne: stepsAdapter.addOne,
    upsertOne: stepsAdapter.upsertOne,
    upsertMany: createUpsertManySorted(selectId),
    updateOne: stepsAdapter.updateOne,
    removeOne: stepsAdapter.removeOne,
    removeAll: stepsAdapter.removeAll,
  },
});

export type WithSteps = { steps: EntityState<StepsEntry, string> };

const selectors = stepsAdapter.getSelectors((state: WithSteps) => state.steps);

const sumSteps = memoizeByDay((records: StepsEntry[], date): StepsEntry => ({
  date: dayjs(date).format(DATE_TIME_STRING_FORMAT),
  count: records.reduce((sum, { count }) => sum + toFiniteNumber(count), 0),
  caloriesBurned: sumCalories(records),
}));

export const stepsSelectors = {
  ...selectors,
  /** Returns zeros if the day has no samples. */
  selectStepsByDate: (state: WithSteps, date: string) =>
    sumSteps(findDayRecords(state.steps, toDayKey(date)), date),
  /** Burned calories, not steps. */
  selectChartData: createSelector(
    [(state: WithSteps) => state.steps, (_: WithSteps, days: readonly string[]) => days],
    chartBurnedCalories,
  ),
};
