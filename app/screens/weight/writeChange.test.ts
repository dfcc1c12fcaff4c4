import { expect, test } from 'vitest';
import { writeChange } from './writeChange';

test.each([
  [0.5, true, '+0.5'],
  [0.5, false, '+1.1'],
  [-2, true, '-2'],
  [0, true, '0'],
  [0.04, true, '+0'],
  [-0.04, true, '0'],
])('a change of %s kg, metric: %s', (kilograms, isMetric, written) => {
  expect(writeChange(kilograms, isMetric)).toBe(written);
});
