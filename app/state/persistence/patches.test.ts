/*
 * Round-trips random pairs of states: the patches between them are encoded as a log line, read
 * back on top of the first state and must give the second.
 */
import { expect, it } from 'vitest';
import { createRandom } from '@/tests/random';
import { encodeLine } from './lines';
import { diffState, sortIds, type PlainObject } from './patches';
import { readLines } from './serialization';

const SEED = Number(process.env.SEED ?? Date.now() % 1_000_000);
const random = createRandom(SEED);
const pick = <Item>(items: Item[]) => items[random(items.length)] as Item;

const randomRecords = () =>
  Object.fromEntries(['p', 'q', 'r', 's'].slice(pick([0, 1, 2, 3])).map(id => [id, pick([1, 2])]));

const toEntitySlice = (entities: PlainObject) => ({ ids: Object.keys(entities), entities });

const randomSlice = () =>
  pick<unknown>([1, 'a', null, undefined, [1], toEntitySlice(randomRecords())]);

it('patches transform any state into any other without mutating the first', () => {
  for (let round = 0; round < 2000; round++) {
    const before: PlainObject = { one: randomSlice(), other: randomSlice() };
    // Reusing `before.other` keeps the reference, which `diffState` skips as unchanged.
    const after: PlainObject = {
      one: randomSlice(),
      other: pick([before.other, randomSlice()]),
    };
    const untouched = JSON.stringify(before);
    const patches = diffState(before, after);
    const { slices } = readLines(patches.length > 0 ? encodeLine(patches) : '', { before });
    sortIds(slices);
    expect(sorted(slices), `SEED=${SEED}`).toEqual(sorted(after));
    expect(JSON.stringify(before)).toBe(untouched);
  }
});

/**
 * Sorts arrays because `ids` can differ in order: without a comparer, adding `p` to `q, r, s`
 * gives `q, r, s, p`. The JSON round trip drops undefined slices, which a patch deletes.
 */
const sorted = (value: unknown) =>
  JSON.parse(JSON.stringify(value), (_, part) => (Array.isArray(part) ? part.sort() : part));
