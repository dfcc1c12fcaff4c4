import { type MealIngredient, type MealRecord } from '@/app/state/meals/types';
import { mapMacros, toFiniteNumber, sumMacros } from './macros';
import { getPerUnits, getTotals } from './MealTotalsUtils';

/** Smaller amounts aren't rounded, which would be too inaccurate. */
const MIN_ROUNDED_AMOUNT = 10;

/** Ingredients at the `excluded` positions don't count. */
export function getMacrosByIngredients(
  ingredients: MealIngredient[],
  excluded: number[],
): Pick<MealRecord, 'macrosTotal' | 'macrosPerUnit' | 'amount'> {
  const counted = ingredients.filter((_, position) => !excluded.includes(position));
  // The ingredients' own totals are rounded, so they can't be added up.
  const macrosTotal = sumMacros(
    counted.map(({ amount, macrosPerUnit }) =>
      mapMacros(nutrient => amount * toFiniteNumber(macrosPerUnit?.[nutrient])),
    ),
  );
  const sum = counted.reduce((total, ingredient) => total + toFiniteNumber(ingredient.amount), 0);
  const amount = sum < MIN_ROUNDED_AMOUNT ? sum : Math.round(sum);
  const macrosPerUnit = getPerUnits({ amount, macrosTotal });
  // Calculated as in the diary, so that users see the totals that are stored.
  return { amount, macrosPerUnit, macrosTotal: getTotals({ amount, macrosPerUnit }) };
}

/** Used to compare lists of names, including their order. */
export const serializeIngredientNames = (names: string[]): string => JSON.stringify(names);
