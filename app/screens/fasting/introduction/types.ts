import { type FastingModeKey } from '@/app/state/fasting/types';

export interface FastingAnswers {
  plan: FastingModeKey;
  /** When the first eating window begins, in milliseconds. */
  eatingTime?: number;
}
