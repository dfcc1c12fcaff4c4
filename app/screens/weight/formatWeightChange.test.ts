import { expect, test } from 'vitest';
import { formatWeightChange } from './formatWeightChange';

test.each([
  [0.5, true, '+0.5'],
  [0.5, false, '+1.1'],
  [-2, true, '-2'],
  [0, true, '0'],
  [0.04, true, '+0'],
  [-0.04, true, '0'],
])('a change of %s kg, metric: %s', (kilograms, isMetric, written) => {
  expect(formatWeightChange(kilograms, isMetric)).toBe(written);
});
