import { expect, test } from 'vitest';
import { UsageTarget } from '@/app/state/userProperties/enums';
import { getWeightProgress } from './weightProgress';

const { loseWeight, maintainCurrentWeight } = UsageTarget;

test.each([
  ['halfway down', 80, 70, 75, { change: -5, percent: 50, isSetback: false }],
  ['away from the target', 80, 70, 82, { change: 2, percent: 0, isSetback: true }],
  ['past the target', 80, 70, 68, { change: -12, percent: 120, isSetback: false }],
  ['halfway up', 60, 66, 63, { change: 3, percent: 50, isSetback: false }],
  ['down instead of up', 60, 66, 59, { change: -1, percent: 0, isSetback: true }],
  ['an eighth of the way down', 80, 72, 79, { percent: 12 }],
  ['an eighth of the way up', 72, 80, 73, { percent: 13 }],
  ['just before the target', 100, 50, 50.2, { percent: 99 }],
  ['at the target after rounding', 100, 50, 50.04, { percent: 100 }],
  ['without a target', 80, undefined, 83, { percent: 0, deviation: 0, isSetback: false }],
  ['with the target at the start', 80, 80, 83, { percent: 0, isSetback: false }],
])('%s', (_, initial, target, current, progress) => {
  const weights = { initial, target, current, usageTarget: loseWeight };
  expect(getWeightProgress(weights)).toMatchObject(progress);
});

test.each([
  [71.4, 2],
  [68.25, 2],
  [71.75, 3],
])('maintaining 70 kg at %s kg deviates by %s%%', (current, deviation) => {
  const weights = { initial: 70, target: 70, current, usageTarget: maintainCurrentWeight };
  expect(getWeightProgress(weights)).toMatchObject({ deviation, isSetback: false });
});
