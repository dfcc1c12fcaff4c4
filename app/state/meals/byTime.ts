import dayjs from 'dayjs';
import { type MealRecord } from './types';

/** The oldest meals are stored in UTC, so strings can't be compared. Invalid times are equal. */
export const byTime = (a: MealRecord, b: MealRecord) =>
  dayjs(a.datetime).valueOf() - dayjs(b.datetime).valueOf() || 0;
