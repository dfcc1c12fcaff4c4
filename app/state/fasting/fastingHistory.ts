import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';
import { readableNumber } from '@/app/state/formulas/macros';
import { type FastingRecord } from './types';

export const pastFasts = createEntityAdapter<FastingRecord>({
  sortComparer: (a, b) => readableNumber(b.fastingStartDate) - readableNumber(a.fastingStartDate),
});

export const fastingHistory = createSlice({
  name: 'fastingHistory',
  initialState: pastFasts.getInitialState(),
  reducers: {
    addOne: pastFasts.addOne,
    updateOne: pastFasts.updateOne,
    upsertOne: pastFasts.upsertOne,
    removeOne: pastFasts.removeOne,
    removeAll: pastFasts.removeAll,
  },
});

export type WithFastingHistory = { fastingHistory: EntityState<FastingRecord, string> };

/** The id for a fast's record. Two tabs that end the same fast use the same one, and leave one record. */
function selectNewId({ fastingHistory: { entities } }: WithFastingHistory, startDate: number) {
  let id = String(startDate);
  while (entities[id]) id += '+';
  return id;
}

export const fastingHistorySelectors = {
  ...pastFasts.getSelectors((state: WithFastingHistory) => state.fastingHistory),
  selectNewId,
};
