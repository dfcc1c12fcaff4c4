/*
 * Tests the plan's reducer and the memoized resolving of its days without a store. Action lists
 * are folded over the initial state, always beginning with a plan of one day with two dishes, so
 * the expected states follow from the listed actions alone.
 */
import { expect, it } from 'vitest';
import { mealPlan } from './mealPlan';
import { mealPlanSelectors } from './mealPlanSelectors';
import { MealSlot, type MealPlanEntry } from './types';

const { setPlan, regenerate, setDayEntries, logMeal, accept } = mealPlan.actions;

const date = '2026-03-27';
const entry = (slot: MealSlot, dishId: string, multiplier = 1): MealPlanEntry => ({
  slot,
  dishId,
  multiplier,
});
const entries = [entry(MealSlot.lunch, 'mn_tofu_rice'), entry(MealSlot.dinner, 'mn_cod_quinoa')];
const days = [{ date, entries }];

type Action = Parameters<typeof mealPlan.reducer>[1];

const stateAfter = (...actions: Action[]) =>
  [setPlan({ startDate: date, days }), ...actions].reduce(
    mealPlan.reducer,
    mealPlan.getInitialState(),
  );

it('can be regenerated twice, which resets the logged meals', () => {
  const logged = logMeal({ date, slot: MealSlot.lunch, mealId: 'lunch' });
  // The attempts go from 2 to 1 to 0, while the plan stays accepted.
  const regenerated = stateAfter(accept(), logged, regenerate({ days }), regenerate({ days: [] }));
  // `dayBefore` is undefined here, which `toEqual` treats like a missing key.
  expect(regenerated).toEqual({
    startDate: date,
    days: [],
    regenerationsLeft: 0,
    isAccepted: true,
    loggedSlots: {},
    loggedMeals: {},
  });
  // With no attempts left the reducer changes nothing, so the same object comes back.
  expect(mealPlan.reducer(regenerated, regenerate({ days }))).toBe(regenerated);
  expect(mealPlan.reducer(regenerated, setPlan({ startDate: date, days })).regenerationsLeft).toBe(
    2,
  );
});

it('only resets the logged state of replaced dishes', () => {
  // Dinner is logged twice: its slot is stored once, but both meal IDs are kept.
  const logMeals = [MealSlot.lunch, MealSlot.dinner, MealSlot.dinner].map(slot =>
    logMeal({ date, slot, mealId: slot }),
  );
  // Lunch gets another dish, whereas dinner just gets a new multiplier and so remains logged.
  const swapped = [
    entry(MealSlot.lunch, 'mn_lentil_soup'),
    entry(MealSlot.dinner, 'mn_cod_quinoa', 1.2),
  ];
  const state = stateAfter(...logMeals, setDayEntries({ date, entries: swapped }));
  expect(state.days).toEqual([{ date, entries: swapped }]);
  expect(state.loggedSlots).toEqual({ [date]: [MealSlot.dinner] });
  expect(state.loggedMeals).toEqual({ [date]: { dinner: ['dinner', 'dinner'] } });
  expect(mealPlan.reducer(state, setDayEntries({ date: '2026-01-01', entries }))).toBe(state);
});

it('only resolves the days again when they change', () => {
  const state = stateAfter();
  const resolved = mealPlanSelectors.getResolvedDays({ mealPlan: state });
  // Neither action touches `days`, the selector's sole input.
  const started = [accept(), logMeal({ date, slot: MealSlot.lunch, mealId: 'lunch' })].reduce(
    mealPlan.reducer,
    state,
  );
  expect(resolved[0]?.meals).toHaveLength(2);
  expect(mealPlanSelectors.getResolvedDays({ mealPlan: started })).toBe(resolved);
});
