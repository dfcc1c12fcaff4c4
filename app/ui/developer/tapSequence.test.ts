import { expect, it } from 'vitest';
import { advanceTapSequence, INITIAL_TAP_PROGRESS, type TapProgress } from './tapSequence';

const sequence = [
  { step: 0, targetGroup: 2, taps: 2 },
  { step: 1, targetGroup: 0, taps: 1 },
];

it.each([
  ['the whole sequence', [2, 2, 0], true],
  ['one tap too few', [2, 0], false],
  ['a wrong tap, which resets the progress', [2, 1, 2, 0], false],
  ['a second try', [2, 1, 2, 2, 0], true],
])('handles %s', (_, taps, isComplete) => {
  let progress: TapProgress & { isComplete?: boolean } = INITIAL_TAP_PROGRESS;
  for (const target of taps) progress = advanceTapSequence(progress, target, sequence);
  expect(progress.isComplete ?? false).toBe(isComplete);
});
