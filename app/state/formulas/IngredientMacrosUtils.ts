import { type MealIngredient, type MealRecord } from '@/app/state/meals/types';
import { readableNumber, roundTotals, sumMacros } from './macros';
import { getPerUnits } from './MealTotalsUtils';

/** The meal that the ingredients make, without those at the excluded positions. */
export function getMacrosByIngredients(
  ingredients: MealIngredient[],
  excluded: number[],
): Pick<MealRecord, 'macrosTotal' | 'macrosPerUnit' | 'amount'> {
  const counted = ingredients.filter((_, position) => !excluded.includes(position));
  const macrosTotal = sumMacros(counted.map(ingredient => ingredient.macrosTotal));
  const sum = counted.reduce((total, ingredient) => total + readableNumber(ingredient.amount), 0);
  // Less than half a gram of oil still counts.
  const amount = Math.round(sum) || sum;
  return {
    amount,
    macrosTotal: roundTotals(macrosTotal, 2),
    // The diary works the totals out from these two: they must come to what the person has seen.
    macrosPerUnit: getPerUnits({ amount, macrosTotal }),
  };
}

/** Tells one list of names from another, order included. */
export const serializeIngredientNames = (names: string[]): string => JSON.stringify(names);
