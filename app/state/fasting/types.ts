export enum FastingStatus {
  fasting = 'fasting',
  eating = 'eating',
}

export enum FastingTimerMode {
  /** Shows the time left. */
  countdown = 'countdown',
  /** Shows the time passed. */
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

/** The current window, of fasting or of eating. Dates in milliseconds since the epoch. */
export interface FastingState {
  modeKey: FastingModeKey;
  startDate: number;
  plannedEndDate: number;
  status: FastingStatus;
  timerMode: FastingTimerMode;
}

/** A finished fast. Dates and duration in milliseconds. */
export interface FastingRecord {
  id: string;
  modeKey: FastingModeKey;
  fastingStartDate: number;
  fastingEndDate: number;
  fastingDuration: number;
}
