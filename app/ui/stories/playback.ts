export const ONE_STORY_DURATION = 15_000;

/** Longer touches only pause the story. */
const HOLD_MS = 300;
/** Up to this percentage, going back opens the previous story instead of restarting this one. */
const RESTART_PERCENT = 30;

/** Remaining milliseconds of a story with the given progress in percent. */
export const getRemainingTime = (progress: number) => (100 - progress) * 0.01 * ONE_STORY_DURATION;

/** Half of the player that was touched. */
export type StorySide = 'back' | 'forward';

interface Touch {
  side: StorySide;
  durationMs: number;
  index: number;
  progress: number;
}

export function getTouchAction({ side, durationMs, index, progress }: Touch) {
  if (durationMs > HOLD_MS) return 'resume';
  if (side === 'forward') return 'next';
  return index > 0 && progress < RESTART_PERCENT ? 'previous' : 'restart';
}
