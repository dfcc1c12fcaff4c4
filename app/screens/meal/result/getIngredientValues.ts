import { round, roundMacros } from '@/app/state/formulas/MathUtils';
import { type MealIngredient, type MealUnits } from '@/app/state/meals/types';

/** Values of an ingredient's row, rounded for display. */
export interface IngredientValues {
  title: string;
  /** In grams or milliliters. */
  amount?: number;
  units: MealUnits;
  kcal: number;
  carbs: number;
  protein: number;
  fat: number;
  fiber: number;
  sugar: number;
  water: number;
  sodium: number;
}

export const getIngredientValues = ({
  name,
  amount,
  units,
  macrosTotal,
}: MealIngredient): IngredientValues => ({
  title: name,
  amount: roundMacros(amount),
  units,
  kcal: macrosTotal.kcal,
  carbs: roundMacros(macrosTotal.carbs),
  protein: roundMacros(macrosTotal.protein),
  fat: roundMacros(macrosTotal.fats),
  fiber: roundMacros(macrosTotal.fiber),
  sugar: roundMacros(macrosTotal.sugar),
  water: roundMacros(macrosTotal.water),
  sodium: round(macrosTotal.sodium, 3),
});
