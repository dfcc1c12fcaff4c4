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
  const amount = counted.reduce((sum, ingredient) => sum + readableNumber(ingredient.amount), 0);
  return {
    macrosTotal: roundTotals(macrosTotal, 2),
    macrosPerUnit: getPerUnits({ amount, macrosTotal }),
    amount: Math.round(amount),
  };
}

/** Tells one list of names from another, order included. */
export const serializeIngredientNames = (names: string[]): string => JSON.stringify(names);
