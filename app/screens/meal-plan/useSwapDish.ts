import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { MealPlanGenerator } from '@/app/state/mealPlan/MealPlanGenerator';
import { type MealPlanEntry, type MealSlot } from '@/app/state/mealPlan/records';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch } from '@/app/state/store';

const findDishId = (entries: MealPlanEntry[], slot: MealSlot) =>
  entries.find(entry => entry.slot === slot)?.dishId;

/** Puts another dish in one place of the plan, if there is one that fits. */
export function useSwapDish() {
  const dispatch = useAppDispatch();

  return function swap(date: string, slot: MealSlot) {
    const state = store.getState();
    const day = Selectors.MealPlan.getDays(state).find(planned => planned.date === date);
    if (!day) return;
    const preferences = MealPlanGenerator.readPreferences(Selectors.UserProperties.getState(state));
    const entries = MealPlanGenerator.swapEntry(day, slot, preferences);
    dispatch(Actions.MealPlan.setDayEntries({ date, entries }));
    const fromDishId = findDishId(day.entries, slot);
    const toDishId = findDishId(entries, slot);
    if (fromDishId && toDishId && fromDishId !== toDishId) {
      AnalyticsEvents.MealPlan.swapMeal({ date, slot, fromDishId, toDishId });
    }
  };
}
