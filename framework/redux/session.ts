/*
 * Keeps the times that describe the current session until `clearAllData` removes them.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { clearAllData } from './GlobalActions';

/** Timestamps in milliseconds. */
interface SessionState {
  /** When the app last left the foreground during the current session. */
  lastActiveAt: number | null;
  lastSessionStartedAt: number | null;
}

const initialState: SessionState = { lastActiveAt: null, lastSessionStartedAt: null };

export const session = createSlice({
  name: 'session',
  initialState,
  reducers: {
    setLastActiveAt(state, { payload }: PayloadAction<number>) {
      state.lastActiveAt = payload;
    },
    // A new session clears `lastActiveAt`, so that a time from the previous session can't be taken
    // for one of this session.
    setLastSessionStartedAt: (_state, { payload }: PayloadAction<number>) => ({
      lastActiveAt: null,
      lastSessionStartedAt: payload,
    }),
  },
  extraReducers: builder => builder.addCase(clearAllData, () => initialState),
});
