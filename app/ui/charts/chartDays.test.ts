import 'dayjs/locale/de';
import { expect, test } from 'vitest';
import { getChartDays } from './chartDays';

// In Greenland, clocks skip or repeat the last hour of a Saturday.
process.env.TZ = 'America/Nuuk';

test.each([
  ['a Wednesday', '2026-12-23', 'en', false, '2026-11-30', '2026-12-27'],
  ['a Sunday, the last day of the week', '2026-12-27', 'en', false, '2026-11-30', '2026-12-27'],
  ['a Sunday, the first day of the week', '2026-12-27', 'en', true, '2026-12-06', '2027-01-02'],
  ['a language whose weeks begin on Monday', '2026-12-27', 'de', true, '2026-11-30', '2026-12-27'],
  ['the start of summer time', '2026-04-01', 'en', true, '2026-03-08', '2026-04-04'],
  ['the end of summer time', '2026-10-28', 'en', false, '2026-10-05', '2026-11-01'],
])('returns 28 days for %s', (_, today, locale, isSundayFirst, first, last) => {
  const days = getChartDays(today, locale, isSundayFirst);
  expect([days[0], days.at(-1), new Set(days).size]).toEqual([first, last, 28]);
});
