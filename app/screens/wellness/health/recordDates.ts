import dayjs from 'dayjs';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';

/** The date-time itself, or the next free second: two hours can have the same name. */
export function getUniqueDate(date: string, isTaken: (date: string) => boolean): string {
  let free = date;
  while (isTaken(free)) free = dayjs(free).add(1, 'second').format(DATE_TIME_STRING_FORMAT);
  return free;
}

/** What names an hour of steps, also one of which only a part was read. */
export const toHourKey = (date: string) => date.slice(0, 13);
