import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';
import { clearAllData } from '@/framework/redux/GlobalActions';
import { type FastingRecord } from './types';

const fasts = createEntityAdapter<FastingRecord>({
  sortComparer: (a, b) => b.fastingStartDate - a.fastingStartDate,
});

export const fastingHistory = createSlice({
  name: 'fastingHistory',
  initialState: fasts.getInitialState(),
  reducers: {
    addOne: fasts.addOne,
    updateOne: fasts.updateOne,
    upsertOne: fasts.upsertOne,
    removeOne: fasts.removeOne,
    removeAll: fasts.removeAll,
  },
  extraReducers: builder => builder.addCase(clearAllData, () => fasts.getInitialState()),
});

export const fastingHistorySelectors = fasts.getSelectors(
  (state: { fastingHistory: EntityState<FastingRecord, string> }) => state.fastingHistory,
);
