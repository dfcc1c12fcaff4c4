import 'fake-indexeddb/auto';
import { expect, it, vi } from 'vitest';
import { createStore, persist } from '@/app/state/createStore';
import { Actions, Selectors } from '@/app/state/redux';
import { openStorage } from '@/platform/storage/storage';
import { createMeal } from '@/tests/diaryHistory';

/** `ROUNDS=1000 npx vitest run manyTabs` runs a longer test. */
const ROUNDS = Number(process.env.ROUNDS ?? 40);

const DAYS = ['2026-03-01', '2026-03-02', '2026-03-03'];

function createSeededRandom(seed: number) {
  let last = seed * 7919 + 1;
  const roll = (sides: number) => {
    last = (last * 48271) % 2147483647;
    return last % sides;
  };
  return { roll, pick: <T>(list: T[]) => list[roll(list.length)] };
}

async function openTab(folder: string) {
  const store = createStore();
  const persistor = persist(store, openStorage(folder, 'lines'));
  await persistor.restore();
  const days = () => Selectors.MealsDiary.selectAll(store.getState());
  const meals = () =>
    days().flatMap(({ date, meals }) => meals.map(({ id, name = '' }) => ({ date, id, name })));
  return { ...store, flush: persistor.flush, days, meals };
}

type Tab = Awaited<ReturnType<typeof openTab>>;

/** A change of a meal, which gets a new name each time. */
interface Change {
  id: string;
  from?: string;
  /** Undefined if the meal was deleted. */
  to?: string;
}

function makeRandomChange(
  tab: Tab,
  name: string,
  { roll, pick }: ReturnType<typeof createSeededRandom>,
) {
  const date = pick(DAYS) ?? '';
  const editableMeal = { ...createMeal(`${date} 1${roll(9)}:00:00`), name };
  const meal = pick(tab.meals());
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
  tab.dispatch(
    Actions.MealsDiary.updateMeal({ mealWasInDate, mealId, editableMeal, kcalNorm: 2000 }),
  );
  return { id: mealId, from: meal.name, to: name };
}

it(
  'neither loses nor duplicates meals that several tabs change',
  async () => {
    for (let round = 0; round < ROUNDS; round++) {
      const dice = createSeededRandom(round);
      const folder = `tabs ${round}`;
      const tabs = [await openTab(folder)];
      while (tabs.length < 2 + (round % 4)) tabs.push(await openTab(folder));

      const changes: Change[] = [];
      for (let step = 0; step < 30; step++) {
        const tab = dice.pick(tabs)!;
        changes.push(makeRandomChange(tab, `${round}/${step}`, dice));
        if (dice.roll(3) === 0) await tab.flush();
        else if (dice.roll(3) === 0)
          await new Promise(resolve => setTimeout(resolve, dice.roll(3)));
      }
      for (const tab of tabs) await tab.flush();
      const newTab = await openTab(folder);
      for (const tab of tabs) await vi.waitFor(() => expect(tab.days()).toEqual(newTab.days()));

      const meals = newTab.meals();
      const ids = meals.map(({ id }) => id);
      expect(new Set(ids).size, folder).toBe(ids.length);
      for (const id of new Set(changes.map(change => change.id))) {
        const name = meals.find(meal => meal.id === id)?.name;
        const mealChanges = changes.filter(change => change.id === id);
        // The meal has the name from one of its changes, and none that a later change replaced.
        expect(
          mealChanges.some(({ to }) => to === name),
          `${folder}: ${id} is ${name}`,
        ).toBe(true);
        if (name)
          expect(
            mealChanges.filter(({ from }) => from === name),
            folder,
          ).toEqual([]);
      }
      for (const { meals, macrosTotal } of newTab.days()) {
        expect(macrosTotal.kcal).toBeCloseTo(
          meals.reduce((sum, meal) => sum + meal.macrosTotal.kcal, 0),
        );
      }
    }
  },
  ROUNDS * 2000,
);
