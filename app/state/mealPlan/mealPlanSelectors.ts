import { createSelector } from '@reduxjs/toolkit';
import { type WithMealsDiary } from '@/app/state/meals/mealsDiarySelectors';
import { readableDay } from '@/app/state/meals/readableDay';
import { dishImagePath } from './dishImages';
import { type MealPlanState } from './mealPlan';
import { MealPlanGenerator } from './MealPlanGenerator';
import { type MealSlot } from './records';

export type WithMealPlan = { mealPlan: MealPlanState };

const getDays = (state: WithMealPlan) => state.mealPlan.days;

export const mealPlanSelectors = {
  getStartDate: (state: WithMealPlan) => state.mealPlan.startDate,
  getDays,
  getRegenerationsLeft: (state: WithMealPlan) => state.mealPlan.regenerationsLeft,
  getIsAccepted: (state: WithMealPlan) => state.mealPlan.isAccepted,
  /** By day, the slots whose dish was logged from the plan and still stands in the diary. */
  getLoggedSlots: createSelector(
    [
      getDays,
      (state: WithMealPlan) => state.mealPlan.loggedSlots,
      (state: WithMealsDiary) => state.mealsDiary.entities,
    ],
    (days, logged, diary): Record<string, MealSlot[]> =>
      Object.fromEntries(
        days
          .filter(({ date }) => logged[date]?.length)
          .map(({ date, entries }) => {
            const day = diary[date];
            const eaten = day ? readableDay(day).meals : [];
            const isEaten = (slot: MealSlot) => {
              const dishId = entries.find(entry => entry.slot === slot)?.dishId;
              return !!dishId && eaten.some(meal => meal.imgPath === dishImagePath(dishId));
            };
            return [date, (logged[date] ?? []).filter(isEaten)];
          }),
      ),
  ),
  getResolvedDays: createSelector([getDays], days => days.map(MealPlanGenerator.resolveDay)),
};
