import dayjs from 'dayjs';
import { toDayKey, toDayNumber } from '@/app/state/dates';

export interface Streaks {
  /** Consecutive days up to today, or up to yesterday if there is no meal today. */
  currentStreak: number;
  longestStreak: number;
  /** Days of the current streak, oldest first. */
  streakDates: string[];
  sumDatesWithProducts: number;
}

/** Expects the days with meals, oldest first. */
export function findStreaks(dates: string[], today: string): Streaks {
  const days = dates.map(toDayNumber);
  /** Length of the run that ends on each day. */
  const runs: number[] = [];
  days.forEach((day, index) =>
    runs.push(day - 1 === days[index - 1] ? (runs[index - 1] ?? 0) + 1 : 1),
  );

  const yesterday = toDayKey(dayjs(today).subtract(1, 'day'));
  const last = Math.max(dates.lastIndexOf(today), dates.lastIndexOf(yesterday));
  const currentStreak = runs[last] ?? 0;
  return {
    currentStreak,
    longestStreak: Math.max(0, ...runs),
    streakDates: dates.slice(last + 1 - currentStreak, last + 1),
    sumDatesWithProducts: dates.length,
  };
}
