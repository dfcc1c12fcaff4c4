import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { createUpdateReducer } from '@/framework/redux/createUpdateReducer';
import { fastingModeTable } from './fastingModeTable';
import { FastingModeKey, FastingStatus, FastingTimerMode, type FastingState } from './types';

/** Old files may name a plan that nobody knows any more. */
const knownMode = (modeKey: FastingModeKey) =>
  modeKey in fastingModeTable ? modeKey : FastingModeKey.sixteenEight;

/** The window that begins at the given time. */
function windowFrom(startDate: number, status: FastingStatus, modeKey: FastingModeKey) {
  const { key, fastingHours, eatingHours } = fastingModeTable[knownMode(modeKey)];
  const hours = status === FastingStatus.fasting ? fastingHours : eatingHours;
  const plannedEndDate = dayjs(startDate).add(hours, 'hours').valueOf();
  return { modeKey: key, status, startDate, plannedEndDate };
}

const initialState: FastingState = {
  ...windowFrom(Date.now(), FastingStatus.eating, FastingModeKey.sixteenEight),
  timerMode: FastingTimerMode.countdown,
};

interface FastingToggle {
  /** When the current window ended, if it wasn't just now. */
  customEndDate?: number;
  /** The id for the record of the fast that ends. */
  newFastingHistoryId?: string;
}

export const fasting = createSlice({
  name: 'fasting',
  initialState,
  reducers: {
    update: createUpdateReducer<FastingState>(),
    /** Ends the current window and begins the other. */
    toggle(state, { payload }: PayloadAction<FastingToggle | undefined>) {
      const next =
        state.status === FastingStatus.fasting ? FastingStatus.eating : FastingStatus.fasting;
      Object.assign(state, windowFrom(payload?.customEndDate ?? Date.now(), next, state.modeKey));
    },
    /** Moves the window with the end of the one before it, if that is where it began. */
    moveStart(state, { payload: { from, to } }: PayloadAction<{ from: number; to: number }>) {
      if (state.startDate !== from) return;
      Object.assign(state, windowFrom(to, state.status, state.modeKey));
    },
  },
});

export type WithFasting = { fasting: FastingState };

export const fastingSelectors = {
  getState: createSelector([(state: WithFasting) => state.fasting], (state): FastingState => {
    const modeKey = knownMode(state.modeKey);
    return modeKey === state.modeKey ? state : { ...state, modeKey };
  }),
};
