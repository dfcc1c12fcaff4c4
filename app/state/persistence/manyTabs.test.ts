/*
 * Lets several tabs with a shared storage change the same few meals in random order, and checks
 * that they end up with one consistent diary. Each tab is a store with its own persistor, and an
 * in-memory IndexedDB replaces that of a browser. A round records what each change replaced and by
 * what, flushes the tabs, and opens a new tab to read the saved result. The other tabs must arrive
 * at the same days, and the recorded changes tell which names a meal may have.
 */
import 'fake-indexeddb/auto';
import { expect, it, vi } from 'vitest';
import { createStore, persist } from '@/app/state/createStore';
import { Actions, Selectors } from '@/app/state/redux';
import { openStorage } from '@/platform/storage/storage';
import { createMeal } from '@/tests/diaryHistory';
import { createRandom } from '@/tests/random';

/** `ROUNDS=1000 npx vitest run manyTabs` runs a longer test, and `SEED=7 ROUNDS=1` repeats a round. */
const ROUNDS = Number(process.env.ROUNDS ?? 40);
const FIRST_SEED = Number(process.env.SEED ?? Date.now() % 1_000_000);

/**
 * So few days make it likely that tabs change the same one.
 */
const DAYS = ['2026-03-01', '2026-03-02', '2026-03-03'];

async function openTab(folder: string) {
  const store = createStore();
  const persistor = persist(store, openStorage(folder, 'lines'));
  await persistor.restore();
  // Functions, because the state also changes after the tab was opened.
  const days = () => Selectors.MealsDiary.selectAll(store.getState());
  const meals = () =>
    days().flatMap(({ date, meals }) => meals.map(({ id, name = '' }) => ({ date, id, name })));
  return { ...store, flush: persistor.flush, days, meals };
}

type Tab = Awaited<ReturnType<typeof openTab>>;

/** A change of a meal, which gets a new name each time. */
interface Change {
  id: string;
  /**
   * Undefined if the meal was added.
   */
  from?: string;
  /** Undefined if the meal was deleted. */
  to?: string;
}

function makeRandomChange(tab: Tab, name: string, roll: (sides: number) => number) {
  // An empty list still rolls one side, which picks index 0 and gives undefined.
  const pick = <Item>(items: Item[]) => items[roll(items.length || 1)];
  const date = pick(DAYS) ?? '';
  const editableMeal = { ...createMeal(`${date} 1${roll(9)}:00:00`), name };
  const meal = pick(tab.meals());
  // Once there are meals, about a third of the changes add one, a sixth remove one, and half
  // update one.
  if (!meal || roll(3) === 0) {
    const action = Actions.MealsDiary.addMeal({ date, editableMeal, kcalNorm: 2000 });
    tab.dispatch(action);
    return { id: action.payload.mealId, to: name };
  }
  const { id: mealId, date: mealWasInDate } = meal;
  if (roll(4) === 0) {
    tab.dispatch(Actions.MealsDiary.removeMeal({ date: mealWasInDate, mealId }));
    return { id: mealId, from: meal.name };
  }
  // The new version has a random date of its own, so an update can also move the meal to another
  // day.
  tab.dispatch(
    Actions.MealsDiary.updateMeal({ mealWasInDate, mealId, editableMeal, kcalNorm: 2000 }),
  );
  return { id: mealId, from: meal.name, to: name };
}

it(
  'neither loses nor duplicates meals that several tabs change',
  async () => {
    for (let seed = FIRST_SEED; seed < FIRST_SEED + ROUNDS; seed++) {
      const roll = createRandom(seed);
      const folder = `SEED=${seed}`;
      const tabs = [await openTab(folder)];
      // Opens two to five tabs, for example five for seed 7, as 7 % 4 is 3.
      while (tabs.length < 2 + (seed % 4)) tabs.push(await openTab(folder));

      const changes: Change[] = [];
      for (let step = 0; step < 30; step++) {
        const tab = tabs[roll(tabs.length)]!;
        // The seed and step make each name unique, so a name in the result points to a single
        // change.
        changes.push(makeRandomChange(tab, `${seed}/${step}`, roll));
        // Mixes saved changes, short pauses and changes that directly follow each other, so that
        // tabs often work with outdated days.
        if (roll(3) === 0) await tab.flush();
        else if (roll(3) === 0) await new Promise(resolve => setTimeout(resolve, roll(3)));
      }
      for (const tab of tabs) await tab.flush();
      // Opened after the flushes, so it shows what the storage contains.
      const newTab = await openTab(folder);
      for (const tab of tabs)
        await vi.waitFor(() => expect(tab.days(), folder).toEqual(newTab.days()), 20_000);

      const meals = newTab.meals();
      const ids = meals.map(({ id }) => id);
      expect(new Set(ids).size, folder).toBe(ids.length);
      for (const id of new Set(changes.map(change => change.id))) {
        // Undefined if the meal is gone, which matches the change that deleted it.
        const name = meals.find(meal => meal.id === id)?.name;
        const mealChanges = changes.filter(change => change.id === id);
        // The meal has the name from one of its changes, and none that a later change replaced.
        expect(
          mealChanges.some(({ to }) => to === name),
          `${folder}: ${id} is ${name}`,
        ).toBe(true);
        // Skipped for deleted meals: their name is undefined, like the replaced name of an added
        // meal, and would match it by mistake.
        if (name)
          expect(
            mealChanges.filter(({ from }) => from === name),
            folder,
          ).toEqual([]);
      }
      for (const { meals, macrosTotal } of newTab.days()) {
        // Merged days need totals that fit their meals. Sums of fractions can differ slightly with
        // the order of the meals, hence no exact comparison.
        expect(macrosTotal.kcal).toBeCloseTo(
          meals.reduce((sum, meal) => sum + meal.macrosTotal.kcal, 0),
        );
      }
    }
  },
  ROUNDS * 2000,
);
