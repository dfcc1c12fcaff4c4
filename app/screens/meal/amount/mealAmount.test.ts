import { type UnknownAction } from '@reduxjs/toolkit';
import { expect, it } from 'vitest';
import { mapMacros } from '@/app/state/formulas/macros';
import { mealState, type MealState } from '@/app/state/meals/mealState';
import { MealDisplayMode, type MealRecord, MealUnits } from '@/app/state/meals/types';
import { parseMealAmount, withAmount, formatMealAmount } from './mealAmount';

const { amount: byAmount, serving: byServing } = MealDisplayMode;
const { g, ml } = MealUnits;

const perUnit = mapMacros(nutrient => (nutrient === 'kcal' ? 1.5 : 0.1));
const portion = (amount: number) => ({
  amount,
  macrosPerUnit: perUnit,
  macrosTotal: mapMacros(nutrient => amount * perUnit[nutrient]),
});

const meal: MealRecord = {
  ...portion(300),
  id: 'soup',
  name: 'Soup',
  datetime: '2026-03-02 12:00:00',
  units: g,
  amountPerServing: 200,
  displayMode: byAmount,
  ingredients: [{ ...portion(300), name: 'Soup', units: g }],
};

it.each([
  [byAmount, 300, g, true, '300'],
  [byAmount, 300, g, false, '11'],
  [byAmount, 250, ml, false, '8.5'],
  [byServing, 300, g, false, '1.5'],
])('in mode %s, formats %d %s (metric: %s) as %s', (displayMode, amount, units, isMetric, text) => {
  expect(formatMealAmount({ ...meal, displayMode, amount, units }, isMetric)).toBe(text);
});

it.each([
  ['2', byServing, g, true, 400],
  ['1,5', byAmount, g, true, 1.5],
  ['10', byAmount, g, false, 283.5],
  ['8', byAmount, ml, false, 236.6],
  ['9998', byAmount, g, true, 9998],
  ['9999', byServing, g, true, undefined],
  ['0.04', byAmount, g, true, undefined],
  ['1,5,3', byAmount, g, true, undefined],
  ['', byAmount, g, true, undefined],
  ['-2', byAmount, g, true, undefined],
])('parses "%s" by %s in %s (metric: %s) as %s', (text, displayMode, units, isMetric, amount) => {
  expect(parseMealAmount(text, { ...meal, displayMode, units }, isMetric)).toBe(amount);
});

it('uses the amount if servings have no size', () => {
  const sizeless = { ...meal, displayMode: byServing, amountPerServing: 0 };
  expect([formatMealAmount(sizeless, true), parseMealAmount('250', sizeless, true)]).toEqual([
    '300',
    250,
  ]);
});

it('scales the ingredients with the meal, unless its amount was 0', () => {
  const half = withAmount(meal, 150);
  expect(half).toMatchObject({ amount: 150, macrosTotal: { kcal: 225, sodium: 15 } });
  expect(half.ingredients?.[0]).toMatchObject({ amount: 150, macrosTotal: { kcal: 225 } });
  const scaledFromZero = withAmount({ ...meal, amount: 0 }, 150);
  expect(scaledFromZero.ingredients).toEqual(meal.ingredients);
});

it('keeps the calories of a meal after a very small amount was entered in between', () => {
  const createIngredient = (name: string, amount: number, kcal: number) => {
    const macrosPerUnit = { ...perUnit, kcal };
    // `updateMealDeletedIds` calculates the totals.
    return { name, units: g, amount, macrosPerUnit, macrosTotal: perUnit };
  };
  const { updateMealMacros, updateMealDeletedIds, setMeal } = mealState.actions;
  const reduce = (state: MealState, action: UnknownAction) => mealState.reducer(state, action);
  const enterAmount = (state: MealState, amount: number) =>
    reduce(state, updateMealMacros({ meal: withAmount(state.meal!, amount) }));

  const ingredients = [createIngredient('Rice', 200, 1.3), createIngredient('Chicken', 100, 1.65)];
  const plate = reduce(mealState.getInitialState(), setMeal({ ...meal, ingredients }));
  const initial = reduce(plate, updateMealDeletedIds([]));
  expect(initial.meal).toMatchObject({ amount: 300, macrosTotal: { kcal: 425 } });
  // Deleting and restoring an ingredient recalculates the totals from the small amounts.
  const smallPlate = [[0], []].map(updateMealDeletedIds).reduce(reduce, enterAmount(initial, 1));
  const restored = enterAmount(smallPlate, 300).meal;
  expect(restored).toMatchObject({ amount: 300, macrosTotal: { kcal: 425 } });
  expect(restored?.ingredients?.map(({ amount }) => Math.round(amount))).toEqual([200, 100]);
});
