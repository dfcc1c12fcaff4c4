import {
  createEntityAdapter,
  createSelector,
  createSlice,
  type EntityState,
  isAnyOf,
} from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { newestFirst } from '@/app/state/byDate';
import { toDayKey } from '@/app/state/dates';
import { type WeightEntry } from './types';

export const weightsAdapter = createEntityAdapter<WeightEntry, string>({
  selectId: entry => entry.date,
  sortComparer: newestFirst,
});

export const weights = createSlice({
  name: 'weights',
  initialState: weightsAdapter.getInitialState(),
  reducers: {
    addOne: weightsAdapter.addOne,
    upsertOne: weightsAdapter.upsertOne,
    updateOne: weightsAdapter.updateOne,
    removeOne: weightsAdapter.removeOne,
    removeAll: weightsAdapter.removeAll,
  },
});

const { addOne, upsertOne, updateOne, removeOne } = weights.actions;
const changesEntry = isAnyOf(addOne, upsertOne, updateOne, removeOne);

/** Returns the date of the entry that the action adds, updates or deletes. */
export function getChangedWeightDate(action: unknown): string | undefined {
  if (!changesEntry(action)) return undefined;
  const { payload } = action;
  if (typeof payload === 'string') return payload;
  return 'id' in payload ? payload.id : payload.date;
}

export type WithWeights = { weights: EntityState<WeightEntry, string> };

const selectors = weightsAdapter.getSelectors((state: WithWeights) => state.weights);

export const weightsSelectors = {
  ...selectors,
  /**
   * Today's entry, or else the latest one. Tomorrow's counts, too: the user may have flown east
   * over the date line. Later ones were logged while the device's clock was wrong.
   */
  selectCurrentWeight(state: WithWeights, today: string): WeightEntry | undefined {
    const tomorrow = toDayKey(dayjs(today).add(1, 'day'));
    return (
      selectors.selectById(state, today) ??
      selectors.selectAll(state).find(({ date }) => date <= tomorrow)
    );
  },
  /** Newest month first. */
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
