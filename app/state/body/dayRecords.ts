import { type EntityState } from '@reduxjs/toolkit';
import { bisect, type Dated } from '@/app/state/byDate';
import { toFiniteNumber } from '@/app/state/formulas/macros';

/** Expects records that are sorted newest first. */
export function findDayRecords<Entry extends Dated>(
  { ids, entities }: EntityState<Entry, string>,
  day: string,
): Entry[] {
  const getDayAt = (position: number) => entities[ids[position] ?? '']?.date.slice(0, 10) ?? '';
  const first = bisect(ids.length, position => getDayAt(position) > day);
  let end = first;
  while (end < ids.length && getDayAt(end) === day) end++;
  return ids.slice(first, end).flatMap(id => entities[id] ?? []);
}

/** Returns the same result for a day until its records change. */
export function memoizeByDay<Entry, Result>(summarize: (records: Entry[], date: string) => Result) {
  const cache = new Map<string, { records: Entry[]; result: Result }>();
  return (records: Entry[], date: string): Result => {
    const cached = cache.get(date);
    const isSame =
      cached?.records.length === records.length &&
      cached.records.every((record, index) => record === records[index]);
    if (cached && isSame) return cached.result;
    const result = summarize(records, date);
    cache.set(date, { records, result });
    return result;
  };
}

export const sumCalories = (records: { caloriesBurned: number }[]): number =>
  records.reduce((sum, record) => sum + toFiniteNumber(record.caloriesBurned), 0);

/** By day. Days without records are missing. */
type BurnedCaloriesChart = Record<string, { date: string; kcal: number }>;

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
