/*
 * Reads the plan from the state and combines it with the diary where needed. The plan remembers
 * what was logged but isn't told when a meal is deleted or moved, so the logged slots are checked
 * against the diary's current meals. This and resolving the days are memoized and run again when
 * their inputs change.
 */
import { createSelector } from '@reduxjs/toolkit';
import { type WithMealsDiary } from '@/app/state/meals/mealsDiarySelectors';
import { sanitizeDay } from '@/app/state/meals/sanitizeDay';
import { getDishImagePath } from './dishImages';
import { findDayBefore, type MealPlanState } from './mealPlan';
import { MealPlanGenerator } from './MealPlanGenerator';
import { type MealSlot } from './types';

export type WithMealPlan = { mealPlan: MealPlanState };

const getDays = (state: WithMealPlan) => state.mealPlan.days;

export const mealPlanSelectors = {
  getStartDate: (state: WithMealPlan) => state.mealPlan.startDate,
  getDays,
  getDayBefore: ({ mealPlan }: WithMealPlan, startDate: string) =>
    findDayBefore(mealPlan, startDate),
  getRegenerationsLeft: (state: WithMealPlan) => state.mealPlan.regenerationsLeft,
  getIsAccepted: (state: WithMealPlan) => state.mealPlan.isAccepted,
  /** Slots that were logged from the plan and are still in the diary, by day. */
  getLoggedSlots: createSelector(
    [
      getDays,
      (state: WithMealPlan) => state.mealPlan.loggedSlots,
      (state: WithMealPlan) => state.mealPlan.loggedMeals,
      (state: WithMealsDiary) => state.mealsDiary.entities,
    ],
    (days, loggedSlots, loggedMeals, diary): Record<string, MealSlot[]> =>
      Object.fromEntries(
        days
          .filter(({ date }) => loggedSlots[date]?.length)
          .map(({ date, entries }) => {
            const day = diary[date];
            const diaryMeals = day ? sanitizeDay(day).meals : [];
            const isInDiary = (slot: MealSlot) => {
              // A slot can have several IDs, and one that is still in that day's diary is enough.
              const mealIds = loggedMeals[date]?.[slot];
              if (mealIds) return diaryMeals.some(meal => mealIds.includes(meal.id));
              // Older app versions didn't store IDs, but each dish has its own image.
              const dishId = entries.find(entry => entry.slot === slot)?.dishId;
              // Two slots with the same dish can't be told apart this way.
              return !!dishId && diaryMeals.some(meal => meal.imgPath === getDishImagePath(dishId));
            };
            // The list can be empty if all logged meals are gone, while days without logged slots
            // have no key at all.
            return [date, (loggedSlots[date] ?? []).filter(isInDiary)];
          }),
      ),
  ),
  getResolvedDays: createSelector([getDays], days => days.map(MealPlanGenerator.resolveDay)),
};
