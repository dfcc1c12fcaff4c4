import { type VideoTimecode } from '../yogaCourses';

/** Interval of the player's time updates in milliseconds. Progress animations take as long. */
export const VIDEO_PROGRESS_UPDATE_INTERVAL = 500;

/** Segments are highlighted this many seconds before they start. */
const HIGHLIGHT_LEAD_TIME = 0.13;

/** Within this many seconds after the start of a segment, "back" skips to the previous one. */
const SKIP_TO_PREVIOUS_SECONDS = 1;

/** Formats the difference as minutes and seconds, such as 2:06. */
export function getTimeDiffString(startInSeconds: number, endInSeconds: number) {
  'worklet';
  const seconds = Math.max(0, Math.round(endInSeconds - startInSeconds));
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}

type Segments = readonly VideoTimecode[];

/** Without segments, there is no target. "Forward" in the last one returns to its start. */
export function getSkipTarget(
  segments: Segments,
  seconds: number,
  direction: 'back' | 'forward',
): number | undefined {
  const index = segments.findLastIndex(({ startInSeconds }) => startInSeconds <= seconds);
  const current = segments[index];
  if (!current) return undefined;
  if (direction === 'forward') return (segments[index + 1] ?? current).startInSeconds;
  if (seconds >= current.startInSeconds + SKIP_TO_PREVIOUS_SECONDS) return current.startInSeconds;
  return segments[index - 1]?.startInSeconds ?? 0;
}

/** Index of the segment to highlight, or -1 in the second between two segments. */
export function getPlayingIndex(segments: Segments, seconds: number) {
  'worklet';
  const time = seconds + HIGHLIGHT_LEAD_TIME;
  return segments.findIndex(
    ({ startInSeconds, endInSeconds }) => startInSeconds <= time && time < endInSeconds,
  );
}

/** Reaches 1 one update interval before the end, to complete the animation. */
export function getSegmentProgress(
  { startInSeconds, endInSeconds }: VideoTimecode,
  seconds: number,
) {
  'worklet';
  const length = endInSeconds - VIDEO_PROGRESS_UPDATE_INTERVAL / 1000 - startInSeconds;
  return Math.min(Math.max((seconds - startInSeconds) / length, 0), 1);
}

/** Maximum difference in seconds between a seek target and the first position reported after it. */
const SEEK_TOLERANCE = 1.5;
const MAX_IGNORED_UPDATES = 10;

/** Filters out outdated time updates, which players still send for a while after a seek. */
export function createTimeUpdateFilter(startSeconds: number) {
  let seekTarget: number | undefined = startSeconds;
  let ignoredCount = 0;
  return {
    expectPosition(seconds: number) {
      seekTarget = seconds;
      ignoredCount = 0;
    },
    accepts(seconds: number) {
      const isStale = seekTarget !== undefined && Math.abs(seconds - seekTarget) > SEEK_TOLERANCE;
      // Accept the position if the player never reaches the target.
      if (isStale && ++ignoredCount < MAX_IGNORED_UPDATES) return false;
      seekTarget = undefined;
      return true;
    },
  };
}
