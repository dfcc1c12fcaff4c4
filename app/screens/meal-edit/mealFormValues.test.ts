import { expect, it } from 'vitest';
import { mapMacros } from '@/app/state/formulas/macros';
import { type MealIngredient, MealUnits } from '@/app/state/meals/types';
import {
  isChanged,
  NEW_INGREDIENT,
  toFormValues,
  toIngredient,
  withAmount,
  withUnits,
} from './mealFormValues';
import { parseIngredientResponse } from './parseIngredientResponse';

const { g, ml } = MealUnits;

/** Holds an eighth of everything per gram; its totals were rounded. */
const oil: MealIngredient = {
  name: 'Oil',
  units: g,
  amount: 6,
  macrosPerUnit: mapMacros(() => 0.125),
  macrosTotal: { ...mapMacros(() => 0.8), kcal: 1 },
};

it('works the figures out from the amount, and gives the old ones back with the old amount', () => {
  const opened = toFormValues(oil);
  const doubled = withAmount(opened, 12, true);
  expect(doubled.macros).toEqual(mapMacros(() => 1.5));
  const emptied = withAmount(doubled, 0, true);
  expect(emptied.macros).toEqual(doubled.macros);
  expect(isChanged(withAmount(emptied, 6, true), opened)).toBe(false);
});

it('leaves typed figures alone, but lets the nutrients without a field follow', () => {
  const typed = { ...toFormValues(oil), macros: { ...oil.macrosTotal, kcal: 50 } };
  const { macros } = withAmount(typed, 12, false);
  expect(macros).toMatchObject({ kcal: 50, fats: 0.8, sodium: 1.5 });
});

it.each([
  [true, 5, 5],
  [false, 141.8, 147.87],
])('keeps the number when grams become millilitres; metric: %s', (isMetric, amount, kept) => {
  const { units, amount: next } = withUnits({ ...NEW_INGREDIENT, amount }, ml, isMetric);
  expect([units, next]).toEqual([ml, expect.closeTo(kept, 2)]);
});

const answer = {
  amountInUnits: 150,
  kcalPerUnit: 1.3,
  carbsPerUnit: 0.28,
  proteinPerUnit: 0.027,
  fatsPerUnit: 0.003,
};

it('takes an analysis over, in the unit that was chosen, and lets its figures follow', () => {
  const asked = { ...NEW_INGREDIENT, name: 'Soup', units: ml };
  const analyzed = parseIngredientResponse({ ingredient: { ...answer, unit: 'g' } }, asked);
  expect(toIngredient(analyzed)).toMatchObject({
    name: 'Soup',
    units: ml,
    amount: 150,
    macrosTotal: { kcal: 195, carbs: 42, protein: 4.1, fats: 0.5, fiber: 0 },
  });
  expect(withAmount(analyzed, 300, true).macros).toMatchObject({ kcal: 390 });
});

it.each([
  ['an error', { ingredient: { ...answer, error: true } }],
  ['no ingredient', { errorMessage: 'Unknown' }],
  ['nothing', undefined],
  ['no amount', { ingredient: { ...answer, amountInUnits: 0 } }],
  ['a figure as text', { ingredient: { ...answer, kcalPerUnit: '1.3' } }],
  ['a figure too few', { ingredient: { ...answer, fatsPerUnit: undefined } }],
])('takes no answer with %s', (_, response) => {
  expect(() => parseIngredientResponse(response, NEW_INGREDIENT)).toThrow();
});
