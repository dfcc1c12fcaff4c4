import {
  fromDisplayAmount,
  fromPortions,
  isValidAmountValue,
  toDisplayAmount,
  toPortions,
} from '@/app/state/formulas/MealAmountUtils';
import { round, roundMacros } from '@/app/state/formulas/MathUtils';
import { mapMacros } from '@/app/state/formulas/macros';
import { getScaledIngredients } from '@/app/state/formulas/MealTotalsUtils';
import { MealDisplayMode, type MealRecord } from '@/app/state/meals/types';

/** Meals without a serving size are always shown by amount. */
export const isInServings = ({ displayMode, amountPerServing }: MealRecord): boolean =>
  displayMode === MealDisplayMode.serving && amountPerServing > 0;

/** Formats the amount for its input, in servings or in the user's unit. */
export const formatMealAmount = (meal: MealRecord, isMetric: boolean): string =>
  `${
    isInServings(meal)
      ? round(toPortions(meal.amount, meal.amountPerServing), 1)
      : roundMacros(toDisplayAmount(meal.amount, meal.units, isMetric))
  }`;

/** Returns grams or milliliters, or undefined if the text isn't a valid amount. */
export function parseMealAmount(
  text: string,
  meal: MealRecord,
  isMetric: boolean,
): number | undefined {
  if (!isValidAmountValue(text, isInServings(meal))) return undefined;
  const typed = Number(text.replace(',', '.'));
  const amount = round(
    isInServings(meal)
      ? fromPortions(typed, meal.amountPerServing)
      : fromDisplayAmount(typed, meal.units, isMetric),
    1,
  );
  return amount > 0 ? amount : undefined;
}

/** Scales a meal to another amount. The totals are exact: the store rounds them. */
export function withAmount(meal: MealRecord, amount: number): MealRecord {
  const { ingredients, amount: previousAmount, macrosPerUnit } = meal;
  return {
    ...meal,
    amount,
    macrosTotal: mapMacros(nutrient => amount * macrosPerUnit[nutrient]),
    ...(ingredients &&
      previousAmount > 0 && {
        ingredients: getScaledIngredients(ingredients, amount / previousAmount),
      }),
  };
}
