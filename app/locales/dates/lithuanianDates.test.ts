import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import './lithuanianDates';

test.each([
  ['D MMM HH:mm', 'kov. 5 13:20'],
  ['MMM D, YYYY', '2026 kov. 5'],
  ['DD MMM YYYY, ddd', '2026 kov. 5, kt'],
  ['ddd, D MMM', 'kov. 5, kt'],
  ['dddd, D MMMM', 'kovo 5 d., ketvirtadienis'],
  ['MMMM, YYYY', '2026 m. kovas'],
  ['MMMM D', 'kovo 5 d.'],
  ['D MMMM YYYY', '2026 m. kovo 5 d.'],
  ['YYYY-MM-DD', '2026-03-05'],
])('%s is written %s in Lithuanian', (pattern, written) => {
  expect(dayjs('2026-03-05 13:20:00').locale('lt').format(pattern)).toBe(written);
});
