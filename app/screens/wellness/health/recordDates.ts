import dayjs from 'dayjs';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';

/** Adds seconds if another record has the same local time, as after a time zone change. */
export function getUniqueDate(date: string, isTaken: (date: string) => boolean): string {
  let uniqueDate = date;
  while (isTaken(uniqueDate))
    uniqueDate = dayjs(uniqueDate).add(1, 'second').format(DATE_TIME_STRING_FORMAT);
  return uniqueDate;
}

/** Identifies an hour of steps, even if only a part of it was read. */
export const toHourKey = (date: string) => date.slice(0, 13);
