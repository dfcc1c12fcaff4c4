/*
 * Runs the real store to check how a plan follows changes of the profile and the diary. The tests
 * dispatch ordinary actions and then look at the plan, which the store has already adjusted by the
 * time `dispatch` returns. Proposed plans are expected to be generated anew, accepted ones to keep
 * their dishes unless one is disallowed and not logged. The last test applies random actions and
 * compares the store with a simple model of the diary.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { createStore } from '@/app/state/createStore';
import { ALLERGENS } from '@/app/state/meals/allergens';
import { type EditableMeal } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { slicesRestored } from '@/app/state/rootReducer';
import { DietType, EatingStyle, FoodAllergy } from '@/app/state/userProperties/enums';
import { MealPlanCatalog } from './catalog/MealPlanCatalog';
import { MealPlanGenerator } from './MealPlanGenerator';
import { MealSlot, type MealPlanDay } from './types';

const TODAY = '2026-03-30';

let store: ReturnType<typeof createStore>;

beforeEach(() => {
  // Without a time zone this is local time, so the current day is `TODAY` wherever the tests run.
  // Replacing dishes depends on the current day.
  vi.useFakeTimers({ now: new Date(`${TODAY}T20:00:00`) });
  store = createStore();
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const { update } = Actions.UserProperties;
const { setPlan, accept, regenerate, logMeal } = Actions.MealPlan;
const { addMeal, removeMeal, updateMeal } = Actions.MealsDiary;

const getPlan = () => store.getState().mealPlan;
const getPlannedDay = () => getPlan().days.find(({ date }) => date === TODAY)!;
const dishIn = (slot: MealSlot) =>
  getPlannedDay().entries.find(entry => entry.slot === slot)!.dishId;
/**
 * Sorts a copy, because the selector's result is memoized and `sort` would change it in place. A
 * day without logged slots has no key, hence the fallback.
 */
const getLoggedSlots = () =>
  [...(Selectors.MealPlan.getLoggedSlots(store.getState())[TODAY] ?? [])].sort();
const idsOf = (days: MealPlanDay[]) =>
  days.flatMap(({ entries }) => entries.map(({ dishId }) => dishId));

/**
 * Adds the meal to the diary first, since the ID that `logMeal` needs comes from the payload of
 * `addMeal`. Names stay translation keys here.
 */
function logPlannedMeal(slot: MealSlot) {
  const entry = getPlannedDay().entries.find(planned => planned.slot === slot)!;
  const editableMeal = MealPlanGenerator.toEditableMeal(
    MealPlanGenerator.resolveMeal(entry)!,
    key => key,
    TODAY,
  );
  const { payload } = store.dispatch(addMeal({ date: TODAY, editableMeal, kcalNorm: 2000 }));
  store.dispatch(logMeal({ date: TODAY, slot, mealId: payload.mealId }));
  return { slot, mealId: payload.mealId, meal: editableMeal };
}

const entriesOf = (...dishes: [MealSlot, string][]) =>
  dishes.map(([slot, dishId]) => ({ slot, dishId, multiplier: 1 }));

/**
 * `accept` has to come second, because `setPlan` resets the plan to a proposed one.
 */
function startPlan(entries: MealPlanDay['entries']) {
  store.dispatch(setPlan({ startDate: TODAY, days: [{ date: TODAY, entries }] }));
  store.dispatch(accept());
}

const forbidNuts = update({ foodAllergies: [FoodAllergy.nuts] });

it.each(['deleted, then forbidden', 'forbidden, then deleted'])(
  'replaces a disallowed snack that isn’t in the diary: %s',
  order => {
    // A dish is replaced once it is both disallowed and missing from the diary. After the first
    // step just one of the two holds, so the nut mix must still be there; the second step
    // completes the condition in either order.
    startPlan(entriesOf([MealSlot.snack, 'sn_nut_mix']));
    const { mealId } = logPlannedMeal(MealSlot.snack);
    const steps = [removeMeal({ date: TODAY, mealId }), forbidNuts];
    if (order.startsWith('forbidden')) steps.reverse();
    store.dispatch(steps[0]!);
    expect(dishIn(MealSlot.snack)).toBe('sn_nut_mix');
    store.dispatch(steps[1]!);
    expect(dishIn(MealSlot.snack)).not.toBe('sn_nut_mix');
  },
);

