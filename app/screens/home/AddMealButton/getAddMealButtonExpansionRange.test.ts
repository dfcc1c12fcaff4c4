/*
 * Checks the scroll range in which the button expands, and where a scroll that stops inside this
 * range should settle.
 */
import { expect, it } from 'vitest';
import { getAddMealButtonExpansionRange, getSnapOffset } from './getAddMealButtonExpansionRange';

const getMeasurements = (
  waterIntakeY: number,
  waterIntakeHeight: number,
  maxScrollOffset: number,
) => ({
  waterIntakeY,
  waterIntakeHeight,
  maxScrollOffset,
  scrollViewportHeight: 700,
  contentBottomPadding: 184,
});

// First case: 1000 + 180 + 184 - 700 = 664 is the end, and two thirds of the card, 120, before it
// is the start. Second case: the end is 164, and 40% of it is 65.6.
it.each([
  ['below the first screenful', getMeasurements(1000, 180, 664), 544, 664],
  ['within the first screenful', getMeasurements(500, 180, 164), 65.6, 164],
  ['in content that fits', getMeasurements(300, 180, 0), 0, 0],
  ['not laid out yet', getMeasurements(0, 0, 664), 0, 0],
])('returns the expansion range for a water card %s', (_, given, startOffset, endOffset) => {
  const range = getAddMealButtonExpansionRange(given);
  expect(range.startOffset).toBeCloseTo(startOffset);
  expect(range.endOffset).toBe(endOffset);
});

// Exactly half way, at 150, counts as expanded. Both ends are already settled.
it.each([
  [100, undefined],
  [130, 100],
  [150, 200],
  [200, undefined],
])('snaps from offset %d to %s', (offset, target) => {
  expect(getSnapOffset(offset, { startOffset: 100, endOffset: 200 })).toBe(target);
});

it('does not snap if the button never expands', () => {
  expect(getSnapOffset(0, { startOffset: 0, endOffset: 0 })).toBeUndefined();
});
