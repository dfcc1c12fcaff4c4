import { expect, it } from 'vitest';
import { getFirstDay, getWeeks, toMonthNumber } from './months';

it.each([
  // Starts on a Sunday and needs a sixth week.
  ['2026-03-29', 6, [undefined, undefined, undefined, undefined, undefined, undefined, 1], 31],
  // Starts on a Monday and ends on a Sunday.
  ['2027-02-01', 4, [1, 2, 3, 4, 5, 6, 7], 28],
  ['2024-02-29', 5, [undefined, undefined, undefined, 1, 2, 3, 4], 29],
])('lays out the month of %s in %d weeks', (day, weeksCount, firstWeek, daysCount) => {
  const weeks = getWeeks(toMonthNumber(day));
  expect(weeks).toHaveLength(weeksCount);
  expect(weeks[0]?.map(date => date && Number(date.slice(-2)))).toEqual(firstWeek);
  expect(weeks.flat().filter(Boolean)).toHaveLength(daysCount);
  expect(weeks.flat()).toContain(day);
});

it('continues across the turn of the year', () => {
  expect(getFirstDay(toMonthNumber('2026-12-23') + 1)).toBe('2027-01-01');
  expect(getFirstDay(toMonthNumber('2026-01-23') - 1)).toBe('2025-12-01');
});