it('replaces disallowed dishes of a restored plan', () => {
  startPlan(entriesOf([MealSlot.snack, 'sn_nut_mix']));
  const { mealPlan, userProperties } = store.getState();
  const profile = { ...userProperties, foodAllergies: [FoodAllergy.nuts] };
  store = createStore();
  // Both slices arrive in one action, and the new store's diary is empty, so nothing protects the
  // snack from being replaced.
  store.dispatch(slicesRestored({ mealPlan, userProperties: profile }));
  expect(dishIn(MealSlot.snack)).not.toBe('sn_nut_mix');
});

it('tells apart two meals of the same dish, unless an older app version has logged them', () => {
  startPlan(entriesOf([MealSlot.lunch, 'mn_tofu_rice'], [MealSlot.dinner, 'mn_tofu_rice']));
  const lunch = logPlannedMeal(MealSlot.lunch);
  logPlannedMeal(MealSlot.dinner);
  // Both meals have the same image, so only the stored IDs can tell that the remaining one is the
  // dinner.
  store.dispatch(removeMeal({ date: TODAY, mealId: lunch.mealId }));
  expect(getLoggedSlots()).toEqual([MealSlot.dinner]);

  // Without IDs the meals are matched by image, and the one remaining meal then counts for both
  // slots.
  const state = { ...store.getState(), mealPlan: { ...getPlan(), loggedMeals: {} } };
  expect(Selectors.MealPlan.getLoggedSlots(state)[TODAY]).toEqual([
    MealSlot.lunch,
    MealSlot.dinner,
  ]);
});

it('regenerates a proposed plan for new preferences without using an attempt; accepted ones stay', () => {
  store.dispatch(update({ calorieNorm: 2400 }));
  const days = MealPlanGenerator.generate({
    startDate: TODAY,
    ...MealPlanGenerator.readPreferences(store.getState().userProperties),
  });
  store.dispatch(setPlan({ startDate: TODAY, days }));
  // Uses one of the two attempts, so that the 1 expected below shows that the automatic
  // regeneration took none.
  store.dispatch(regenerate({ days }));
  // Changes the profile object but none of the preferences, so the plan has to remain the very
  // same array.
  store.dispatch(update({ calorieNorm: 2400, mainScreenWasVisited: true }));
  expect(getPlan().days).toBe(days);

  store.dispatch(update({ calorieNorm: 1500, dietType: DietType.keto }));
  expect(getPlan()).toMatchObject({ startDate: TODAY, regenerationsLeft: 1, isAccepted: false });
  const kcal = Selectors.MealPlan.getResolvedDays(store.getState()).map(day => day.kcal);
  // Days may deviate somewhat from the norm of 1500, but a plan left over from 2400 would exceed
  // this limit.
  expect(Math.max(...kcal)).toBeLessThan(1700);
  const keto = MealPlanCatalog.filter(({ diets }) => diets.Keto).map(({ id }) => id);
  expect(idsOf(getPlan().days).filter(id => !keto.includes(id))).toEqual([]);

  store.dispatch(accept());
  const { days: acceptedDays } = getPlan();
  store.dispatch(update({ calorieNorm: 3000, dietType: DietType.lowFat }));
  expect(getPlan().days).toBe(acceptedDays);
});

it('avoids the dishes of the previous day, also when the new plan is regenerated', () => {
  const report = vi.spyOn(AnalyticsEvents.MealPlan, 'generate').mockImplementation(() => {});
  const profile = { calorieNorm: 2000, foodAllergies: [FoodAllergy.none] };
  store.dispatch(update(profile));
  const lastDay = {
    date: '2026-03-29',
    entries: entriesOf([MealSlot.lunch, 'mn_tofu_rice'], [MealSlot.dinner, 'mn_lentil_soup']),
  };
  store.dispatch(setPlan({ startDate: lastDay.date, days: [lastDay] }));
  // Starting a plan on a later date turns the last day of the previous plan into `dayBefore`.
  store.dispatch(setPlan({ startDate: TODAY, days: [{ date: TODAY, entries: [] }] }));
  // Varying the norm forces a new plan in each of the 19 rounds. These plans start on the same
  // date, so `dayBefore` must be carried over instead of being searched for in the replaced days.
  // Repeating this makes it unlikely that the two dishes are missing by chance.
  for (let calorieNorm = 2001; calorieNorm < 2020; calorieNorm++) {
    store.dispatch(update({ calorieNorm, eatingStyle: EatingStyle.vegan }));
    expect(Selectors.MealPlan.getDayBefore(store.getState(), TODAY)).toEqual(lastDay);
    expect(idsOf([getPlannedDay()])).not.toContain('mn_tofu_rice');
    expect(idsOf([getPlannedDay()])).not.toContain('mn_lentil_soup');
    expect(report).toHaveBeenLastCalledWith({
      startDate: TODAY,
      dishIds: idsOf(getPlan().days),
      dietType: DietType.balanced,
      foodAllergies: [],
      calorieNorm,
    });
  }
  // The two `setPlan` calls above and the 19 regenerated plans.
  expect(report).toHaveBeenCalledTimes(21);
});

