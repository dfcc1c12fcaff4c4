import { createSelector } from '@reduxjs/toolkit';
import { hasLazyMeals } from '@/app/state/persistence/lazyMeals';
import { type MealsDiaryState } from './mealsDiary';
import { sanitizeDay } from './sanitizeDay';
import { findStreaks } from './findStreaks';
import { type MealRecord, type MealsDiaryDay } from './types';

export type WithMealsDiary = { mealsDiary: MealsDiaryState };

/** Kilocalories above its goal up to which a day counts as successful. */
export const MARGIN_ABOVE_GOAL = 260;

const selectIds = (state: WithMealsDiary) => state.mealsDiary.ids;

const selectDiary = createSelector(
  [selectIds, (state: WithMealsDiary) => state.mealsDiary.entities],
  (ids, stored) => {
    const days: MealsDiaryDay[] = [];
    let hasInvalidDays = false;
    for (const id of ids) {
      const day = stored[id];
      if (!day) continue;
      const sanitized = sanitizeDay(day);
      hasInvalidDays ||= sanitized !== day;
      days.push(sanitized);
    }
    // Few days need sanitizing, so the stored entities can usually be reused.
    const entities: Record<string, MealsDiaryDay> = hasInvalidDays
      ? Object.fromEntries(days.map(day => [day.date, day]))
      : stored;
    return { days, entities };
  },
);

const selectAll = (state: WithMealsDiary) => selectDiary(state).days;

const selectEntities = (state: WithMealsDiary) => selectDiary(state).entities;

function selectById(state: WithMealsDiary, date: string): MealsDiaryDay | undefined {
  const day = state.mealsDiary.entities[date];
  return day && sanitizeDay(day);
}

const hasMeal = (day: MealsDiaryDay | undefined, mealId: string) =>
  !!day?.meals.some(meal => meal.id === mealId);

/** Another tab may have moved the meal to a different day. */
const getDayOfMeal = (state: WithMealsDiary, mealId: string, date: string): string | undefined =>
  hasMeal(selectById(state, date), mealId)
    ? date
    : selectAll(state).findLast(day => hasMeal(day, mealId))?.date;

/** Creates a selector of the latest meals, newest first. */
const selectLastMeals = (limit = 10) =>
  createSelector([selectAll], days => {
    const meals: MealRecord[] = [];
    for (let index = days.length - 1; index >= 0 && meals.length < limit; index--) {
      meals.push(...[...(days[index]?.meals ?? [])].reverse());
    }
    return meals.slice(0, limit);
  });

const hasSameItems = (a: unknown, b: unknown) =>
  Array.isArray(a) &&
  Array.isArray(b) &&
  a.length === b.length &&
  a.every((item, index) => item === b[index]);

/** Lazy days always have meals, and accessing those would parse the day. */
const hasMeals = (day: MealsDiaryDay) => hasLazyMeals(day) || day.meals.length > 0;

/** Returns the same array until a day gets its first meal or loses its last one. */
const selectDatesWithMeals = createSelector(
  [selectAll],
  days => days.filter(hasMeals).map(day => day.date),
  { memoizeOptions: { resultEqualityCheck: hasSameItems } },
);

/** Memoized with the date, so that a broken streak ends at midnight, not with the next meal. */
const selectStreaks = createSelector(
  [selectDatesWithMeals, (_: WithMealsDiary, today: string) => today],
  findStreaks,
);

const reachesGoal = ({ macrosTotal, kcalNorm }: MealsDiaryDay) =>
  kcalNorm !== undefined && macrosTotal.kcal >= kcalNorm;

const isWithinMargin = ({ macrosTotal, kcalNorm = 0 }: MealsDiaryDay) =>
  macrosTotal.kcal < kcalNorm + MARGIN_ABOVE_GOAL;

export const mealsDiarySelectors = {
  selectIds,
  selectAll,
  selectEntities,
  /** Includes days without meals. */
  selectTotal: (state: WithMealsDiary) => state.mealsDiary.ids.length,
  selectById,
  getDayOfMeal,
  getMealById: (state: WithMealsDiary, mealId: string, date: string) =>
    selectById(state, getDayOfMeal(state, mealId, date) ?? date)?.meals.find(
      meal => meal.id === mealId,
    ),
  selectLastMeals,
  selectStreaks,
  getCompletedDaysCount: createSelector([selectAll], days => days.filter(reachesGoal).length),
  getSuccessfullyCompletedDaysCount: createSelector(
    [selectAll],
    days => days.filter(day => reachesGoal(day) && isWithinMargin(day)).length,
  ),
};
