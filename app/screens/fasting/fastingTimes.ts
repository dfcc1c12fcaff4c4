import { fastingModeTable } from '@/app/state/fasting/fastingModeTable';
import { type FastingRecord, type FastingState } from '@/app/state/fasting/types';

const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;

/** Fat burning starts this long after the last meal. */
export const FAT_BURN_MS = 12 * HOUR_MS;

const floorToMinute = (date: number) => date - (date % MINUTE_MS);

/** Ignores the seconds, so that the duration matches the displayed start and end times. */
export const getDurationWithoutSeconds = ({
  fastingStartDate,
  fastingEndDate,
}: FastingRecord): number => floorToMinute(fastingEndDate) - floorToMinute(fastingStartDate);

/** The images are for fasts that end before fat burning, before their plan's goal, and later. */
export function selectImageByResult<Image>(
  fast: FastingRecord,
  [tooShort, belowGoal, goalReached]: [Image, Image, Image],
): Image {
  const duration = getDurationWithoutSeconds(fast);
  if (duration < FAT_BURN_MS) return tooShort;
  const goalHours = fastingModeTable[fast.modeKey]?.fastingHours ?? 0;
  return duration < goalHours * HOUR_MS ? belowGoal : goalReached;
}

/** Fasts over 48 hours need medical supervision, so they aren't celebrated. */
export const exceedsSafeDuration = (fast: FastingRecord): boolean =>
  getDurationWithoutSeconds(fast) > 48 * HOUR_MS;

export const isExtraTime = ({ plannedEndDate }: FastingState, now: number): boolean =>
  plannedEndDate < now;

export const toHoursAndMinutes = (duration: number) => ({
  hours: Math.floor(duration / HOUR_MS),
  minutes: Math.floor((duration % HOUR_MS) / MINUTE_MS),
});

/**
 * Adds the seconds of the fast's start to a time from a picker without seconds, so that 20:00 to
 * 12:00 is exactly 16 hours. Never returns a time in the future.
 */
export const copySeconds = (start: number, selectedTime: number): number =>
  Math.min(floorToMinute(selectedTime) + (start % MINUTE_MS), Date.now());
