import { expect, test } from 'vitest';
import { getWeightScale } from './weightScale';

test.each([
  ['values above the target', [80.4, undefined, 79.1], 75, 73, 82],
  ['a target above the values', [60, 61], 66, 58, 68],
  ['a target alone', [undefined], 70, 68, 72],
  ['the current weight if there is neither', [], undefined, 66, 70],
])('includes %s', (_, values, target, bottom, top) => {
  expect(getWeightScale(values, target, 68.2)).toEqual({ bottom, top, step: (top - bottom) / 5 });
});
