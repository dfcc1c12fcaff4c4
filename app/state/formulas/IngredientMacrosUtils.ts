import { type MealIngredient, type MealRecord } from '@/app/state/meals/types';
import { mapMacros, toFiniteNumber, sumMacros } from './macros';
import { getPerUnits, getTotals } from './MealTotalsUtils';

/** A whole number would be far off for so small a meal. */
const EXACT_BELOW = 10;

/** The meal that the ingredients make, without those at the excluded positions. */
export function getMacrosByIngredients(
  ingredients: MealIngredient[],
  excluded: number[],
): Pick<MealRecord, 'macrosTotal' | 'macrosPerUnit' | 'amount'> {
  const counted = ingredients.filter((_, position) => !excluded.includes(position));
  // Their own totals are rounded: a pinch of each would add up to something else.
  const macrosTotal = sumMacros(
    counted.map(({ amount, macrosPerUnit }) =>
      mapMacros(nutrient => amount * toFiniteNumber(macrosPerUnit?.[nutrient])),
    ),
  );
  const sum = counted.reduce((total, ingredient) => total + toFiniteNumber(ingredient.amount), 0);
  const amount = sum < EXACT_BELOW ? sum : Math.round(sum);
  const macrosPerUnit = getPerUnits({ amount, macrosTotal });
  // The totals as the diary will work them out: the person has seen what is stored.
  return { amount, macrosPerUnit, macrosTotal: getTotals({ amount, macrosPerUnit }) };
}

/** Tells one list of names from another, order included. */
export const serializeIngredientNames = (names: string[]): string => JSON.stringify(names);
