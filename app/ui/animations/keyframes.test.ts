import { expect, test } from 'vitest';
import { pop, sway, interpolateKeyframes } from './keyframes';

test.each([
  [-1, 10],
  [0, 10],
  [50, 15],
  [100, 20],
  [150, 20],
  [200, 20],
  [999, 20],
])('interpolates the value at %d ms as %d', (ms, value) => {
  const keyframes = [[0, 10] as const, [100, 20] as const, [200, 20] as const];
  expect(interpolateKeyframes(keyframes, ms)).toBe(value);
});

test('sway ends at its start value and reaches both sides', () => {
  const keyframes = sway(6, 3000, 3);
  // Adding 0 turns -0 into 0.
  const values = [0, 250, 500, 750, 3000].map(
    ms => Math.round(interpolateKeyframes(keyframes, ms)) + 0,
  );
  expect(values).toEqual([0, 6, 0, -6, 0]);
});

test('pop has scale 0 until it starts', () => {
  expect([0, 400, 760].map(ms => interpolateKeyframes(pop(400), ms))).toEqual([0, 0, 1]);
});
