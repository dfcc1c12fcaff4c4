import { expect, test } from 'vitest';
import { getWheelRange } from './wheelRange';

test.each([
  ['all weights', { reading: 70, isMetric: true }, [20, 200]],
  ['all weights in pounds', { reading: 154.3, isMetric: false }, [44, 441]],
  ['what lies around the last weight', { reading: 80, isMetric: true, expected: 80 }, [70, 90]],
  ['the same in pounds', { reading: 176.4, isMetric: false, expected: 80 }, [154, 198]],
  ['a weight beyond all', { reading: 205.3, isMetric: true }, [20, 205]],
])('offers %s', (_, options, range) => {
  expect(Object.values(getWheelRange(options))).toEqual(range);
});
