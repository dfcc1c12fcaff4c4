import dayjs from 'dayjs';
import { type MealRecord } from './types';

/** By time, not by text: the oldest meals are written in UTC. */
export const byTime = (a: MealRecord, b: MealRecord) =>
  dayjs(a.datetime).valueOf() - dayjs(b.datetime).valueOf() || 0;
