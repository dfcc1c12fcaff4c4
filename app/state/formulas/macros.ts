import { type Macros } from '@/app/state/meals/types';
import { round } from './MathUtils';

/** Damaged input and old files leave gaps and impossible values, which count as nothing. */
export const readableNumber = (value: number | null | undefined): number =>
  Number.isFinite(value) ? (value as number) : 0;

/** Works out each of the eight nutrients. */
export const mapMacros = (valueOf: (nutrient: keyof Macros) => number): Macros => ({
  kcal: readableNumber(valueOf('kcal')),
  protein: readableNumber(valueOf('protein')),
  carbs: readableNumber(valueOf('carbs')),
  fats: readableNumber(valueOf('fats')),
  fiber: readableNumber(valueOf('fiber')),
  sugar: readableNumber(valueOf('sugar')),
  water: readableNumber(valueOf('water')),
  sodium: readableNumber(valueOf('sodium')),
});

export const readableMacros = (macros: Partial<Macros> | null | undefined): Macros =>
  mapMacros(nutrient => readableNumber(macros?.[nutrient]));

export const sumMacros = (list: (Partial<Macros> | null | undefined)[]): Macros =>
  mapMacros(nutrient => list.reduce((sum, macros) => sum + readableNumber(macros?.[nutrient]), 0));

/** Rounds kilocalories to whole numbers and sodium to four decimals, as all totals are stored. */
export const roundTotals = (macros: Macros, decimalPlaces: number): Macros =>
  mapMacros(nutrient => {
    if (nutrient === 'kcal') return Math.round(macros.kcal);
    return round(macros[nutrient], nutrient === 'sodium' ? 4 : decimalPlaces);
  });
