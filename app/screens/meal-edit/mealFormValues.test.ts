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

/** Has 0.125 of each nutrient per gram, but rounded totals. */
const oil: MealIngredient = {
  name: 'Oil',
  units: g,
  amount: 6,
  macrosPerUnit: mapMacros(() => 0.125),
  macrosTotal: { ...mapMacros(() => 0.8), kcal: 1 },
};

it('recalculates nutrients with the amount, and restores them with the original amount', () => {
  const initialValues = toFormValues(oil);
  const doubled = withAmount(initialValues, 12, true);
  expect(doubled.macros).toEqual(mapMacros(() => 1.5));
  const emptied = withAmount(doubled, 0, true);
  expect(emptied.macros).toEqual(doubled.macros);
  expect(isChanged(withAmount(emptied, 6, true), initialValues)).toBe(false);
});

it('keeps manually entered values, but recalculates nutrients without an input', () => {
  const typed = { ...toFormValues(oil), macros: { ...oil.macrosTotal, kcal: 50 } };
  const { macros } = withAmount(typed, 12, false);
  expect(macros).toMatchObject({ kcal: 50, fats: 0.8, sodium: 1.5 });
});

it.each([
  [true, 5, 5],
  [false, 141.8, 147.87],
])(
  'keeps the displayed number when the unit changes to milliliters; metric: %s',
  (isMetric, amount, expected) => {
    const { units, amount: next } = withUnits({ ...NEW_INGREDIENT, amount }, ml, isMetric);
    expect([units, next]).toEqual([ml, expect.closeTo(expected, 2)]);
  },
);

const analyzedIngredient = {
  amountInUnits: 150,
  kcalPerUnit: 1.3,
  carbsPerUnit: 0.28,
  proteinPerUnit: 0.027,
  fatsPerUnit: 0.003,
};

it('applies a response in the unit that the user chose, and scales it with the amount', () => {
  const requested = { ...NEW_INGREDIENT, name: 'Soup', units: ml };
  const analyzed = parseIngredientResponse(
    { ingredient: { ...analyzedIngredient, unit: 'g' } },
    requested,
  );
  expect(toIngredient(analyzed)).toMatchObject({
    name: 'Soup',
    units: ml,
    amount: 150,
    macrosTotal: { kcal: 195, carbs: 42, protein: 4.1, fats: 0.5, fiber: 0 },
  });
  expect(withAmount(analyzed, 300, true).macros).toMatchObject({ kcal: 390 });
});

it.each([
  ['an error', { ingredient: { ...analyzedIngredient, error: true } }],
  ['no ingredient', { errorMessage: 'Unknown' }],
  ['nothing', undefined],
  ['no amount', { ingredient: { ...analyzedIngredient, amountInUnits: 0 } }],
  ['a number as text', { ingredient: { ...analyzedIngredient, kcalPerUnit: '1.3' } }],
  ['a missing nutrient', { ingredient: { ...analyzedIngredient, fatsPerUnit: undefined } }],
])('rejects a response with %s', (_, response) => {
  expect(() => parseIngredientResponse(response, NEW_INGREDIENT)).toThrow();
});
