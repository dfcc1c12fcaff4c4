import dayjs from 'dayjs';
import { toDayKey, toDayNumber } from '@/app/state/dates';

export interface Streaks {
  /** Days in a row up to today, or up to yesterday while today has no meal yet. */
  currentStreak: number;
  longestStreak: number;
  /** The days of the current streak, oldest first. */
  streakDates: string[];
  sumDatesWithProducts: number;
}

/** Finds the runs of consecutive days; `dates` are the days with meals, oldest first. */
export function findStreaks(dates: string[], today: string): Streaks {
  const days = dates.map(toDayNumber);
  /** For each day, how long the run is that it ends. */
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
