import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MAX_REGENERATIONS } from './MealPlanConstants';
import { type MealPlanDay, type MealPlanEntry, type MealSlot } from './types';

export type MealPlanState = {
  startDate?: string;
  days: MealPlanDay[];
  /** The last planned day before this plan, whose dishes are avoided on the first day. */
  dayBefore?: MealPlanDay;
  regenerationsLeft: number;
  /** Whether the user has started the plan. */
  isAccepted: boolean;
  /** Slots that were logged from the plan, by day. */
  loggedSlots: Record<string, MealSlot[]>;
  /** IDs of the logged meals. Older app versions didn't store them. */
  loggedMeals: Record<string, Partial<Record<MealSlot, string[]>>>;
};

const initialState: MealPlanState = {
  days: [],
  regenerationsLeft: MAX_REGENERATIONS,
  isAccepted: false,
  loggedSlots: {},
  loggedMeals: {},
};

/** Returns the last planned day before a plan that starts on `startDate`. */
export const findDayBefore = (plan: MealPlanState, startDate: string): MealPlanDay | undefined =>
  startDate === plan.startDate
    ? plan.dayBefore
    : plan.days.filter(({ date }) => date < startDate).at(-1);

export const mealPlan = createSlice({
  name: 'mealPlan',
  initialState,
  reducers: {
    /** Resets the number of regenerations, unless one is given. */
    setPlan(
      state,
      {
        payload,
      }: PayloadAction<{ startDate: string; days: MealPlanDay[]; regenerationsLeft?: number }>,
    ) {
      return { ...initialState, ...payload, dayBefore: findDayBefore(state, payload.startDate) };
    },
    regenerate(state, { payload }: PayloadAction<{ days: MealPlanDay[] }>) {
      if (state.regenerationsLeft <= 0) return;
      state.days = payload.days;
      state.regenerationsLeft -= 1;
      state.loggedSlots = {};
      state.loggedMeals = {};
    },
    setDayEntries(
      state,
      { payload: { date, entries } }: PayloadAction<{ date: string; entries: MealPlanEntry[] }>,
    ) {
      const day = state.days.find(planned => planned.date === date);
      if (!day) return;
      const hasNewDish = (slot: MealSlot) => {
        const before = day.entries.find(entry => entry.slot === slot);
        const after = entries.find(entry => entry.slot === slot);
        return before && after && before.dishId !== after.dishId;
      };
      const logged = state.loggedSlots[date] ?? [];
      state.loggedSlots[date] = logged.filter(slot => !hasNewDish(slot));
      logged.filter(hasNewDish).forEach(slot => delete state.loggedMeals[date]?.[slot]);
      day.entries = entries;
    },
    logMeal(
      state,
      {
        payload: { date, slot, mealId },
      }: PayloadAction<{ date: string; slot: MealSlot; mealId: string }>,
    ) {
      const logged = (state.loggedSlots[date] ??= []);
      if (!logged.includes(slot)) logged.push(slot);
      const meals = (state.loggedMeals[date] ??= {});
      (meals[slot] ??= []).push(mealId);
    },
    accept(state) {
      state.isAccepted = true;
    },
    reset: () => initialState,
  },
});
