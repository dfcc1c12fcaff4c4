import { type Macros } from '@/app/state/meals/types';
import { round } from './MathUtils';

/** Invalid numbers in damaged input and old files count as 0. */
export const toFiniteNumber = (value: number | null | undefined): number =>
  Number.isFinite(value) ? (value as number) : 0;

export const mapMacros = (valueOf: (nutrient: keyof Macros) => number): Macros => ({
  kcal: toFiniteNumber(valueOf('kcal')),
  protein: toFiniteNumber(valueOf('protein')),
  carbs: toFiniteNumber(valueOf('carbs')),
  fats: toFiniteNumber(valueOf('fats')),
  fiber: toFiniteNumber(valueOf('fiber')),
  sugar: toFiniteNumber(valueOf('sugar')),
  water: toFiniteNumber(valueOf('water')),
  sodium: toFiniteNumber(valueOf('sodium')),
});

export const sanitizeMacros = (macros: Partial<Macros> | null | undefined): Macros =>
  mapMacros(nutrient => toFiniteNumber(macros?.[nutrient]));

export const sumMacros = (list: (Partial<Macros> | null | undefined)[]): Macros =>
  mapMacros(nutrient => list.reduce((sum, macros) => sum + toFiniteNumber(macros?.[nutrient]), 0));

/** Totals are stored with whole kilocalories, and with four decimals of sodium. */
export const roundTotals = (macros: Macros, decimalPlaces: number): Macros =>
  mapMacros(nutrient => {
    if (nutrient === 'kcal') return Math.round(macros.kcal);
    return round(macros[nutrient], nutrient === 'sodium' ? 4 : decimalPlaces);
  });
