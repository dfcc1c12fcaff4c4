import dayjs, { type ConfigType } from 'dayjs';
import { DATE_STRING_FORMAT, DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';

const LOCAL_DATE = /^\d{4}-(0\d|1[0-2])-([0-2]\d|3[01])( ([01]\d|2[0-3]):[0-5]\d:[0-5]\d)?$/;

/** The local calendar day of a date, as stored records are keyed. */
export const toDayKey = (date?: ConfigType): string =>
  typeof date === 'string' && LOCAL_DATE.test(date)
    ? date.slice(0, 10)
    : dayjs(date).format(DATE_STRING_FORMAT);

/** The day of a text in one of the two stored formats; none for any other text. */
export function readDay(date: string | undefined): string | undefined {
  if (!date || !LOCAL_DATE.test(date)) return undefined;
  const day = date.slice(0, 10);
  // The calendar has no 31st of April: the date library would go on to May.
  return dayjs(day).format(DATE_STRING_FORMAT) === day ? day : undefined;
}

/** Whole days since the epoch: neighbours differ by one, whatever the clocks do. */
export const toDayNumber = (day: string): number => Date.parse(day) / 86_400_000;

/** That day, or today, at the present time of day. */
export const getDateTimeForDate = (day?: string): string =>
  `${readDay(day) ?? toDayKey()}${dayjs().format(DATE_TIME_STRING_FORMAT).slice(10)}`;
