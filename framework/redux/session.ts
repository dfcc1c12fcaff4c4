import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { clearAllData } from './GlobalActions';

/** Times in milliseconds since the epoch. */
interface SessionState {
  /** When the app last left the foreground since the last session began. */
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
    setLastSessionStartedAt: (_state, { payload }: PayloadAction<number>) => ({
      lastActiveAt: null,
      lastSessionStartedAt: payload,
    }),
  },
  extraReducers: builder => builder.addCase(clearAllData, () => initialState),
});
