import { expect, test } from 'vitest';
import { pop, sway, interpolateKeyframes } from './track';

test.each([
  [-1, 10],
  [0, 10],
  [50, 15],
  [100, 20],
  [150, 20],
  [200, 20],
  [999, 20],
])('at %d ms the value is %d', (ms, value) => {
  const track = [[0, 10] as const, [100, 20] as const, [200, 20] as const];
  expect(interpolateKeyframes(track, ms)).toBe(value);
});

test('what sways ends where it began, and reaches both sides', () => {
  const track = sway(6, 3000, 3);
  const values = [0, 250, 500, 750, 3000].map(
    ms => Math.round(interpolateKeyframes(track, ms)) + 0,
  );
  expect(values).toEqual([0, 6, 0, -6, 0]);
});

test('what pops up is nothing before its time', () => {
  expect([0, 400, 760].map(ms => interpolateKeyframes(pop(400), ms))).toEqual([0, 0, 1]);
});
