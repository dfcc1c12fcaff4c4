import { type EntityState } from '@reduxjs/toolkit';
import { bisect } from '@/app/state/byDate';
import { toFiniteNumber } from '@/app/state/formulas/macros';
import { getSliceForDay } from '@/app/state/persistence/lazySlice';

export interface Dated {
  /** Local date-time. */
  date: string;
}

/** Expects records that are sorted newest first. */
export function findDayRecords<Entry extends Dated>(
  slice: EntityState<Entry, string>,
  day: string,
): Entry[] {
  const { ids, entities } = getSliceForDay(slice, day);
  const dayAt = (at: number) => entities[ids[at] ?? '']?.date.slice(0, 10) ?? '';
  const first = bisect(ids.length, at => dayAt(at) > day);
  let end = first;
  while (end < ids.length && dayAt(end) === day) end++;
  return ids.slice(first, end).flatMap(id => entities[id] ?? []);
}

/** Returns the same result for a day until its records change. */
export function memoizeByDay<Entry, Result>(summarize: (records: Entry[], date: string) => Result) {
  const last = new Map<string, { records: Entry[]; result: Result }>();
  return (records: Entry[], date: string): Result => {
    const known = last.get(date);
    const isSame =
      known?.records.length === records.length &&
      known.records.every((record, index) => record === records[index]);
    if (known && isSame) return known.result;
    const result = summarize(records, date);
    last.set(date, { records, result });
    return result;
  };
}

export const sumCalories = (records: { caloriesBurned: number }[]): number =>
  records.reduce((sum, record) => sum + toFiniteNumber(record.caloriesBurned), 0);

/** By day. Days without records are missing. */
type BurnedCaloriesChart = Record<string, { date: string; kcal: number }>;

/** Only reads the given days, not the whole history. */
export function chartBurnedCalories(
  slice: EntityState<Dated & { caloriesBurned: number }, string>,
  days: readonly string[],
): BurnedCaloriesChart {
  const chart: BurnedCaloriesChart = {};
  for (const date of days) {
    const records = findDayRecords(slice, date);
    if (records.length > 0) chart[date] = { date, kcal: sumCalories(records) };
  }
  return chart;
}
