import { mapMacros } from '@/app/state/formulas/macros';
import { toPortions } from '@/app/state/formulas/MealAmountUtils';
import { type Portion } from '@/app/state/meals/types';

/** Returns the size of a serving after a correction. */
export function getCorrectedServing(
  previousMeal: Portion & { amountPerServing: number },
  { amount, macrosPerUnit }: Portion,
): number {
  const { amountPerServing, macrosPerUnit: previous } = previousMeal;
  const differences = mapMacros(nutrient => Math.abs(macrosPerUnit[nutrient] - previous[nutrient]));
  // "Only half" changes the number of servings, "with ham" the size of each.
  const isSameFood = Object.values(differences).every(difference => difference < 0.02);
  const servings = toPortions(previousMeal.amount, amountPerServing);
  return isSameFood ? amountPerServing : amount / (servings || 1);
}
