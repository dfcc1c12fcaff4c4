import { mapMacros } from '@/app/state/formulas/macros';
import { toPortions } from '@/app/state/formulas/MealAmountUtils';
import { type Portion } from '@/app/state/meals/types';

interface Meal extends Portion {
  ingredients?: unknown[];
}

/** A meal without a list of ingredients is a single food. */
const countIngredients = ({ ingredients }: Meal) => ingredients?.length || 1;

/** Returns the size of a serving after a correction. */
export function getCorrectedServing(
  previousMeal: Meal & { amountPerServing: number },
  correctedMeal: Meal,
): number {
  const { amountPerServing, macrosPerUnit: previous } = previousMeal;
  const { amount, macrosPerUnit } = correctedMeal;
  const differences = mapMacros(nutrient => Math.abs(macrosPerUnit[nutrient] - previous[nutrient]));
  // "Only half" changes the number of servings, "with ham" the size of each.
  const isSameFood =
    countIngredients(previousMeal) === countIngredients(correctedMeal) &&
    Object.values(differences).every(difference => difference < 0.02);
  const servings = toPortions(previousMeal.amount, amountPerServing);
  return isSameFood ? amountPerServing : amount / (servings || 1);
}
