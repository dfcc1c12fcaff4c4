/*
 * Checks the date range of a seven-day plan, within one month and across two, in languages that
 * put the month before or after the day.
 */
import dayjs, { type ConfigType } from 'dayjs';
import 'dayjs/locale/de';
import { expect, test } from 'vitest';
import '@/app/locales/dates/dayFirstDates';
import '@/app/locales/dates/hebrewDates';
import '@/app/locales/dates/japaneseDates';
import { WeightForecastUtils } from './WeightForecastUtils';

test.each([
  ['en', '2026-03-03', 'Mar 3–9'],
  ['en', '2026-03-29', 'Mar 29–Apr 4'],
  ['de', '2026-12-03', '3.–9. Dez.'],
  ['de', '2026-12-29', '29. Dez.–4. Jan.'],
  ['he', '2026-12-03', '3–9 בדצמ׳'],
  ['ja', '2026-03-03', '3月3日–9日'],
])('in %s, formats the week from %s as %s', (locale, startDate, expected) => {
  // Has the signature of the app's formatter, but takes the locale from the test case.
  const formatDate = (date: ConfigType, format: string) =>
    dayjs(date).locale(locale).format(format);
  expect(WeightForecastUtils.getDateRange(formatDate, startDate, 7)).toBe(expected);
});
