import dayjs from 'dayjs';
import { toDayKey, toDayNumber } from '@/app/state/dates';

export interface Streaks {
  /** Consecutive days up to today, or up to yesterday if there is no meal today. */
  currentStreak: number;
  longestStreak: number;
  /** Days of the current streak, oldest first. */
  streakDates: string[];
  /** Number of days with meals. */
  sumDatesWithProducts: number;
}

/** Expects the days with meals, oldest first. */
export function findStreaks(dates: string[], today: string): Streaks {
  const days = dates.map(toDayNumber);
  /** Length of the streak that ends on each day. */
  const streakLengths: number[] = [];
  days.forEach((day, index) =>
    streakLengths.push(day - 1 === days[index - 1] ? (streakLengths[index - 1] ?? 0) + 1 : 1),
  );

  const yesterday = toDayKey(dayjs(today).subtract(1, 'day'));
  const lastIndex = Math.max(dates.lastIndexOf(today), dates.lastIndexOf(yesterday));
  const currentStreak = streakLengths[lastIndex] ?? 0;
  return {
    currentStreak,
    longestStreak: Math.max(0, ...streakLengths),
    streakDates: dates.slice(lastIndex + 1 - currentStreak, lastIndex + 1),
    sumDatesWithProducts: dates.length,
  };
}
