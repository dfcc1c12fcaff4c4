import { expect, it } from 'vitest';
import { getCalorieCount } from './getCalorieCount';

it.each([
  ['remaining', 0, 2000, 'left', 2000, false],
  ['remaining', 450.4, 2000, 'left', 1550, false],
  ['remaining', 2000, 2000, 'overBy', 0, false],
  ['remaining', 2260, 2000, 'overBy', 260, false],
  ['remaining', 2261, 2000, 'overBy', 261, true],
  ['eaten', 450, 2000, 'eaten', 450, false],
  ['eaten', 2261, 2000, 'eaten', 2261, true],
] as const)('%s: %d of %d is "%s" %d', (mode, eaten, goal, label, count, isOverGoal) => {
  const labelKey = `main.calorieSummary.${label}`;
  expect(getCalorieCount(mode, eaten, goal)).toEqual({ labelKey, count, isOverGoal });
});
