/*
 * Checks group selection statistically with 100,000 generated install ids, and hashing and name
 * matching with fixed values. A seeded generator supplies both the ids and the mocked
 * `Math.random`, so each run sees the same numbers and the tolerances can't fail by chance.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { findGroup, getExperimentGroupPercents, isInRollout, pickGroup, toBucket } from './groups';
import { type ExperimentConfig } from './types';

const INSTALL_COUNT = 100_000;

function createRandom(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // `>>> 0` makes the signed 32-bit result unsigned, so the quotient lies from 0 to just below
    // 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

const random = createRandom(1);
const hex = (length: number) =>
  Array.from({ length }, () => Math.floor(random() * 16).toString(16)).join('');
const installs = Array.from(
  { length: INSTALL_COUNT },
  () => `${hex(8)}-${hex(4)}-4${hex(3)}-a${hex(3)}-${hex(12)}`,
);

afterEach(() => vi.restoreAllMocks());

test('the hash stays exact where 32-bit integers would overflow', () => {
  // 'a' is 97, then 97 * 31 + 98 = 3105 and 3105 * 31 + 99 = 96354, which ends in 54. The longer
  // text first exceeds 2 ** 31 - 1 at its sixth character.
  expect(toBucket('abc')).toBe(54);
  expect(toBucket('abcdefgh')).toBe(16);
});

test.each<[string, Partial<ExperimentConfig>]>([
  ['names', { groups: { control: 'Control', test: 'Test1' } }],
  ['weights', { groups: { Control: 80, Test1: 15, Test2: 5 } }],
  ['two variants with a control group each', { groups: { a: 'A', b: 'B' }, isABN: true }],
  ['three variants with a control group each', { groups: { a: 'A', b: 'B', c: 'C' }, isABN: true }],
])('assigns groups in the configured proportions for %s', (_, config) => {
  // Only named and weighted groups draw from `Math.random`; the `isABN` rows depend on the install
  // id.
  vi.spyOn(Math, 'random').mockImplementation(createRandom(7));
  const experiment = { id: '[1] Colour', groups: {}, ...config } as ExperimentConfig;
  const expectedPercents = getExperimentGroupPercents(experiment);
  const percents = Object.fromEntries(Object.keys(expectedPercents).map(group => [group, 0]));
  for (const install of installs) percents[pickGroup(experiment, install)]! += 100 / INSTALL_COUNT;

  for (const [group, percent] of Object.entries(expectedPercents)) {
    // For a 50% group the standard deviation is about 0.16 points, so 0.5 leaves room for three of
    // them.
    expect(Math.abs(percents[group]! - percent), group).toBeLessThan(0.5);
  }
});

test('a rollout includes its share of installs, always the same ones', () => {
  const experiment = { id: '[2] Shape', groups: { a: 'A' }, rolloutPercent: 30 };
  const included = installs.filter(install => isInRollout(experiment, install));
  expect(Math.abs((included.length / INSTALL_COUNT) * 100 - 30)).toBeLessThan(0.5);
  expect(included.slice(0, 50).every(install => isInRollout(experiment, install))).toBe(true);

  // Without an install id a full rollout still includes everyone, but a partial one excludes.
  const isIncludedWithoutId = (rolloutPercent?: number) =>
    isInRollout({ ...experiment, rolloutPercent }, '');
  expect([undefined, 100, 50, 0].map(isIncludedWithoutId)).toEqual([true, true, false, false]);
});

// 'ab' equals both 'AB' and 'aB' once case is ignored, so it selects none, while 'AB' is found
// exactly.
test.each([
  ['test1_short', 'Test1_Short'],
  [' Test1_Short ', 'Test1_Short'],
  ['ab', undefined],
  ['AB', 'AB'],
  ['nothing', undefined],
])('"%s" selects the group %s', (value, group) => {
  expect(findGroup(['Control', 'Test1_Short', 'AB', 'aB'], value)).toBe(group);
});
