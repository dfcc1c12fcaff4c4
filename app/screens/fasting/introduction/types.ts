import { type FastingModeKey } from '@/app/state/fasting/types';

export interface FastingAnswers {
  plan: FastingModeKey;
  /** Start of the first eating window, in milliseconds. */
  eatingTime?: number;
}
