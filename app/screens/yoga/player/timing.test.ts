import { expect, test } from 'vitest';
import { agilityAndLightness } from '../yogaCourses';
import {
  createTimeUpdateFilter,
  getPlayingIndex,
  getSkipTarget,
  getTimeDiffString,
} from './timing';

const segments = agilityAndLightness.video.timecodes!;

test.each([
  [0, 56, '0:56'],
  [0, 779.4, '12:59'],
  [0, 779.6, '13:00'],
  [735.5, 795, '1:00'],
  [795.2, 795, '0:00'],
])('formats the time from %d to %d as %s', (start, end, text) => {
  expect(getTimeDiffString(start, end)).toBe(text);
});

test.each([
  ['back', 0.5, 0],
  ['back', 57.5, 0],
  ['back', 58, 57],
  // The second between two segments belongs to the first one.
  ['back', 56.5, 0],
  ['forward', 56.5, 57],
  ['forward', 700, 653],
  ['back', 795.3, 653],
] as const)('skipping %s from %d s seeks to %d s', (direction, from, to) => {
  expect(getSkipTarget(segments, from, direction)).toBe(to);
});

test('can’t skip in a video without segments', () => {
  expect(getSkipTarget([], 10, 'forward')).toBeUndefined();
});

test.each([
  [55.8, 0],
  [55.9, -1],
  [56.8, -1],
  [56.9, 1],
])('at %d s, the index of the playing segment is %d', (seconds, index) => {
  expect(getPlayingIndex(segments, seconds)).toBe(index);
});

test('ignores time updates from before a seek, but not forever', () => {
  const timeUpdates = createTimeUpdateFilter(0);
  expect(timeUpdates.accepts(0.5)).toBe(true);
  timeUpdates.expectPosition(184);
  expect([1, 1.5, 184.2, 184.7, 200].map(timeUpdates.accepts)).toEqual([
    false,
    false,
    true,
    true,
    true,
  ]);
  timeUpdates.expectPosition(500);
  expect(Array.from({ length: 10 }, () => timeUpdates.accepts(200)).at(-1)).toBe(true);
});
