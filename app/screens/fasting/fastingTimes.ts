import { type FastingRecord, type FastingState } from '@/app/state/fasting/types';

export const HOUR_MS = 3_600_000;

/** So long after the last meal the body turns to its fat. */
export const FAT_BURN_MS = 12 * HOUR_MS;

/** Longer fasts need a doctor: nothing praises them. */
export const isTooLong = ({ fastingDuration }: FastingRecord): boolean =>
  fastingDuration > 48 * HOUR_MS;

/** Whether the window has run past its planned end. */
export const isExtraTime = ({ plannedEndDate }: FastingState, now: number): boolean =>
  plannedEndDate < now;

/** Whole hours, and the minutes beyond them. */
export const toHoursAndMinutes = (duration: number) => ({
  hours: Math.floor(duration / HOUR_MS),
  minutes: Math.floor((duration % HOUR_MS) / 60_000),
});

/**
 * The time that somebody picks on wheels without seconds. It takes those of the fast's start, so that
 * from 20:00 to 12:00 are sixteen hours, but it never lies ahead.
 */
export const withSecondsOf = (start: number, picked: number): number =>
  Math.min(picked - (picked % 60_000) + (start % 60_000), Date.now());
