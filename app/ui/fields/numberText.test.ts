import { expect, test } from 'vitest';
import { sanitizeDigits, sanitizeNumberInput } from './numberText';

test.each([
  ['', true, ''],
  [',5', true, '0.5'],
  ['.', true, '0.'],
  ['007', true, '7'],
  ['00', true, '0'],
  ['00.5', true, '0.5'],
  ['1.', true, '1.'],
  ['1,2', true, '1.2'],
  ['1.25', true, undefined],
  ['1,2,', true, undefined],
  ['62,5', false, '62.5'],
  ['1,50', false, '1.50'],
  ['1,500', false, '1500'],
  ['0.500', false, undefined],
  ['12 g', true, undefined],
  ['-1', true, undefined],
  ['١٢٫٥', true, '12.5'],
  ['۹۰', false, '90'],
])('input %j with decimals allowed: %j results in %j', (typed, decimalAllowed, text) => {
  expect(sanitizeNumberInput(typed, decimalAllowed)).toBe(text);
});

test.each([
  ['2 100', '2100'],
  ['٢٬١٠٠', '2100'],
  ['2,100 kcal', '2100'],
  ['21005', '2100'],
  ['-0', '0'],
])('reduces pasted %j to the digits %j', (pasted, digits) => {
  expect(sanitizeDigits(pasted, 4)).toBe(digits);
});
