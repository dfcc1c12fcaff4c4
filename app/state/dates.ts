import dayjs, { type ConfigType } from 'dayjs';
import { DATE_STRING_FORMAT, DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';

const LOCAL_DATE = /^\d{4}-(0\d|1[0-2])-([0-2]\d|3[01])( ([01]\d|2[0-3]):[0-5]\d:[0-5]\d)?$/;

/** Returns the local calendar day, by which records are stored. */
export const toDayKey = (date?: ConfigType): string =>
  typeof date === 'string' && LOCAL_DATE.test(date)
    ? date.slice(0, 10)
    : dayjs(date).format(DATE_STRING_FORMAT);

/** Returns the day of a stored date, or undefined if the date is invalid. */
export function parseDay(date: string | undefined): string | undefined {
  if (!date || !LOCAL_DATE.test(date)) return undefined;
  const day = date.slice(0, 10);
  // Day.js would turn April 31st into May 1st.
  return dayjs(day).format(DATE_STRING_FORMAT) === day ? day : undefined;
}

/** Days since the epoch. Consecutive days differ by one, regardless of daylight saving time. */
export const toDayNumber = (day: string): number => Date.parse(day) / 86_400_000;

/** Combines the day, by default today, with the current time. */
export const getDateTimeForDate = (day?: string): string =>
  `${parseDay(day) ?? toDayKey()}${dayjs().format(DATE_TIME_STRING_FORMAT).slice(10)}`;
