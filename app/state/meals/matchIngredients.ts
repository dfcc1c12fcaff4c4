import { mapMacros, sumMacros } from '@/app/state/formulas/macros';
import { getPerUnits, getScaledIngredients } from '@/app/state/formulas/MealTotalsUtils';
import { type Macros, type MealIngredient, type MealRecord } from './types';

type Food = Pick<MealIngredient, 'name' | 'units' | 'macrosPerUnit'>;

export const isSameName = (a: { name: string }, b: { name: string }) =>
  a.name.trim().toLocaleLowerCase() === b.name.trim().toLocaleLowerCase();

const isSameMacros = (a: Macros, b: Macros) =>
  (Object.keys(a) as (keyof Macros)[]).every(
    nutrient => Math.abs(a[nutrient] - b[nutrient]) < 1e-5,
  );

export const isSameFood = (a: Food, b: Food) =>
  a.units === b.units && isSameMacros(a.macrosPerUnit, b.macrosPerUnit);

/** Whether one can be a correction of the other, e.g. "Brown rice" for "Rice". */
function isSimilarFood(a: Food, b: Food) {
  const [name, otherName] = [a.name.toLocaleLowerCase(), b.name.toLocaleLowerCase()];
  const [kcal, otherKcal] = [a.macrosPerUnit.kcal, b.macrosPerUnit.kcal];
  const hasSimilarEnergy = Math.max(kcal, otherKcal) < 2 * Math.min(kcal, otherKcal);
  const hasSimilarName = name.includes(otherName) || otherName.includes(name);
  return a.units === b.units && (hasSimilarName || hasSimilarEnergy);
}

const sumAmounts = (ingredients: MealIngredient[]) =>
  ingredients.reduce((sum, { amount }) => sum + amount, 0);

function getMacrosPerUnit(ingredients: MealIngredient[]): Macros {
  const totals = ingredients.map(({ amount, macrosPerUnit }) =>
    mapMacros(nutrient => amount * macrosPerUnit[nutrient]),
  );
  return getPerUnits({ amount: sumAmounts(ingredients), macrosTotal: sumMacros(totals) });
}

/** Finds the ingredients that are left in a dish after a correction such as "no cheese". */
function findRemainingIngredients(
  dish: MealIngredient,
  parts: MealIngredient[],
  maxMissing = 2,
): MealIngredient[] | undefined {
  if (isSameMacros(getMacrosPerUnit(parts), dish.macrosPerUnit)) return parts;
  if (maxMissing === 0) return undefined;
  for (const missing of parts) {
    const others = parts.filter(part => part !== missing);
    const found = findRemainingIngredients(dish, others, maxMissing - 1);
    if (found) return found;
  }
  return undefined;
}

/**
 * After "also fries", a response can list the meal so far as a single ingredient, "Burger". This
 * restores its ingredients, so that the user's changes to them can be kept.
 */
export function restoreIngredients(
  dish: MealIngredient,
  earlierResponses: MealRecord[],
): MealIngredient[] {
  for (const meal of earlierResponses) {
    const { ingredients = [] } = meal;
    const parts =
      ingredients.length > 1 && isSameName(meal, dish)
        ? findRemainingIngredients(dish, ingredients)
        : undefined;
    if (parts) return getScaledIngredients(parts, dish.amount / sumAmounts(parts));
  }
  return [dish];
}

/** Returns each ingredient's position in the previous response; undefined if it is new. */
export function matchIngredients(
  next: MealIngredient[],
  old: MealIngredient[],
  earlierResponses: MealRecord[],
): (number | undefined)[] {
  const positions: (number | undefined)[] = next.map(() => undefined);
  const unmatched = new Set(old.keys());
  const isWholeMeal = (ingredient: MealIngredient) =>
    earlierResponses.some(meal => isSameName(meal, ingredient));
  // From the strictest to the loosest.
  const rules: ((a: MealIngredient, b: MealIngredient, isSamePosition: boolean) => boolean)[] = [
    isSameName,
    isSameFood,
    (a, b, isSamePosition) => isSamePosition && !isWholeMeal(a) && isSimilarFood(a, b),
  ];
  for (const isMatch of rules) {
    next.forEach((ingredient, index) => {
      positions[index] ??= [...unmatched].find(position =>
        isMatch(ingredient, old[position]!, position === index),
      );
      if (positions[index] !== undefined) unmatched.delete(positions[index]);
    });
  }
  return positions;
}
