import { fromDisplayAmount, toDisplayAmount } from '@/app/state/formulas/MealAmountUtils';
import { MealDisplayMode, MealUnits } from '@/app/state/meals/types';

/** Amount as the user enters it, by weight or in servings. */
export interface Portion {
  mode: MealDisplayMode;
  /** In the user's weight unit, or in servings. */
  amount?: number;
  /** In grams. */
  servingWeight: number;
}

export const EMPTY_PORTION: Portion = { mode: MealDisplayMode.amount, servingWeight: 100 };

export const toGrams = ({ mode, amount = 0, servingWeight }: Portion, isMetric: boolean) =>
  mode === MealDisplayMode.serving
    ? amount * servingWeight
    : fromDisplayAmount(amount, MealUnits.g, isMetric);

/** Converts between weight and servings. A weight becomes one serving. */
export function convertPortion(
  portion: Portion,
  mode: MealDisplayMode,
  isMetric: boolean,
): Portion {
  if (mode === portion.mode) return portion;
  if (!portion.amount) return { ...portion, mode };
  const grams = toGrams(portion, isMetric);

  return mode === MealDisplayMode.serving
    ? { mode, amount: 1, servingWeight: grams }
    : { ...portion, mode, amount: toDisplayAmount(grams, MealUnits.g, isMetric) };
}
