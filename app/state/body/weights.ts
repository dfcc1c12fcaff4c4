import {
  createEntityAdapter,
  createSelector,
  createSlice,
  type EntityState,
} from '@reduxjs/toolkit';
import { clearAllData } from '@/framework/redux/GlobalActions';
import { newestFirst } from '@/app/state/byDate';
import { toDayKey } from '@/app/state/dates';
import { type WeightEntry } from './types';

export const weightEntries = createEntityAdapter<WeightEntry, string>({
  selectId: entry => entry.date,
  sortComparer: newestFirst,
});

export const weights = createSlice({
  name: 'weights',
  initialState: weightEntries.getInitialState(),
  reducers: {
    addOne: weightEntries.addOne,
    upsertOne: weightEntries.upsertOne,
    updateOne: weightEntries.updateOne,
    removeOne: weightEntries.removeOne,
    removeAll: weightEntries.removeAll,
  },
  extraReducers: builder => builder.addCase(clearAllData, () => weightEntries.getInitialState()),
});

export type WithWeights = { weights: EntityState<WeightEntry, string> };

const selectors = weightEntries.getSelectors((state: WithWeights) => state.weights);

export const weightsSelectors = {
  ...selectors,
  /** The entry of the latest date, whenever it was logged; a wrong clock may have left one ahead. */
  selectCurrentWeight(state: WithWeights): WeightEntry | undefined {
    const today = toDayKey();
    return selectors.selectAll(state).find(({ date }) => date <= today);
  },
  /** The mean of each month that has entries, newest month first. */
  selectMonthlyAverageWeights: createSelector([selectors.selectAll], all => {
    const months = new Map<string, number[]>();
    for (const { date, value } of all) {
      const month = date.slice(0, 7);
      months.set(month, [...(months.get(month) ?? []), value]);
    }
    return [...months].map(([date, values]) => ({
      date,
      averageWeight: values.reduce((sum, value) => sum + value, 0) / values.length,
    }));
  }),
};
