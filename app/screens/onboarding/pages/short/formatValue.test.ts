/*
 * Checks that digits are grouped with the separator found in the sample text, that leading zeros
 * vanish and that empty input stays empty.
 */
import { expect, test } from 'vitest';
import { formatValue } from './formatValue';

test.each([
  ['10000', 'around 10,000 steps', '10,000'],
  ['8500', 'Rund 10.000 Schritte', '8.500'],
  ['99999', 'kolem 10 000 kroků', '99 999'],
  ['007', 'steps', '7'],
  ['', 'around 10,000 steps', ''],
])('formats "%s" like the number in "%s": "%s"', (digits, text, formatted) => {
  expect(formatValue(digits, text)).toBe(formatted);
});