it('stays consistent with the diary through random changes', () => {
  // A seeded generator makes failures reproducible. It also replaces `Math.random`, so that any
  // random choices in the app code repeat too. The first value is 7 * 48271 / 2147483647, about
  // 0.00016.
  let seed = 7;
  const random = () => (seed = (seed * 48271) % 2147483647) / 2147483647;
  vi.spyOn(Math, 'random').mockImplementation(random);
  // Gives undefined for an empty list despite the type, which is why the actions below check for a
  // missing meal.
  const oneOf = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
  const days = MealPlanGenerator.generate({
    startDate: TODAY,
    ...MealPlanGenerator.readPreferences({ calorieNorm: 2000 }),
  });
  store.dispatch(setPlan({ startDate: TODAY, days }));
  store.dispatch(accept());

  let diaryMeals: (ReturnType<typeof logPlannedMeal> & {
    dishId: string;
    date: string;
    isPlanned: boolean;
  })[] = [];
  const randomActions = [
    () => {
      // A slot may be picked again while it is logged, so several diary meals can belong to one
      // slot.
      const slot = oneOf(Object.values(MealSlot));
      diaryMeals.push({
        ...logPlannedMeal(slot),
        dishId: dishIn(slot),
        date: TODAY,
        isPlanned: true,
      });
    },
    () => {
      const removed = oneOf(diaryMeals);
      if (!removed) return;
      diaryMeals = diaryMeals.filter(meal => meal !== removed);
      store.dispatch(removeMeal({ date: removed.date, mealId: removed.mealId }));
    },
    () => {
      const moved = oneOf(diaryMeals);
      if (!moved) return;
      // Must be read before `date` is overwritten, as the update needs the day that the meal is
      // moved from.
      const mealWasInDate = moved.date;
      // A meal on the other day doesn't count as logged, but counts again once it is moved back.
      moved.date = oneOf([TODAY, '2026-03-29']);
      const editableMeal: EditableMeal = { ...moved.meal, datetime: `${moved.date} 12:00:00` };
      const { mealId } = moved;
      store.dispatch(updateMeal({ mealWasInDate, mealId, editableMeal, kcalNorm: 2000 }));
    },
    () => store.dispatch(update({ foodAllergies: ALLERGENS.filter(() => random() < 0.3) })),
    () => store.dispatch(update({ eatingStyle: oneOf(Object.values(EatingStyle)) })),
    () => store.dispatch(update({ dietType: oneOf(Object.values(DietType)) })),
  ];

  for (let step = 0; step < 1000; step++) {
    oneOf(randomActions)();
    // A logged meal no longer counts if the plan has another dish for it now.
    for (const meal of diaryMeals) meal.isPlanned &&= dishIn(meal.slot) === meal.dishId;
    const plannedMeals = diaryMeals.filter(({ date, isPlanned }) => isPlanned && date === TODAY);
    // The slot stays logged as long as one of its meals is left, so duplicates are merged.
    const expected = [...new Set(plannedMeals.map(({ slot }) => slot))].sort();
    expect({ step, loggedSlots: getLoggedSlots() }).toEqual({ step, loggedSlots: expected });

    const profile = MealPlanGenerator.readPreferences(store.getState().userProperties);
    // The store has already replaced what it had to, so asking again with the same preferences
    // must find nothing. `step` is part of the comparison to show when a failure occurred.
    const changes = MealPlanGenerator.replaceDisallowedDishes(
      { days: getPlan().days, loggedSlots: { [TODAY]: expected } },
      profile,
      TODAY,
    );
    expect({ step, changes }).toEqual({ step, changes: [] });
  }
});
