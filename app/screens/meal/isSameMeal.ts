import { type MealRecord } from '@/app/state/meals/types';

/** They follow from the totals and the ingredients, and may be worked out or found anew. */
const DERIVED = ['macrosPerUnit', 'dietaryTags'];

const toText = (meal: MealRecord) =>
  JSON.stringify(meal, (key, value: unknown) => (DERIVED.includes(key) ? undefined : value));

/** Whether a meal reads as it did, also after a change was taken back. */
export const isSameMeal = (a: MealRecord, b: MealRecord): boolean =>
  a === b || toText(a) === toText(b);

const toFood = ({ name, amount, units, ingredients = [], macrosTotal }: MealRecord) => {
  const { kcal, protein, carbs, fats } = macrosTotal;
  // Without ingredients, what is in it tells one "Lunch" from another.
  const content = ingredients.length
    ? ingredients.map(one => [one.name, one.amount])
    : [kcal, protein, carbs, fats].map(Math.round);
  return JSON.stringify([name, amount, units, content]);
};

/** Whether two meals are the same food, whenever it was eaten. */
export const isSameFood = (a: MealRecord, b: MealRecord): boolean =>
  a.name === b.name && toFood(a) === toFood(b);
