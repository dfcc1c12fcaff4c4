import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it } from 'vitest';
import { createStore, persist } from '@/app/state/createStore';
import { Actions, Selectors } from '@/app/state/redux';
import { slicesRestored } from '@/app/state/rootReducer';
import { fileLines } from '@/platform/storage/fileLines';
import { nodeFiles } from '@/platform/storage/nodeFiles';
import { createFiveYears, createMeal } from '@/tests/fiveYears';
import { type Table } from './apart';
import { type Edit, type Tree } from './edits';
import { changeLine, checkLine, END } from './lines';
import { storeText } from './text';
import { isUnread } from './unread';

const folder = mkdtempSync(join(tmpdir(), 'dovu-apart-'));
afterAll(() => rmSync(folder, { recursive: true }));

const DAYS = 60;
const LATEST = 28;
const past = createFiveYears(DAYS, '2026-03-02');
const [oldest = '', second = '', third = ''] = past.mealsDiary.ids;

function open(name: string) {
  const store = createStore();
  return { store, persistor: persist(store, fileLines(name, nodeFiles(folder))) };
}

/** As the first tables were: with the totals, and the latest days as lines of their own. */
function asFirstTables(text: string) {
  return text.split(END).flatMap(line => {
    const [[[kind, name], table]] = line.startsWith(',[[["table"')
      ? (JSON.parse(checkLine(line) ?? '') as [[string[], Table]])
      : [[[]]];
    if (!table || !name) return line ? [line + END] : [];
    const { ids = [], start, lengths } = table;
    const records = (past as unknown as Record<string, { entities: Record<string, Tree> }>)[name];
    const apart = name === 'weights' ? ids : ids.slice(0, -LATEST);
    const heads = apart.map(id => {
      const { meals: _meals, items: _items, ...head } = records?.entities[id] ?? {};
      return [id, head];
    });
    const first = {
      start,
      lengths: lengths.slice(0, apart.length),
      entities: Object.fromEntries(heads),
    };
    const latest = ids
      .slice(apart.length)
      .map(id => [[name, 'entities', id], records?.entities[id]]);
    return [[[kind, name], first], ...latest].map(edit => changeLine([edit as Edit]));
  });
}

it.each([
  { what: 'today', toLines: (text: string) => [text] },
  { what: 'by the first tables', toLines: asFirstTables },
])('changes old days that nobody has looked at like any other, written $what', async options => {
  const written = storeText(6, past);
  const apart = [...(written.apart ?? [])];
  const lines = options.toLines([...written.lines].join(''));
  const storage = fileLines(options.what, nodeFiles(folder));
  await storage.replace(lines, apart);

  const plain = createStore();
  plain.dispatch(slicesRestored(structuredClone(past)));
  const editableMeal = createMeal(`${oldest} 12:00:00`);
  const drink = { volume: 300, datetime: `${oldest} 12:00:00` };
  const changes = [
    Actions.MealsDiary.addMeal({ date: oldest, editableMeal, kcalNorm: 2000 }),
    Actions.MealsDiary.removeMeal({ date: second, mealId: `${second}-1` }),
    Actions.MealsDiary.updateKcalNorm({ date: third, kcalNorm: 1700 }),
    Actions.Water.addWater({ date: oldest, waterItem: drink }),
  ];
  const { store, persistor } = open(options.what);
  await persistor.restore();
  expect(isUnread(store.getState().mealsDiary.entities[oldest] ?? {})).toBe(true);
  for (const change of changes) [plain, store].forEach(({ dispatch }) => dispatch(change));
  await persistor.flush();

  const again = open(options.what);
  await again.persistor.restore();
  const slicesOf = ({ getState }: typeof plain) => {
    const { mealsDiary, water, weights } = getState();
    return { mealsDiary, water, weights };
  };
  expect(Selectors.MealsDiary.getCompletedDaysCount(again.store.getState())).toBe(
    Selectors.MealsDiary.getCompletedDaysCount(plain.getState()),
  );
  for (const { getState } of [store, again.store]) {
    expect(slicesOf({ getState } as typeof plain)).toEqual(slicesOf(plain));
  }
});
