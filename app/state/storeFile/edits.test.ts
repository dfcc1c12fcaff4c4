import { expect, it } from 'vitest';
import { createEditor, editsBetween, type Tree } from './edits';
import { merge } from './merge';

const pick = <Item>(items: Item[]) => items[Math.floor(Math.random() * items.length)] as Item;

function randomValue(depth: number): unknown {
  if (depth === 0 || Math.random() < 0.3) return pick([1, 2, 'a', 'b', null, true]);
  const count = pick([0, 1, 2, 4]);
  if (Math.random() < 0.4) return Array.from({ length: count }, () => randomValue(depth - 1));
  const ids = ['p', 'q', 'r', 's'].slice(0, count);
  const entities = Object.fromEntries(ids.map(id => [id, randomValue(depth - 1)]));
  return Math.random() < 0.5 ? entities : { ids, entities };
}

/** Changes some parts and leaves the others as they are, by reference. */
function change(value: unknown): unknown {
  if (Math.random() < 0.3) return value;
  if (Array.isArray(value)) {
    const items = value.map(change).filter(() => Math.random() < 0.8);
    return Math.random() < 0.5 ? [...items, randomValue(1)] : items;
  }
  if (typeof value !== 'object' || value === null) return randomValue(1);
  const { ids, entities, ...rest } = value as Tree;
  const changed = Object.entries(entities ?? rest)
    .filter(() => Math.random() < 0.8)
    .map(([key, part]) => [key, change(part)]);
  const tree = Object.fromEntries([...changed, ...(Math.random() < 0.3 ? [['t', 1]] : [])]);
  return entities ? { ids: Object.keys(tree), entities: tree } : tree;
}

it('leads from any state to any other, and leaves the first as it was', () => {
  for (let round = 0; round < 2000; round++) {
    const before = { slice: randomValue(4) };
    const after = { slice: change(before.slice) };
    const untouched = JSON.stringify(before);
    const editor = createEditor(before);
    JSON.parse(JSON.stringify(editsBetween(before, after))).forEach(editor.apply);
    expect(editor.state).toEqual(after);
    expect(JSON.stringify(before)).toBe(untouched);
  }
});

const meal = (id: string, kcal: number) => ({ id, macrosTotal: { kcal } });
const day = (...meals: ReturnType<typeof meal>[]) => ({
  meals,
  macrosTotal: { kcal: meals.reduce((sum, { macrosTotal }) => sum + macrosTotal.kcal, 0) },
});

it('brings together what two sides made of one day', () => {
  const [oats, soup, tea, fish] = [
    meal('oats', 1),
    meal('soup', 20),
    meal('tea', 300),
    meal('fish', 4000),
  ];
  const cases = [
    {
      mine: day(oats, soup, tea),
      theirs: day(oats, soup, fish),
      both: ['oats', 'soup', 'tea', 'fish'],
    },
    { mine: day(soup), theirs: day(oats, soup, fish), both: ['soup', 'fish'] },
    { mine: day(oats), theirs: day(soup), both: [] },
  ];
  for (const { mine, theirs, both } of cases) {
    const merged = merge(day(oats, soup), mine, theirs) as ReturnType<typeof day>;
    expect(merged.meals.map(({ id }) => id)).toEqual(both);
    expect(merged.macrosTotal).toEqual(day(...merged.meals).macrosTotal);
  }
});
