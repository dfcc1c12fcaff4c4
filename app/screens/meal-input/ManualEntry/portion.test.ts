import { expect, test } from 'vitest';
import { MealDisplayMode } from '@/app/state/meals/types';
import { EMPTY_PORTION, convertPortion } from './portion';
import { toManualMeal } from './toManualMeal';

const { amount: WEIGHT, serving: SERVINGS } = MealDisplayMode;
const OUNCE = 28.349523125;

type Step = number | MealDisplayMode;

test.each<[string, boolean, Step[], number, number]>([
  ['a weight is one serving of itself', true, [250], 250, 250],
  ['a weight becomes the serving that is counted', true, [250, SERVINGS, 2], 500, 250],
  ['servings become their weight', true, [250, SERVINGS, 3, WEIGHT], 750, 750],
  ['without a weight a serving has 100 g', true, [SERVINGS, 3], 300, 100],
  ['ounces are kept in grams', false, [10], 10 * OUNCE, 10 * OUNCE],
  ['ounces survive the way there and back', false, [10, SERVINGS, WEIGHT], 10 * OUNCE, 10 * OUNCE],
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
