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

/** Nobody can count servings that have no size: such a meal is shown by its amount. */
export const isInServings = ({ displayMode, amountPerServing }: MealRecord): boolean =>
  displayMode === MealDisplayMode.serving && amountPerServing > 0;

/** The meal's amount as its field shows it, in servings or in the unit that the person reads. */
export const formatMealAmount = (meal: MealRecord, isMetric: boolean): string =>
  `${
    isInServings(meal)
      ? round(toPortions(meal.amount, meal.amountPerServing), 1)
      : roundMacros(toDisplayAmount(meal.amount, meal.units, isMetric))
  }`;

/** What was typed into the field, in grams or millilitres; nothing when that is no usable amount. */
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

/** The same meal, but more or less of it. The store takes exact totals, and rounds them to show. */
export function withAmount(meal: MealRecord, amount: number): MealRecord {
  const { ingredients, amount: before, macrosPerUnit } = meal;
  return {
    ...meal,
    amount,
    macrosTotal: mapMacros(nutrient => amount * macrosPerUnit[nutrient]),
    ...(ingredients &&
      before > 0 && { ingredients: getScaledIngredients(ingredients, amount / before) }),
  };
}
