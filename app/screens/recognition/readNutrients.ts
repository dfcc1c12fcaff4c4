import { type Macros } from '@/app/state/meals/types';

/** An object of the service's answer, of which nothing is certain. */
export type Answer = Record<string, unknown>;

// Far above any food, and far below what would spoil a day's sums.
const MOST_PER_UNIT = 100;
const MOST_UNITS = 100_000;

const isAnswer = (value: unknown): value is Answer =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isWithin = (value: unknown, most: number): value is number =>
  typeof value === 'number' && value >= 0 && value <= most;

export function asAnswer(value: unknown, name: string): Answer {
  if (!isAnswer(value)) throw new TypeError(`The answer has no ${name}`);
  return value;
}

/** An amount above nothing: of salt there may be less than a gram. */
export function readAmount({ amountInUnits }: Answer): number {
  if (isWithin(amountInUnits, MOST_UNITS) && amountInUnits > 0) return amountInUnits;
  throw new TypeError('The answer has no amount');
}

/** The serving, or the whole portion where the answer names none. */
export const readServing = ({ servingAmountInUnits }: Answer, amount: number): number =>
  isWithin(servingAmountInUnits, MOST_UNITS) && servingAmountInUnits > 0
    ? servingAmountInUnits
    : amount;

/** Without energy, protein, fat or carbohydrates an answer is worth nothing; the others may lack. */
export function readMacrosPerUnit(answer: Answer): Macros {
  const need = (field: string) => {
    const value = answer[field];
    if (isWithin(value, MOST_PER_UNIT)) return value;
    throw new TypeError(`The answer has no ${field}`);
  };
  const may = (field: string) => {
    const value = answer[field];
    return isWithin(value, MOST_PER_UNIT) ? value : 0;
  };
  return {
    kcal: need('kcalPerUnit'),
    protein: need('proteinPerUnit'),
    carbs: need('carbsPerUnit'),
    fats: need('fatsPerUnit'),
    fiber: may('fiberPerUnit'),
    sugar: may('sugarPerUnit'),
    water: may('waterPerUnit'),
    sodium: may('sodiumPerUnit'),
  };
}
