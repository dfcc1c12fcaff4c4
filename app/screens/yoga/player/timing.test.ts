import { expect, test } from 'vitest';
import { agilityAndLightness } from '../catalogue';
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
])('from %d to %d it is %s', (start, end, text) => {
  expect(getTimeDiffString(start, end)).toBe(text);
});

test.each([
  ['back', 0.5, 0],
  ['back', 57.5, 0],
  ['back', 58, 57],
  // The second between two segments belongs to the first.
  ['back', 56.5, 0],
  ['forward', 56.5, 57],
  ['forward', 700, 653],
  ['back', 795.3, 653],
] as const)('%s from %d s leads to %d s', (direction, from, to) => {
  expect(getSkipTarget(segments, from, direction)).toBe(to);
});

test('a film without segments skips nowhere', () => {
  expect(getSkipTarget([], 10, 'forward')).toBeUndefined();
});

test.each([
  [55.8, 0],
  [55.9, -1],
  [56.8, -1],
  [56.9, 1],
])('at %d s card %d plays', (seconds, index) => {
  expect(getPlayingIndex(segments, seconds)).toBe(index);
});

test('reports from before a seek are ignored, but not for ever', () => {
  const reports = createTimeUpdateFilter(0);
  expect(reports.accepts(0.5)).toBe(true);
  reports.await(184);
  expect([1, 1.5, 184.2, 184.7, 200].map(reports.accepts)).toEqual([
    false,
    false,
    true,
    true,
    true,
  ]);
  reports.await(500);
  expect(Array.from({ length: 10 }, () => reports.accepts(200)).at(-1)).toBe(true);
});
