import { expect, it } from 'vitest';
import { mendCollections } from './collections';
import { createEditor, editsBetween, type Tree } from './edits';

const pick = <Item>(items: Item[]) => items[Math.floor(Math.random() * items.length)] as Item;

const randomRecords = () =>
  Object.fromEntries(['p', 'q', 'r', 's'].slice(pick([0, 1, 2, 3])).map(id => [id, pick([1, 2])]));

const collect = (entities: Tree) => ({ ids: Object.keys(entities), entities });

const randomSlice = () => pick<unknown>([1, 'a', null, undefined, [1], collect(randomRecords())]);

it('leads from any state to any other, and leaves the first as it was', () => {
  for (let round = 0; round < 2000; round++) {
    const before: Tree = { one: randomSlice(), other: randomSlice() };
    const after: Tree = { one: randomSlice(), ...(pick([true, false]) && { other: before.other }) };
    const untouched = JSON.stringify(before);
    const editor = createEditor(before);
    JSON.parse(JSON.stringify([...editsBetween(before, after)])).forEach(editor.apply);
    mendCollections(editor.state);
    expect(sorted(editor.state)).toEqual(sorted(after));
    expect(JSON.stringify(before)).toBe(untouched);
  }
});

const sorted = (value: unknown) =>
  JSON.parse(JSON.stringify(value), (_, part) => (Array.isArray(part) ? part.sort() : part));
