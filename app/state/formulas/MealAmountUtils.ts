import { MealUnits } from '@/app/state/meals/types';
import { convertUnits } from './convertUnits';

export const MIN_PORTIONS = 0;
export const MAX_PORTIONS = 9999;

/** Amounts must be less than this, whereas portions can equal their maximum. */
const AMOUNT_LIMIT = 9999;

const IMPERIAL_UNITS = { [MealUnits.g]: 'oz', [MealUnits.ml]: 'fl-oz' } as const;

/** Units of older versions that no longer exist count as millilitres. */
const toExistingUnits = (units: MealUnits) => (units === MealUnits.g ? units : MealUnits.ml);

export function toDisplayAmount(amount: number, units: MealUnits, isMetric: boolean): number {
  const stored = toExistingUnits(units);
  return isMetric ? amount : convertUnits(amount, stored, IMPERIAL_UNITS[stored]);
}

export function fromDisplayAmount(value: number, units: MealUnits, isMetric: boolean): number {
  const stored = toExistingUnits(units);
  return isMetric ? value : convertUnits(value, IMPERIAL_UNITS[stored], stored);
}

export const toMealUnits = (unit: string | undefined): MealUnits | undefined =>
  Object.values(MealUnits).find(known => known === unit);

export const toPortions = (amount: number, amountPerServing: number): number =>
  amountPerServing > 0 ? amount / amountPerServing : 0;

export const fromPortions = (portions: number, amountPerServing: number): number =>
  portions * amountPerServing;

export function isValidPortionsValue(text: string): boolean {
  const portions = Number(text);
  return portions > MIN_PORTIONS && portions <= MAX_PORTIONS;
}

/** Accepts a decimal comma. */
export function isValidAmountValue(text: string, isServings: boolean): boolean {
  const normalized = text.replace(',', '.');
  const amount = Number(normalized);
  return amount > 0 && amount < AMOUNT_LIMIT && (!isServings || isValidPortionsValue(normalized));
}
