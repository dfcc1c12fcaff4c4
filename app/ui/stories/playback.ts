export const ONE_STORY_DURATION = 15_000;

/** Longer touches only pause the story. */
const HOLD = 300;
/** Up to this percentage, going back opens the previous story instead of restarting this one. */
const STARTED = 30;

/** Remaining milliseconds of a story with the given progress in percent. */
export const getRemainingTime = (progress: number) => (100 - progress) * 0.01 * ONE_STORY_DURATION;

/** Half of the player that was touched. */
export type StorySide = 'back' | 'forth';

interface Touch {
  side: StorySide;
  lastedMs: number;
  index: number;
  progress: number;
}

/** Returns the action for the end of a touch. */
export function answerTouch({ side, lastedMs, index, progress }: Touch) {
  if (lastedMs > HOLD) return 'resume';
  if (side === 'forth') return 'goOn';
  return index > 0 && progress < STARTED ? 'previous' : 'restart';
}
