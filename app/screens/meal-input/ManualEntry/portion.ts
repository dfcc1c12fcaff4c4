import { fromDisplayAmount, toDisplayAmount } from '@/app/state/formulas/MealAmountUtils';
import { MealDisplayMode, MealUnits } from '@/app/state/meals/types';

/** How much was eaten, as the person counts it. */
export interface Portion {
  mode: MealDisplayMode;
  /** In the unit that the person reads, or in servings. */
  amount?: number;
  /** What one serving weighs, in grams. */
  servingWeight: number;
}

export const EMPTY_PORTION: Portion = { mode: MealDisplayMode.amount, servingWeight: 100 };

/** What was eaten, in grams. */
export const toGrams = ({ mode, amount = 0, servingWeight }: Portion, isMetric: boolean) =>
  mode === MealDisplayMode.serving
    ? amount * servingWeight
    : fromDisplayAmount(amount, MealUnits.g, isMetric);

/** The same portion counted the other way: a weight becomes one serving. */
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
