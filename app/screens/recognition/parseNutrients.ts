import { type Macros } from '@/app/state/meals/types';

/** Object of a response that isn't validated yet. */
export type ResponseObject = Record<string, unknown>;

// A unit is a gram or millilitre. Both limits are far above any food, but keep totals plausible.
const MAX_PER_UNIT = 100;
const MAX_UNITS = 100_000;

const isObject = (value: unknown): value is ResponseObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isWithin = (value: unknown, max: number): value is number =>
  typeof value === 'number' && value >= 0 && value <= max;

export function assertObject(value: unknown, name: string): ResponseObject {
  if (!isObject(value)) throw new TypeError(`The answer has no ${name}`);
  return value;
}

/** Can be below 1: a pinch of salt weighs less than a gram. */
export function parseAmount({ amountInUnits }: ResponseObject): number {
  if (isWithin(amountInUnits, MAX_UNITS) && amountInUnits > 0) return amountInUnits;
  throw new TypeError('The answer has no amount');
}

/** Falls back to the whole amount. */
export const parseServing = ({ servingAmountInUnits }: ResponseObject, amount: number): number =>
  isWithin(servingAmountInUnits, MAX_UNITS) && servingAmountInUnits > 0
    ? servingAmountInUnits
    : amount;

/** Calories, protein, fat and carbohydrates are required. The other nutrients default to 0. */
export function parseMacrosPerUnit(response: ResponseObject): Macros {
  // Users may have entered pieces as the amount, such as 1 for a cookie.
  const maxPerUnit = MAX_PER_UNIT * Math.max(1, 100 / parseAmount(response));
  const getRequired = (field: string) => {
    const value = response[field];
    if (isWithin(value, maxPerUnit)) return value;
    throw new TypeError(`The answer has no ${field}`);
  };
  const getOptional = (field: string) => {
    const value = response[field];
    return isWithin(value, maxPerUnit) ? value : 0;
  };
  return {
    kcal: getRequired('kcalPerUnit'),
    protein: getRequired('proteinPerUnit'),
    carbs: getRequired('carbsPerUnit'),
    fats: getRequired('fatsPerUnit'),
    fiber: getOptional('fiberPerUnit'),
    sugar: getOptional('sugarPerUnit'),
    water: getOptional('waterPerUnit'),
    sodium: getOptional('sodiumPerUnit'),
  };
}
