import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';
import { toFiniteNumber } from '@/app/state/formulas/macros';
import { type FastingRecord } from './types';

export const fastingHistoryAdapter = createEntityAdapter<FastingRecord>({
  sortComparer: (a, b) => toFiniteNumber(b.fastingStartDate) - toFiniteNumber(a.fastingStartDate),
});

export const fastingHistory = createSlice({
  name: 'fastingHistory',
  initialState: fastingHistoryAdapter.getInitialState(),
  reducers: {
    addOne: fastingHistoryAdapter.addOne,
    updateOne: fastingHistoryAdapter.updateOne,
    upsertOne: fastingHistoryAdapter.upsertOne,
    removeOne: fastingHistoryAdapter.removeOne,
    removeAll: fastingHistoryAdapter.removeAll,
  },
});

export type WithFastingHistory = { fastingHistory: EntityState<FastingRecord, string> };

/** The same in all browser tabs that end the fast, but new if another fast has the same start. */
function selectNewId({ fastingHistory: { entities } }: WithFastingHistory, startDate: number) {
  let id = String(startDate);
  while (entities[id]) id += '+';
  return id;
}

export const fastingHistorySelectors = {
  ...fastingHistoryAdapter.getSelectors((state: WithFastingHistory) => state.fastingHistory),
  selectNewId,
};
