/*
 * Checks diary days as they are read and repairs the damaged ones. A day that passes every check
 * comes back as the same object, while any other is rebuilt as a copy, which a WeakMap then keeps
 * for that input. Within a rebuilt day, valid meals still keep their identity. The stored day
 * itself is never modified.
 */
import { sanitizeMacros, toFiniteNumber, sumMacros } from '@/app/state/formulas/macros';
import { toMealUnits } from '@/app/state/formulas/MealAmountUtils';
import { hasLazyMeals } from '@/app/state/persistence/lazyMeals';
import {
  MealDisplayMode,
  MealUnits,
  type EditableMeal,
  type Macros,
  type MealRecord,
  type MealsDiaryDay,
} from './types';

// Old and damaged days stay in the store as they are, and are sanitized when they are read.

const NUTRIENTS = Object.keys(sanitizeMacros(undefined)) as (keyof Macros)[];

/**
 * One missing, NaN or infinite nutrient is enough to fail, so `{ kcal: 100 }` alone is incomplete.
 */
const isComplete = (macros: Macros | undefined) =>
  Boolean(macros) && NUTRIENTS.every(nutrient => Number.isFinite(macros?.[nutrient]));

export const sanitizeAmounts = (meal: EditableMeal) => ({
  amount: toFiniteNumber(meal.amount),
  amountPerServing: toFiniteNumber(meal.amountPerServing),
  units: toMealUnits(meal.units) ?? MealUnits.g,
  displayMode:
    meal.displayMode === MealDisplayMode.serving ? meal.displayMode : MealDisplayMode.amount,
  macrosPerUnit: sanitizeMacros(meal.macrosPerUnit),
});

/**
 * The `in` checks look up enum keys, which equal the values in both enums.
 */
const isValidMeal = (meal: MealRecord) =>
  isComplete(meal.macrosTotal) &&
  isComplete(meal.macrosPerUnit) &&
  Number.isFinite(meal.amount) &&
  Number.isFinite(meal.amountPerServing) &&
  meal.units in MealUnits &&
  meal.displayMode in MealDisplayMode;

const sanitizeMeal = (meal: MealRecord): MealRecord =>
  isValidMeal(meal)
    ? meal
    : { ...meal, ...sanitizeAmounts(meal), macrosTotal: sanitizeMacros(meal.macrosTotal) };

function repairDay(day: MealsDiaryDay): MealsDiaryDay {
  const meals = (day.meals ?? []).filter(Boolean);
  // A missing goal is valid, but null or NaN isn't and becomes undefined in the repaired day.
  const hasValidGoal = day.kcalNorm === undefined || Number.isFinite(day.kcalNorm);
  // The lengths differ if an empty entry was filtered out, and also if there is no list at all,
  // since 0 isn't undefined.
  const isValid =
    hasValidGoal &&
    meals.length === day.meals?.length &&
    isComplete(day.macrosTotal) &&
    meals.every(isValidMeal);
  if (isValid) return day;
  const sanitized = meals.map(sanitizeMeal);
  // The meals are only summed if the day has no total. An incomplete total is kept and sanitized
  // instead.
  const macrosTotal = day.macrosTotal ?? sumMacros(sanitized.map(meal => meal.macrosTotal));
  return {
    ...day,
    meals: sanitized,
    macrosTotal: sanitizeMacros(macrosTotal),
    kcalNorm: hasValidGoal ? day.kcalNorm : undefined,
  };
}

/**
 * Keyed by object identity, so a day that is replaced by a new object is checked again, and
 * entries of dropped days can be garbage collected.
 */
const sanitizedDays = new WeakMap<MealsDiaryDay, MealsDiaryDay>();

/** Returns valid days unchanged. Memoized, so the same day always has the same result. */
export function sanitizeDay(day: MealsDiaryDay): MealsDiaryDay {
  // Only valid days are lazy, and accessing their meals would parse them.
  if (hasLazyMeals(day)) return day;
  const cached = sanitizedDays.get(day);
  if (cached) return cached;
  const sanitized = repairDay(day);
  sanitizedDays.set(day, sanitized);
  return sanitized;
}
