import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { clearAllData } from './GlobalActions';
import { createUpdateReducer } from './createUpdateReducer';

interface FeedbackState {
  firstLaunchDate: string;
  /** 1 means that this run is the very first start. */
  launchingCount: number;
  /** The earliest date for asking for a review again. */
  reviewAfterDate: string;
  feedbackHasBeenSent: boolean;
  wasAndroidSystemReviewCalled: boolean;
  /** The app's version at the first start. */
  firstUserVersion?: string;
}

/** A first start counts its launch this soon after the defaults were made. */
const FIRST_START_MS = 10_000;

// Made once in each process: whoever clears the data later isn't new again at the next start.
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
