import {
  createEntityAdapter,
  createSelector,
  createSlice,
  original,
  type EntityState,
  type PayloadAction,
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

const sumSteps = memoizeByDay((records: StepsEntry[], date): StepsEntry => ({
  date: dayjs(date).format(DATE_TIME_STRING_FORMAT),
  count: records.reduce((sum, { count }) => sum + toFiniteNumber(count), 0),
  caloriesBurned: sumCalories(records),
}));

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
    /** Replaces the samples of earlier days by daily sums, since years of samples delay the start. */
    sumDaysBefore(state, { payload: firstDay }: PayloadAction<string>) {
      const stored = original(state) ?? state;
      const samples = stepsAdapter.getSelectors().selectAll(stored);
      const recent = samples.filter(({ date }) => date >= firstDay);
      const earlierDays = new Set(samples.slice(recent.length).map(({ date }) => toDayKey(date)));
      if (recent.length + earlierDays.size === samples.length) return;
      const sums = [...earlierDays].map(day => sumSteps(findDayRecords(stored, day), day));
      stepsAdapter.setAll(state, [...recent, ...sums]);
    },
  },
});

export type WithSteps = { steps: EntityState<StepsEntry, string> };

const selectors = stepsAdapter.getSelectors((state: WithSteps) => state.steps);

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
