import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { createUpdateReducer } from '@/framework/redux/createUpdateReducer';
import { fastingModeTable } from './fastingModeTable';
import { FastingModeKey, FastingStatus, FastingTimerMode, type FastingState } from './types';

/** Replaces modes that no longer exist. */
const toExistingMode = (modeKey: FastingModeKey) =>
  modeKey in fastingModeTable ? modeKey : FastingModeKey.sixteenEight;

function createWindow(startDate: number, status: FastingStatus, modeKey: FastingModeKey) {
  const { key, fastingHours, eatingHours } = fastingModeTable[toExistingMode(modeKey)];
  const hours = status === FastingStatus.fasting ? fastingHours : eatingHours;
  const plannedEndDate = dayjs(startDate).add(hours, 'hours').valueOf();
  return { modeKey: key, status, startDate, plannedEndDate };
}

const initialState: FastingState = {
  ...createWindow(Date.now(), FastingStatus.eating, FastingModeKey.sixteenEight),
  timerMode: FastingTimerMode.countdown,
};

interface FastingToggle {
  /** When the current window ended; now by default. */
  customEndDate?: number;
  /** ID of the record that `middleware.ts` adds if the toggle ends a fast. */
  newFastingHistoryId?: string;
}

export const fasting = createSlice({
  name: 'fasting',
  initialState,
  reducers: {
    update: createUpdateReducer<FastingState>(),
    /** Ends the current window and starts the other one. */
    toggle(state, { payload }: PayloadAction<FastingToggle | undefined>) {
      const next =
        state.status === FastingStatus.fasting ? FastingStatus.eating : FastingStatus.fasting;
      Object.assign(state, createWindow(payload?.customEndDate ?? Date.now(), next, state.modeKey));
    },
    /** Moves the current window if the end of the previous one was corrected. */
    moveStart(state, { payload: { from, to } }: PayloadAction<{ from: number; to: number }>) {
      if (state.startDate !== from) return;
      Object.assign(state, createWindow(to, state.status, state.modeKey));
    },
  },
});

export type WithFasting = { fasting: FastingState };

export const fastingSelectors = {
  getState: createSelector([(state: WithFasting) => state.fasting], (state): FastingState => {
    const modeKey = toExistingMode(state.modeKey);
    return modeKey === state.modeKey ? state : { ...state, modeKey };
  }),
};
