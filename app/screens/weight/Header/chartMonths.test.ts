import { expect, test } from 'vitest';
import { getChartMonths } from './chartMonths';

test.each([
  ['nothing is logged', undefined, '2026-12', '2027-06', 7],
  ['all entries are from this month', '2026-12', '2026-12', '2027-06', 7],
  ['the first entry is ten months old', '2026-03', '2026-03', '2026-12', 10],
  ['the first entry is in the future', '2027-02', '2027-02', '2027-08', 7],
])('%s', (_, firstMonth, start, end, length) => {
  const months = getChartMonths(firstMonth, '2026-12-31');
  expect([months[0], months.at(-1), months.length]).toEqual([start, end, length]);
});
