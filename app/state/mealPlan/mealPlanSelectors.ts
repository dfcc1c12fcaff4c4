import { createSelector } from '@reduxjs/toolkit';
import { type MealPlanState } from './mealPlan';
import { MealPlanGenerator } from './MealPlanGenerator';

type State = { mealPlan: MealPlanState };

const getDays = (state: State) => state.mealPlan.days;

export const mealPlanSelectors = {
  getStartDate: (state: State) => state.mealPlan.startDate,
  getDays,
  getRegenerationsLeft: (state: State) => state.mealPlan.regenerationsLeft,
  getIsAccepted: (state: State) => state.mealPlan.isAccepted,
  getLoggedSlots: (state: State) => state.mealPlan.loggedSlots,
  getResolvedDays: createSelector([getDays], days => days.map(MealPlanGenerator.resolveDay)),
};
