import { type MealRecord } from '@/app/state/meals/types';

/** Calculated from the totals and the ingredients, so they can change without an edit. */
const DERIVED_FIELDS = ['macrosPerUnit', 'dietaryTags'];

const serialize = (meal: MealRecord) =>
  JSON.stringify(meal, (key, value: unknown) => (DERIVED_FIELDS.includes(key) ? undefined : value));

/** Whether a meal has no changes, apart from derived values. */
export const isSameMeal = (a: MealRecord, b: MealRecord): boolean =>
  a === b || serialize(a) === serialize(b);

const serializeFood = ({ name, amount, units, ingredients = [], macrosTotal }: MealRecord) => {
  const { kcal, protein, carbs, fats } = macrosTotal;
  // Without ingredients, only the nutrients distinguish one "Lunch" from another.
  const content = ingredients.length
    ? ingredients.map(ingredient => [ingredient.name, ingredient.amount])
    : [kcal, protein, carbs, fats].map(Math.round);
  return JSON.stringify([name, amount, units, content]);
};

/** Ignores when the food was eaten. */
export const isSameFood = (a: MealRecord, b: MealRecord): boolean =>
  a.name === b.name && serializeFood(a) === serializeFood(b);
