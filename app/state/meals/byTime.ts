import dayjs from 'dayjs';
import { type MealRecord } from './types';

/** Compares timestamps, since the oldest meals are stored in UTC. */
export const byTime = (a: MealRecord, b: MealRecord) =>
  dayjs(a.datetime).valueOf() - dayjs(b.datetime).valueOf() || 0;
