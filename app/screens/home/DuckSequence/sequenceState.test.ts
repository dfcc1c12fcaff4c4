import { expect, it } from 'vitest';
import {
  type DuckSequenceState,
  getEndedSequenceState,
  getInitialSequenceState,
  getPressedSequenceState,
} from './sequenceState';

const getStateAfter = (steps: number): DuckSequenceState =>
  Array.from({ length: steps }).reduce<DuckSequenceState>(
    getEndedSequenceState,
    getInitialSequenceState(),
  );

it('loops through its playlist and never repeats an image directly', () => {
  const cycle = Array.from({ length: 13 }, (_, steps) => getStateAfter(steps));
  expect(cycle.slice(0, 12).reduce((sum, { durationMs }) => sum + durationMs, 0)).toBe(14_674);
  expect(cycle[12]).toEqual({ ...cycle[0], iteration: 12 });
  cycle
    .slice(1)
    .forEach((state, index) => expect(state.sequenceKey).not.toBe(cycle[index]?.sequenceKey));
});

it.each([
  [3, 4],
  [11, 0],
])('kicks once when tapped in entry %d, and continues with %d', (from, to) => {
  const kick = getPressedSequenceState(getStateAfter(from));
  expect(kick).toMatchObject({ sequenceKey: 'kick_state', durationMs: 2394 });
  expect(getPressedSequenceState(kick)).toBe(kick);
  expect(getEndedSequenceState(kick)).toEqual({ ...getStateAfter(to), iteration: from + 2 });
});
