import { type Macros } from '@/app/state/meals/types';

/** An object of the service's answer, of which nothing is certain. */
export type ResponseObject = Record<string, unknown>;

// Far above any food, and far below what would spoil a day's sums.
const MOST_PER_UNIT = 100;
const MOST_UNITS = 100_000;

const isAnswer = (value: unknown): value is ResponseObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isWithin = (value: unknown, most: number): value is number =>
  typeof value === 'number' && value >= 0 && value <= most;

export function assertObject(value: unknown, name: string): ResponseObject {
  if (!isAnswer(value)) throw new TypeError(`The answer has no ${name}`);
  return value;
}

/** An amount above nothing: of salt there may be less than a gram. */
export function parseAmount({ amountInUnits }: ResponseObject): number {
  if (isWithin(amountInUnits, MOST_UNITS) && amountInUnits > 0) return amountInUnits;
  throw new TypeError('The answer has no amount');
}

/** The serving, or the whole portion where the answer names none. */
export const parseServing = ({ servingAmountInUnits }: ResponseObject, amount: number): number =>
  isWithin(servingAmountInUnits, MOST_UNITS) && servingAmountInUnits > 0
    ? servingAmountInUnits
    : amount;

/** Without energy, protein, fat or carbohydrates an answer is worth nothing; the others may lack. */
export function parseMacrosPerUnit(answer: ResponseObject): Macros {
  const required = (field: string) => {
    const value = answer[field];
    if (isWithin(value, MOST_PER_UNIT)) return value;
    throw new TypeError(`The answer has no ${field}`);
  };
  const optional = (field: string) => {
    const value = answer[field];
    return isWithin(value, MOST_PER_UNIT) ? value : 0;
  };
  return {
    kcal: required('kcalPerUnit'),
    protein: required('proteinPerUnit'),
    carbs: required('carbsPerUnit'),
    fats: required('fatsPerUnit'),
    fiber: optional('fiberPerUnit'),
    sugar: optional('sugarPerUnit'),
    water: optional('waterPerUnit'),
    sodium: optional('sodiumPerUnit'),
  };
}
