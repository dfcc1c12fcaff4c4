import { type MealRecord } from '@/app/state/meals/types';

/** Follows from the amount and the totals, but for its rounding. */
const DERIVED = 'macrosPerUnit';

const toText = (meal: MealRecord) =>
  JSON.stringify(meal, (key, value: unknown) => (key === DERIVED ? undefined : value));

/** Whether a meal reads as it did, also after a change was taken back. */
export const isSameMeal = (a: MealRecord, b: MealRecord): boolean =>
  a === b || toText(a) === toText(b);
