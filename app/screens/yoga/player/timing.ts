import { type VideoTimecode } from '../catalogue';

/** How often the film says where it is. What follows it glides from one report to the next. */
export const VIDEO_PROGRESS_UPDATE_INTERVAL = 500;

/** A card counts as playing this much before its segment starts, in seconds. */
const AHEAD = 0.13;

/** Within this time after a segment's start, "back" leads to the one before. */
const JUST_STARTED = 1;

/** The time between two moments, as in 2:06. */
export function getTimeDiffString(startInSeconds: number, endInSeconds: number) {
  'worklet';
  const seconds = Math.max(0, Math.round(endInSeconds - startInSeconds));
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}

type Segments = readonly VideoTimecode[];

/** Where "back" and "forward" lead from a moment. The last segment lasts as long as the film. */
export function getSkipTarget(
  segments: Segments,
  seconds: number,
  direction: 'back' | 'forward',
): number | undefined {
  const at = segments.findLastIndex(({ startInSeconds }) => startInSeconds <= seconds);
  const current = segments[at];
  if (!current) return undefined;
  if (direction === 'forward') return (segments[at + 1] ?? current).startInSeconds;
  if (seconds >= current.startInSeconds + JUST_STARTED) return current.startInSeconds;
  return segments[at - 1]?.startInSeconds ?? 0;
}

/** The segment whose card shows that it plays; -1 in the second between two. */
export function getPlayingIndex(segments: Segments, seconds: number) {
  'worklet';
  const soon = seconds + AHEAD;
  return segments.findIndex(
    ({ startInSeconds, endInSeconds }) => startInSeconds <= soon && soon < endInSeconds,
  );
}

/** How much of a segment has been played, 0 to 1; whole a little before its end. */
export function getShare({ startInSeconds, endInSeconds }: VideoTimecode, seconds: number) {
  'worklet';
  const length = endInSeconds - VIDEO_PROGRESS_UPDATE_INTERVAL / 1000 - startInSeconds;
  return Math.min(Math.max((seconds - startInSeconds) / length, 0), 1);
}

/** In seconds; two positions so close are the same. */
const NEAR = 1.5;
const PATIENCE = 10;

/** After a seek, a film goes on for a while to report where it was: such reports don't count. */
export function createTimeUpdateFilter(startAt: number) {
  let awaited: number | undefined = startAt;
  let ignored = 0;
  return {
    await(seconds: number) {
      awaited = seconds;
      ignored = 0;
    },
    accepts(seconds: number) {
      const isStale = awaited !== undefined && Math.abs(seconds - awaited) > NEAR;
      // A film that never gets there is believed in the end.
      if (isStale && ++ignored < PATIENCE) return false;
      awaited = undefined;
      return true;
    },
  };
}
