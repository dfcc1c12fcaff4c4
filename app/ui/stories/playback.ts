export const ONE_STORY_DURATION = 15_000;

/** A touch that lasts longer only halts the story. */
const HOLD = 300;
/** Percent of a story after which the way back leads to its own start. */
const STARTED = 30;

/** How long a story goes on from a progress of 0 to 100. */
export const getRemainingTime = (progress: number) => (100 - progress) * 0.01 * ONE_STORY_DURATION;

/** The half of the player that was touched. */
export type StorySide = 'back' | 'forth';

interface Touch {
  side: StorySide;
  lastedMs: number;
  index: number;
  progress: number;
}

/** What the player does when the finger leaves it. */
export function answerTouch({ side, lastedMs, index, progress }: Touch) {
  if (lastedMs > HOLD) return 'resume';
  if (side === 'forth') return 'goOn';
  return index > 0 && progress < STARTED ? 'previous' : 'restart';
}
