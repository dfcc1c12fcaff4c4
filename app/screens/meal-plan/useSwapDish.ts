import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { announce } from '@/platform/alerts/announce';
import { MealPlanGenerator } from '@/app/state/mealPlan/MealPlanGenerator';
import { type MealPlanEntry, type MealSlot } from '@/app/state/mealPlan/types';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';
import { usePlannedMealLabel } from '@/app/ui/mealRow/usePlannedMealLabel';

const findDishId = (entries: MealPlanEntry[], slot: MealSlot) =>
  entries.find(entry => entry.slot === slot)?.dishId;

export function useSwapDish() {
  const dispatch = useAppDispatch();
  const getLabel = usePlannedMealLabel();
  const days = useAppSelector(Selectors.MealPlan.getDays);
  const profile = useAppSelector(Selectors.UserProperties.getState);

  return {
    /** Whether another dish matches the slot. Vegans, for example, have only one breakfast. */
    canSwap(date: string, slot: MealSlot) {
      const day = days.find(planned => planned.date === date);
      return (
        !!day && MealPlanGenerator.canSwap(day, slot, MealPlanGenerator.readPreferences(profile))
      );
    },

    swap(date: string, slot: MealSlot) {
      const state = store.getState();
      const day = Selectors.MealPlan.getDays(state).find(planned => planned.date === date);
      if (!day) return;
      const preferences = MealPlanGenerator.readPreferences(
        Selectors.UserProperties.getState(state),
      );
      const entries = MealPlanGenerator.swapEntry(day, slot, preferences);
      dispatch(Actions.MealPlan.setDayEntries({ date, entries }));
      const fromDishId = findDishId(day.entries, slot);
      const toDishId = findDishId(entries, slot);
      if (!fromDishId || !toDishId || fromDishId === toDishId) return;
      AnalyticsEvents.MealPlan.swapMeal({ date, slot, fromDishId, toDishId });
      const dish = MealPlanGenerator.resolveDay({ ...day, entries }).meals.find(
        meal => meal.slot === slot,
      );
      if (dish) announce(getLabel(dish, false));
    },
  };
}
