/*
 * Builds the record that the store keeps from an edited meal and an ID.
 */
import { getTotals } from '@/app/state/formulas/MealTotalsUtils';
import { sanitizeAmounts } from './sanitizeDay';
import { type EditableMeal, type MealRecord } from './types';

/** Replaces invalid amounts and recalculates all totals. */
export function toMealRecord({ ingredients, ...meal }: EditableMeal, id: string): MealRecord {
  // The order matters: the sanitized amounts, the ID and the totals must come after the spread
  // meal to override its own values.
  return {
    ...meal,
    ...sanitizeAmounts(meal),
    id,
    macrosTotal: getTotals(meal),
    ...(ingredients && {
      ingredients: ingredients.map(ingredient => ({
        ...ingredient,
        macrosTotal: getTotals(ingredient),
      })),
    }),
  };
}
