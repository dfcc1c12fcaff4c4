import dayjs from 'dayjs';
import { toDayKey } from '@/app/state/dates';

/** Months since the year 0. */
export type MonthNumber = number;

export const toMonthNumber = (day: string): MonthNumber =>
  Number(day.slice(0, 4)) * 12 + Number(day.slice(5, 7)) - 1;

export const getFirstDay = (month: MonthNumber): string =>
  toDayKey(new Date(Math.floor(month / 12), month % 12, 1));

const DAYS_IN_WEEK = 7;

/** Returns weeks from Monday to Sunday, with undefined for days of adjacent months. */
export function getWeeks(month: MonthNumber): (string | undefined)[][] {
  const first = dayjs(getFirstDay(month));
  const daysBefore = (first.day() + 6) % DAYS_IN_WEEK;
  const weeksCount = Math.ceil((daysBefore + first.daysInMonth()) / DAYS_IN_WEEK);

  return Array.from({ length: weeksCount }, (_, week) =>
    Array.from({ length: DAYS_IN_WEEK }, (__, weekday) => {
      const date = week * DAYS_IN_WEEK + weekday - daysBefore + 1;
      return date >= 1 && date <= first.daysInMonth() ? toDayKey(first.date(date)) : undefined;
    }),
  );
}
