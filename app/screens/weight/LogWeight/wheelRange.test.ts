import { expect, test } from 'vitest';
import { getWheelRange } from './wheelRange';

test.each([
  ['all weights', 70, true, [20, 300]],
  ['all weights in pounds', 154.3, false, [44.1, 661.4]],
  ['a weight above the maximum', 305.3, true, [20, 305]],
])('includes %s', (_, displayWeight, isMetric, range) => {
  expect(Object.values(getWheelRange(displayWeight, isMetric))).toEqual(range);
});
