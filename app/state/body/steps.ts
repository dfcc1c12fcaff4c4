import {
  createEntityAdapter,
  createSelector,
  createSlice,
  type EntityState,
} from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { readableNumber } from '@/app/state/formulas/macros';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { clearAllData } from '@/framework/redux/GlobalActions';
import {
  chartBurnedCalories,
  findDayRecords,
  newestFirst,
  rememberByDay,
  sumCalories,
} from './dayRecords';
import { type StepsEntry } from './types';
import { upsertDated } from './upsertDated';

const selectId = (sample: StepsEntry) => sample.date;

const samples = createEntityAdapter<StepsEntry, string>({ selectId, sortComparer: newestFirst });

export const steps = createSlice({
  name: 'steps',
  initialState: samples.getInitialState(),
  reducers: {
    addOne: samples.addOne,
    upsertOne: samples.upsertOne,
    upsertMany: upsertDated(selectId),
    updateOne: samples.updateOne,
    removeOne: samples.removeOne,
    removeAll: samples.removeAll,
  },
  extraReducers: builder => builder.addCase(clearAllData, () => samples.getInitialState()),
});

export type WithSteps = { steps: EntityState<StepsEntry, string> };

const selectors = samples.getSelectors((state: WithSteps) => state.steps);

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
