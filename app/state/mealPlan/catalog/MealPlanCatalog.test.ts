/*
 * Checks the catalog's data against two other sources: the nutrients of the ingredients and the
 * English texts. A dish whose numbers or keys drift apart fails here, not in the app.
 */
import { expect, it } from 'vitest';
import { mealPlanCatalog } from '@/app/locales/en/mealPlanCatalog';
import { MealPlanCatalog } from './MealPlanCatalog';

/** The nutrients of the dishes were rounded like this. */
const roundHalfToEven = (value: number) => {
  // 2.5 rounds to 3, which is odd, so it becomes 2; 3.5 stays 4.
  const rounded = Math.round(value);
  return Math.abs(value % 1) === 0.5 && rounded % 2 ? rounded - 1 : rounded;
};

it('has ingredients that add up to the nutrients of each dish', () => {
  for (const { id, base, ingredients } of MealPlanCatalog) {
    const total = (nutrient: keyof typeof base) =>
      Number(
        ingredients.reduce((sum, ingredient) => sum + ingredient.nutrition[nutrient], 0).toFixed(2),
      );
    // The id is compared too, so that a failure names the dish.
    expect({
      id,
      kcal: total('kcal'),
      protein: roundHalfToEven(total('protein')),
      fat: roundHalfToEven(total('fat')),
      carbs: roundHalfToEven(total('carbs')),
    }).toEqual({ id, ...base });
  }
});

it('uses exactly the existing translation keys', () => {
  const getLeafPaths = (value: object | string, path: string): string[] =>
    typeof value === 'string'
      ? [path]
      : Object.entries(value).flatMap(([key, child]) => getLeafPaths(child, `${path}.${key}`));
  // The order counts as well: name, ingredients, then steps, dish by dish.
  const usedKeys = MealPlanCatalog.flatMap(dish => [
    dish.name,
    ...dish.ingredients.map(ingredient => ingredient.name),
    ...dish.steps,
  ]);
  expect(usedKeys).toEqual(getLeafPaths(mealPlanCatalog, 'mealPlanCatalog'));
});
