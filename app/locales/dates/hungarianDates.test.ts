import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import './hungarianDates';

test.each([
  ['D MMM', 'márc. 5.'],
  ['D MMM, HH:mm', 'márc. 5., 13:20'],
  ['D MMM, YYYY HH:mm', '2026. márc. 5. 13:20'],
  ['MMM D, YYYY', '2026. márc. 5.'],
  ['ddd, D MMM', 'csüt, márc. 5.'],
  ['MMM, YYYY', '2026. márc.'],
  ['MMMM D', 'március 5'],
])('%s is written %s in Hungarian', (pattern, written) => {
  expect(dayjs('2026-03-05 13:20:00').locale('hu').format(pattern)).toBe(written);
});
