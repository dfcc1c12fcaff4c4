/*
 * Stores the progress of a challenge, which callers change by merging partial updates.
 */
import { createSlice } from '@reduxjs/toolkit';
import { clearAllData } from './GlobalActions';
import { createUpdateReducer } from './createUpdateReducer';

interface ChallengeState {
  wasStarted: boolean;
  stepsCompleted: number;
  availableAfterDate?: string;
  isCompleted: boolean;
  isCongratulationsShown: boolean;
}

/**
 * The date is taken once, when the module loads, so a reset restores that time and not the time of
 * the reset.
 */
const initialState: ChallengeState = {
  wasStarted: false,
  stepsCompleted: 0,
  availableAfterDate: String(new Date()),
  isCompleted: false,
  isCongratulationsShown: false,
};

export const challenge = createSlice({
  name: 'challenge',
  initialState,
  reducers: {
    update: createUpdateReducer<ChallengeState>(),
    reset: () => initialState,
  },
  extraReducers: builder => builder.addCase(clearAllData, () => initialState),
});
