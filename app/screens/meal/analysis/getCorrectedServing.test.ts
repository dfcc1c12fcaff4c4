import { expect, it } from 'vitest';
import { mapMacros } from '@/app/state/formulas/macros';
import { getCorrectedServing } from './getCorrectedServing';

const createPortion = (amount: number, kcal: number, carbs = 300) => ({
  amount,
  macrosPerUnit: { ...mapMacros(() => 0), kcal: kcal / amount, carbs: carbs / amount },
});

it.each([
  ['with ham', 930, 2437, 300, 2, 3],
  ['with garlic bread', 1000, 2660, 333, 2, 3],
  ['also a cola', 1230, 2533, 335, 2, 3],
  ['only half', 450, 1197, 150, 1, 1.5],
  ['it was fried chicken', 600, 1596, 60, 1, 3],
])('counts the servings of three pizzas after the correction "%s"', (_, ...values) => {
  const [amount, kcal, carbs, ingredientCount, servings] = values;
  const pizzas = { ...createPortion(900, 2394), amountPerServing: 300 };
  const ingredients = Array<object>(ingredientCount).fill({});
  const corrected = { ...createPortion(amount, kcal, carbs), ingredients };
  expect(amount / getCorrectedServing(pizzas, corrected)).toBeCloseTo(servings);
});

it('counts the meal as one serving if everything was deleted before', () => {
  const nothing = { ...createPortion(900, 0), amount: 0, amountPerServing: 300 };
  expect(getCorrectedServing(nothing, createPortion(180, 94))).toBe(180);
});
