import { round } from '@/app/state/formulas/MathUtils';
import { type Macronutrients } from '@/app/state/formulas/nutritionFormulas';
import { type WheelItem } from '@/app/ui/pickers';

export type MacroKey = keyof Macronutrients;

/** In display order. */
export const MACRO_KEYS = ['carbs', 'protein', 'fat'] as const satisfies readonly MacroKey[];

export const MIN_PROTEIN_GRAMS = 30;
export const MIN_FAT_GRAMS = 20;
export const MIN_GRAMS: Macronutrients = {
  carbs: 0,
  protein: MIN_PROTEIN_GRAMS,
  fat: MIN_FAT_GRAMS,
};

export const KCAL_PER_GRAM: Macronutrients = { carbs: 4, protein: 4, fat: 9 };

export const generateItems = (from: number, to: number): WheelItem<number>[] =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => ({
    title: String(from + index),
    value: from + index,
  }));

export const gramsToPercent = (grams: number, key: MacroKey, kcal: number): number =>
  round(((grams * KCAL_PER_GRAM[key]) / kcal) * 100, 0);

export const percentToGrams = (percent: number, key: MacroKey, kcal: number): number =>
  Math.max(MIN_GRAMS[key], round(((percent / 100) * kcal) / KCAL_PER_GRAM[key], 0));
