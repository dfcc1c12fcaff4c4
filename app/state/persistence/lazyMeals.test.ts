/*
 * Checks that days whose meals are still unparsed behave like ordinary ones when they are changed,
 * damaged or read from an existing archive. Each test has its own temporary folder, puts a store
 * file there, and opens it with the real store and persistor. Opening the same folder again stands
 * for a restart, which shows what was really saved.
 */
import { copyFileSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createStore, persist } from '@/app/state/createStore';
import { Actions, Selectors } from '@/app/state/redux';
import { slicesRestored } from '@/app/state/rootReducer';
import { createFileStorage } from '@/platform/storage/fileStorage';
import { createDiaryHistory, createMeal } from '@/tests/diaryHistory';
import { createNodeFileSystem } from '@/tests/nodeFileSystem';
import { writeStore } from '@/tests/writeStore';
import { hasLazyMeals } from './lazyMeals';

vi.mock('@/platform/errors/errors', () => ({ reportError() {} }));

let folder = '';
/**
 * A function, since the folder changes before each test.
 */
const getPath = () => join(folder, 'store');
beforeEach(() => (folder = mkdtempSync(join(tmpdir(), 'dovu-archive-'))));
afterEach(() => rmSync(folder, { recursive: true }));

async function open() {
  const store = createStore();
  const persistor = persist(store, createFileStorage('store', createNodeFileSystem(folder)));
  await persistor.restore();
  return { store, persistor };
}

const history = createDiaryHistory(60, '2026-03-02');
const [oldest = '', second = '', third = ''] = history.mealsDiary.ids;
const writeHistory = () =>
  writeStore(createFileStorage('store', createNodeFileSystem(folder)), history);

it('changes archived days like all others', async () => {
  await writeHistory();
  const expectedStore = createStore();
  // Cloned, so that this store shares no objects with the history that the other tests use. It
  // never touches a file and shows the expected result.
  expectedStore.dispatch(slicesRestored(structuredClone(history)));
  const { store, persistor } = await open();
  // Makes sure that the changes below really meet an unparsed day. Otherwise, the test could pass
  // without covering one.
  expect(hasLazyMeals(store.getState().mealsDiary.entities[oldest]!)).toBe(true);

  const editableMeal = createMeal(`${oldest} 12:00:00`);
  for (const change of [
    Actions.MealsDiary.addMeal({ date: oldest, editableMeal, kcalNorm: 2000 }),
    Actions.MealsDiary.removeMeal({ date: second, mealId: `${second}-1` }),
    Actions.MealsDiary.updateKcalNorm({ date: third, kcalNorm: 1700 }),
  ])
    [expectedStore, store].forEach(({ dispatch }) => dispatch(change));
  await persistor.flush();

  for (const { getState } of [store, (await open()).store]) {
    // Compared before the days themselves, because toEqual reads the meals and thereby parses
    // them.
    expect(Selectors.MealsDiary.getCompletedDaysCount(getState())).toBe(
      Selectors.MealsDiary.getCompletedDaysCount(expectedStore.getState()),
    );
    expect(getState().mealsDiary).toEqual(expectedStore.getState().mealsDiary);
  }
});

it('reports damaged days of the archive once, and keeps their totals', async () => {
  await writeHistory();
  let text = readFileSync(getPath(), 'latin1');
  // Replaces one letter by another, so the line keeps its length and remains valid JSON, and just
  // its checksum no longer matches.
  for (const date of [oldest, third]) text = text.replace(`/meal/${date}`, `/meat/${date}`);
  writeFileSync(getPath(), text, 'latin1');

  const { store, persistor } = await open();
  const getDay = (date: string) => store.getState().mealsDiary.entities[date];
  // Reads the meals of a damaged day right after the start, which must give an empty list instead
  // of an error.
  expect(getDay(third)?.meals).toEqual([]);
  // The order counts: the day that was read above comes before the oldest one.
  await vi.waitFor(() =>
    expect(persistor.lostRecords.get()).toEqual([
      `mealsDiary,entities,${third}`,
      `mealsDiary,entities,${oldest}`,
    ]),
  );
  const { macrosTotal } = history.mealsDiary.entities[third]!;
  expect(getDay(third)).toMatchObject({ macrosTotal });

  // Reopens the file without a flush. The damaged day keeps its totals, the day next to it still
  // has its meals, and the losses aren't listed a second time.
  const restarted = await open();
  const { entities } = restarted.store.getState().mealsDiary;
  expect(entities[third]).toMatchObject({ macrosTotal, meals: [] });
  expect(entities[second]).toEqual(history.mealsDiary.entities[second]);
  expect(restarted.persistor.lostRecords.get()).toBeUndefined();
});

it('restores an archive of a test build, and the changes after it', async () => {
  // The path is relative, so the tests must run in the root folder of the project.
  copyFileSync('app/state/persistence/testBuild.txt', getPath());
  const { store, persistor } = await open();
  store.dispatch(Actions.Weights.removeOne('2026-03-02'));
  await persistor.flush();
  // Both stores must match the same values, so the removal has to show at once and also survive a
  // restart.
  for (const { getState } of [store, (await open()).store]) {
    const state = getState();
    const counts = [state.mealsDiary, state.water, state.weights, state.steps].map(
      ({ ids }) => ids.length,
    );
    expect(counts).toEqual([33, 31, 30, 31]);
    const { '2026-01-30': first, '2026-01-31': emptied } = state.mealsDiary.entities;
    expect(first?.meals.map(({ name }) => name)).toEqual([
      'Jasmine rice, Baked salmon with lemon',
      'Added later',
    ]);
    // Also fails if the day is gone, as that would give undefined instead of an empty list.
    expect(emptied?.meals).toEqual([]);
    expect(state.water.entities['2026-01-30']).toMatchObject({ totalVolume: 800 });
    // Characters beyond ASCII are stored as escapes, one for the accented letter and two for the
    // emoji, and must be put together again.
    expect(state.favoriteMeals.meals).toMatchObject([{ name: 'Crème 🍮' }]);
    expect(state.userProperties).toMatchObject({ dataId: 'diary', calorieNorm: 1750 });
  }
});
