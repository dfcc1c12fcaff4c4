import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import './lithuanianDates';

test.each([
  ['D MMM HH:mm', 'kov. 5 d. 13:20'],
  ['MMM D, YYYY', '2026 m. kov. 5 d.'],
  ['DD MMM YYYY, ddd', '2026 m. kov. 5 d., kt'],
  ['ddd, D MMM', 'kov. 5 d., kt'],
  ['MMMM, YYYY', '2026 m. kovas'],
  ['MMMM D', 'kovo 5 d.'],
  ['YYYY-MM-DD', '2026-03-05'],
])('%s is written %s in Lithuanian', (pattern, written) => {
  expect(dayjs('2026-03-05 13:20:00').locale('lt').format(pattern)).toBe(written);
});
