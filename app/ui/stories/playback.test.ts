import { expect, test } from 'vitest';
import { getTouchAction, getRemainingTime } from './playback';

test.each([
  [0, 15_000],
  [40, 9000],
  [100, 0],
])('continues a story at %d percent for %d ms', (progress, ms) => {
  expect(getRemainingTime(progress)).toBe(ms);
});

test.each([
  ['forward', 300, 0, 50, 'next'],
  ['forward', 301, 0, 50, 'resume'],
  ['back', 100, 0, 10, 'restart'],
  ['back', 100, 1, 29, 'previous'],
  ['back', 100, 1, 30, 'restart'],
  ['back', 301, 1, 10, 'resume'],
] as const)(
  'handles a touch %s of %d ms on story %d at %d percent: %s',
  (side, durationMs, index, progress, action) => {
    expect(getTouchAction({ side, durationMs, index, progress })).toBe(action);
  },
);
