export enum FastingStatus {
  fasting = 'fasting',
  eating = 'eating',
}

export enum FastingTimerMode {
  /** Remaining time. */
  countdown = 'countdown',
  /** Elapsed time. */
  timer = 'timer',
}

export enum FastingModeKey {
  fourteenTen = '14:10',
  sixteenEight = '16:8',
  twentyFour = '20:4',
  twentyTwoTwo = '22:2',
  sixOne = '6:1',
  fiveTwo = '5:2',
}

/** The current fasting or eating window. Dates are timestamps in milliseconds. */
export interface FastingState {
  modeKey: FastingModeKey;
  startDate: number;
  plannedEndDate: number;
  status: FastingStatus;
  timerMode: FastingTimerMode;
}

/** Dates are timestamps, and the duration is in milliseconds. */
export interface FastingRecord {
  id: string;
  modeKey: FastingModeKey;
  fastingStartDate: number;
  fastingEndDate: number;
  fastingDuration: number;
}
