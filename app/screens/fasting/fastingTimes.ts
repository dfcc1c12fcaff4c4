import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { type FastingRecord, type FastingState } from '@/app/state/fasting/types';

const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;

/** So long after the last meal the body turns to its fat. */
export const FAT_BURN_MS = 12 * HOUR_MS;

const toMinute = (date: number) => date - (date % MINUTE_MS);

/** How long a fast was by its times as they are shown, without their seconds: that is what adds up. */
export const getDurationInWholeMinutes = ({
  fastingStartDate,
  fastingEndDate,
}: FastingRecord): number => toMinute(fastingEndDate) - toMinute(fastingStartDate);

/**
 * What goes with a fast: one of three, for whether it ended before the body turned to its fat, after that,
 * or with the whole time of its own plan, whatever plan came later.
 */
export function pickByFastResult<Picture>(
  fast: FastingRecord,
  [short, good, whole]: [Picture, Picture, Picture],
): Picture {
  const duration = getDurationInWholeMinutes(fast);
  if (duration < FAT_BURN_MS) return short;
  const goal = fastingModeTable[fast.modeKey]?.fastingHours ?? 0;
  return duration < goal * HOUR_MS ? good : whole;
}

/** Longer fasts need a doctor: nothing praises them. */
export const exceedsSafeDuration = (fast: FastingRecord): boolean =>
  getDurationInWholeMinutes(fast) > 48 * HOUR_MS;

/** Whether the window has run past its planned end. */
export const isExtraTime = ({ plannedEndDate }: FastingState, now: number): boolean =>
  plannedEndDate < now;

/** Whole hours, and the minutes beyond them. */
export const toHoursAndMinutes = (duration: number) => ({
  hours: Math.floor(duration / HOUR_MS),
  minutes: Math.floor((duration % HOUR_MS) / MINUTE_MS),
});

/**
 * The time that somebody picks on wheels without seconds. It takes those of the fast's start, so that
 * from 20:00 to 12:00 are sixteen hours, but it never lies ahead.
 */
export const copySeconds = (start: number, picked: number): number =>
  Math.min(toMinute(picked) + (start % MINUTE_MS), Date.now());
