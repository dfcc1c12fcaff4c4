import { expect, it } from 'vitest';
import { mealPlanCatalog } from '@/app/locales/en/mealPlanCatalog';
import { MealPlanCatalog } from './MealPlanCatalog';

const halfToEven = (value: number) => {
  const whole = Math.round(value);
  return Math.abs(value % 1) === 0.5 && whole % 2 ? whole - 1 : whole;
};

it('has ingredients that add up to the nutrients of each dish', () => {
  for (const { id, base, ingredients } of MealPlanCatalog) {
    const total = (nutrient: keyof typeof base) =>
      Number(ingredients.reduce((sum, part) => sum + part.nutrition[nutrient], 0).toFixed(2));
    expect({
      id,
      kcal: total('kcal'),
      protein: halfToEven(total('protein')),
      fat: halfToEven(total('fat')),
      carbs: halfToEven(total('carbs')),
    }).toEqual({ id, ...base });
  }
});

it('uses exactly the existing translation keys', () => {
  const leaves = (value: object | string, path: string): string[] =>
    typeof value === 'string'
      ? [path]
      : Object.entries(value).flatMap(([key, part]) => leaves(part, `${path}.${key}`));
  const named = MealPlanCatalog.flatMap(dish => [
    dish.name,
    ...dish.ingredients.map(ingredient => ingredient.name),
    ...dish.steps,
  ]);
  expect(named).toEqual(leaves(mealPlanCatalog, 'mealPlanCatalog'));
});
