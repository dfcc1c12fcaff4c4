import { DevModeUtils } from './DevModeUtils';

export interface TapProgress {
  position: number;
  taps: number;
}

export const INITIAL_TAP_PROGRESS: TapProgress = { position: 0, taps: 0 };

/** Returns the progress of the hidden tap sequence after a tap. */
export function advanceTapSequence(
  { position, taps }: TapProgress,
  targetGroup: number,
  sequence = DevModeUtils.DEV_PASSWORD_SEQUENCE,
): TapProgress & { isComplete?: boolean } {
  const step = sequence[position];
  if (step?.targetGroup !== targetGroup) return INITIAL_TAP_PROGRESS;
  if (taps + 1 < step.taps) return { position, taps: taps + 1 };
  const isLast = position === sequence.length - 1;
  return isLast
    ? { ...INITIAL_TAP_PROGRESS, isComplete: true }
    : { position: position + 1, taps: 0 };
}
