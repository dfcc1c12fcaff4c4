import {
  fromDisplayAmount,
  fromPortions,
  isValidPortionsValue,
  toDisplayAmount,
  toPortions,
} from '@/app/state/formulas/MealAmountUtils';
import { round } from '@/app/state/formulas/MathUtils';
import { MealDisplayMode, type MealUnits } from '@/app/state/meals/types';
import { type MealFormValues } from './mealFormValues';

/** How the field displays an amount: in the user's unit, or in servings. */
interface AmountFormat {
  units: MealUnits;
  isMetric: boolean;
  /** Weight of one serving, if the amount is in servings. */
  servingWeight?: number;
}

export const getAmountFormat = (
  { units, displayMode, amountPerServing }: MealFormValues,
  isMetric: boolean,
): AmountFormat => ({
  units,
  isMetric,
  ...(displayMode === MealDisplayMode.serving && { servingWeight: amountPerServing }),
});

const AMOUNT_LIMIT = 10_000;

export const toFieldAmount = (
  amount: number,
  { units, isMetric, servingWeight }: AmountFormat,
): number =>
  servingWeight ? toPortions(amount, servingWeight) : toDisplayAmount(amount, units, isMetric);

/** Returns grams or milliliters. */
export function parseAmountText(
  text: string,
  { units, isMetric, servingWeight }: AmountFormat,
): number {
  const value = Number(text);
  return round(
    servingWeight ? fromPortions(value, servingWeight) : fromDisplayAmount(value, units, isMetric),
    1,
  );
}

export function isValidAmountText(
  text: string,
  format: AmountFormat,
  isCardLayout: boolean,
): boolean {
  // Servings have different limits in the experiment of `useIsCardLayout`.
  const isInBounds =
    format.servingWeight && isCardLayout ? isValidPortionsValue(text) : Number(text) < AMOUNT_LIMIT;
  return isInBounds && parseAmountText(text, format) > 0;
}
