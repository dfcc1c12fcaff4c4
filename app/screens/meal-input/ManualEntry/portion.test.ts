import { expect, test } from 'vitest';
import { MealDisplayMode } from '@/app/state/meals/types';
import { EMPTY_PORTION, convertPortion } from './portion';
import { toManualMeal } from './toManualMeal';

const { amount: WEIGHT, serving: SERVINGS } = MealDisplayMode;
const OUNCE = 28.349523125;

/** An amount that the user enters, or a mode that they switch to. */
type Step = number | MealDisplayMode;

test.each<[string, boolean, Step[], number, number]>([
  ['a weight counts as one serving', true, [250], 250, 250],
  ['switching to servings makes the weight the serving size', true, [250, SERVINGS, 2], 500, 250],
  ['switching to weight multiplies the serving size', true, [250, SERVINGS, 3, WEIGHT], 750, 750],
  ['a serving has 100 g by default', true, [SERVINGS, 3], 300, 100],
  ['ounces are stored in grams', false, [10], 10 * OUNCE, 10 * OUNCE],
  ['ounces stay exact after two switches', false, [10, SERVINGS, WEIGHT], 10 * OUNCE, 10 * OUNCE],
])('%s', (_, isMetric, steps, amount, amountPerServing) => {
  const portion = steps.reduce(
    (last, step) =>
      typeof step === 'number' ? { ...last, amount: step } : convertPortion(last, step, isMetric),
    EMPTY_PORTION,
  );
  const meal = toManualMeal({ name: 'Soup', portion, nutrition: { kcal: 300 }, isMetric });
  expect(meal.amount).toBeCloseTo(amount);
  expect(meal.amountPerServing).toBeCloseTo(amountPerServing);
  expect(meal.macrosPerUnit.kcal * meal.amount).toBeCloseTo(300);
});
