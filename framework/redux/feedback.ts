import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { clearAllData } from './GlobalActions';
import { createUpdateReducer } from './createUpdateReducer';

interface FeedbackState {
  firstLaunchDate: string;
  /** 1 during the first launch. */
  launchingCount: number;
  /** No review is requested before this date. */
  reviewAfterDate: string;
  /** Set once a review was requested, even if the store's page couldn't be opened. */
  feedbackHasBeenSent: boolean;
  wasAndroidSystemReviewCalled: boolean;
  /** App version of the first launch. */
  firstUserVersion?: string;
}

/** A launch only counts as the first one within this time after `firstLaunchDate`. */
const FIRST_START_MS = 10_000;

// Clearing all data sets `firstLaunchDate` to this launch, so the next one doesn't count as first.
const initialState: FeedbackState = {
  firstLaunchDate: String(new Date()),
  launchingCount: 0,
  reviewAfterDate: String(new Date()),
  feedbackHasBeenSent: false,
  wasAndroidSystemReviewCalled: false,
};

export const feedback = createSlice({
  name: 'feedback',
  initialState,
  reducers: {
    update: createUpdateReducer<FeedbackState>(),
    addLaunch: {
      prepare: () => ({ payload: Date.now() }),
      reducer(state, { payload: now }: PayloadAction<number>) {
        const sinceFirst = Math.abs(now - Date.parse(state.firstLaunchDate));
        if (!Number.isFinite(sinceFirst)) {
          state.firstLaunchDate = new Date(now).toISOString();
          state.launchingCount = Math.max(state.launchingCount + 1, 2);
        } else if (state.launchingCount === 0) {
          state.launchingCount = sinceFirst <= FIRST_START_MS ? 1 : 2;
        } else {
          state.launchingCount += 1;
        }
      },
    },
    reset: () => initialState,
  },
  extraReducers: builder => builder.addCase(clearAllData, () => initialState),
});
