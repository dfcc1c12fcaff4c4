import { expect, test } from 'vitest';
import { StringHelpers } from './StringHelpers';

test.each([
  ['ada@example.com', true],
  ['ada.b-c+d@mail.example.com', true],
  ['"ada b"@example.com', true],
  ['ada@[127.0.0.1]', true],
  ['ada@example.c', false],
  ['ada..b@example.com', false],
  ['ada@example', false],
  ['ada b@example.com', false],
  [' ada@example.com', false],
])('validates the email address %s: %s', (text, isAddress) => {
  expect(StringHelpers.isEmailString(text)).toBe(isAddress);
});

test.each([
  [999, '999'],
  [1000, '1_000'],
  [-1234, '-1_234'],
  [1234567, '1_234_567'],
  [1234.5, '1_234.5'],
])('formats %d as %s', (number, formatted) => {
  expect(StringHelpers.numberToStringWithSpaces(number).replaceAll('\u00A0', '_')).toBe(formatted);
});

test('capitalizes text', () => {
  expect(StringHelpers.capitalizeEachWord('GREEK  salad')).toBe('Greek  Salad');
  expect(StringHelpers.capitalizeFirstLetter('mcINTOSH')).toBe('Mcintosh');
  expect(StringHelpers.capitalizeFirstLetterSafe('mcIntosh')).toBe('McIntosh');
});
