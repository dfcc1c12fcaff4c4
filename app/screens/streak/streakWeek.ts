import dayjs from 'dayjs';
import { toDayKey } from '@/app/state/dates';

export enum StreakDayItemVariant {
  past = 'past',
  currentAchieved = 'currentAchieved',
  future = 'future',
  currentNotAchieved = 'currentNotAchieved',
  gift = 'gift',
}

export const DAYS_IN_WEEK = 7;

/** Seven days that include today and start on the weekday on which the streak started. */
export function getWeekDatesFromFirstStreakDay(firstStreakDay: string, today: string): string[] {
  const weekdayDifference = dayjs(today).day() - dayjs(firstStreakDay).day();
  const start = dayjs(today).subtract((weekdayDifference + DAYS_IN_WEEK) % DAYS_IN_WEEK, 'day');
  return Array.from({ length: DAYS_IN_WEEK }, (_, index) => toDayKey(start.add(index, 'day')));
}

export function getStreakDayVariant(
  day: string,
  streakDates: readonly string[],
  today: string,
  isGift = false,
): StreakDayItemVariant {
  if (isGift) return StreakDayItemVariant.gift;
  const isInStreak = streakDates.includes(day);
  if (day === today) {
    return isInStreak
      ? StreakDayItemVariant.currentAchieved
      : StreakDayItemVariant.currentNotAchieved;
  }
  return isInStreak && day < today ? StreakDayItemVariant.past : StreakDayItemVariant.future;
}
