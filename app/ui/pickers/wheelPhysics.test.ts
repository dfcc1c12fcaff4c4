import { expect, test } from 'vitest';
import { applyRubberBand, getSnapIndex } from './wheelPhysics';

const LAST = 19;

test.each([
  ['a short drag', 3.4, 0, 3],
  ['a longer drag', 3.6, 0, 4],
  ['a flick', 3.4, 20, 7],
  ['a flick back', 3.4, -10, 1],
  ['a flick past the end', 18, 100, LAST],
  ['a flick past the start', 1, -100, 0],
  ['a release beyond the end', 19.3, 0, LAST],
])('snaps to an item after %s', (_, position, speed, index) => {
  expect(getSnapIndex(position, speed, LAST)).toBe(index);
});

test('resists dragging beyond its ends', () => {
  expect(applyRubberBand(7.25, LAST)).toBe(7.25);
  expect(applyRubberBand(-2, LAST)).toBeCloseTo(-0.3);
  expect(applyRubberBand(LAST + 2, LAST)).toBeCloseTo(LAST + 0.3);
});
