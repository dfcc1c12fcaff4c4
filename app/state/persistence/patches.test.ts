import { expect, it } from 'vitest';
import { repairEntityIds } from './collections';
import { createPatchApplier, diffState, type PlainObject } from './patches';

const pick = <Item>(items: Item[]) => items[Math.floor(Math.random() * items.length)] as Item;

const randomRecords = () =>
  Object.fromEntries(['p', 'q', 'r', 's'].slice(pick([0, 1, 2, 3])).map(id => [id, pick([1, 2])]));

const toEntitySlice = (entities: PlainObject) => ({ ids: Object.keys(entities), entities });

const randomSlice = () =>
  pick<unknown>([1, 'a', null, undefined, [1], toEntitySlice(randomRecords())]);

it('patches transform any state into any other without mutating the first', () => {
  for (let round = 0; round < 2000; round++) {
    const before: PlainObject = { one: randomSlice(), other: randomSlice() };
    const after: PlainObject = {
      one: randomSlice(),
      ...(pick([true, false]) && { other: before.other }),
    };
    const untouched = JSON.stringify(before);
    const patchApplier = createPatchApplier(before);
    JSON.parse(JSON.stringify([...diffState(before, after)])).forEach(patchApplier.apply);
    repairEntityIds(patchApplier.state);
    expect(sorted(patchApplier.state)).toEqual(sorted(after));
    expect(JSON.stringify(before)).toBe(untouched);
  }
});

const sorted = (value: unknown) =>
  JSON.parse(JSON.stringify(value), (_, part) => (Array.isArray(part) ? part.sort() : part));
