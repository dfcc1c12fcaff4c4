import { expect, test } from 'vitest';
import { formatWeightChange } from './formatWeightChange';

test.each([
  [0.5, true, '+0.5'],
  [0.5, false, '+1.1'],
  [-2, true, '-2'],
  [0, true, '0'],
  [0.04, true, '+0'],
  [-0.04, true, '0'],
])('formats a change of %s kg (metric: %s)', (kilograms, isMetric, formatted) => {
  expect(formatWeightChange(kilograms, isMetric)).toBe(formatted);
});
