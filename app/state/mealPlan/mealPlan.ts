import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { clearAllData } from '@/framework/redux/GlobalActions';
import { MAX_REGENERATIONS } from './MealPlanConstants';
import { type MealPlanDay, type MealPlanEntry, type MealSlot } from './records';

export type MealPlanState = {
  /** First day of the plan. */
  startDate?: string;
  days: MealPlanDay[];
  regenerationsLeft: number;
  /** Whether the person has started the plan. */
  isAccepted: boolean;
  /** By day, the slots that were logged into the diary from the plan, in the order logged. */
  loggedSlots: Record<string, MealSlot[]>;
};

const initialState: MealPlanState = {
  days: [],
  regenerationsLeft: MAX_REGENERATIONS,
  isAccepted: false,
  loggedSlots: {},
};

export const mealPlan = createSlice({
  name: 'mealPlan',
  initialState,
  reducers: {
    setPlan(_, { payload }: PayloadAction<{ startDate: string; days: MealPlanDay[] }>) {
      return { ...initialState, ...payload };
    },
    regenerate(state, { payload }: PayloadAction<{ days: MealPlanDay[] }>) {
      if (state.regenerationsLeft <= 0) return;
      state.days = payload.days;
      state.regenerationsLeft -= 1;
      state.loggedSlots = {};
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
      state.loggedSlots[date] = (state.loggedSlots[date] ?? []).filter(slot => !hasNewDish(slot));
      day.entries = entries;
    },
    logMeal(state, { payload: { date, slot } }: PayloadAction<{ date: string; slot: MealSlot }>) {
      const logged = (state.loggedSlots[date] ??= []);
      if (!logged.includes(slot)) logged.push(slot);
    },
    accept(state) {
      state.isAccepted = true;
    },
    reset: () => initialState,
  },
  extraReducers: builder => builder.addCase(clearAllData, () => initialState),
});
