import { useEffect, useEffectEvent } from 'react';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { PLAN_DAYS_COUNT } from '@/app/state/mealPlan/MealPlanConstants';
import { MealPlanGenerator } from '@/app/state/mealPlan/MealPlanGenerator';
import { getDishIds } from '@/app/state/mealPlan/types';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { useSwapDish } from './useSwapDish';

const getDayBefore = (startDate: string) =>
  Selectors.MealPlan.getDayBefore(store.getState(), startDate);

/** The meal plan and its actions. Generates a new plan on mount if one is due. */
export function usePlan() {
  const dispatch = useAppDispatch();
  const preferences = MealPlanGenerator.readPreferences(
    useAppSelector(Selectors.UserProperties.getState),
  );
  const resolvedDays = useAppSelector(Selectors.MealPlan.getResolvedDays);
  const planDays = useAppSelector(Selectors.MealPlan.getDays);
  const storedStartDate = useAppSelector(Selectors.MealPlan.getStartDate);
  const isAccepted = useAppSelector(Selectors.MealPlan.getIsAccepted);
  const regenerationsLeft = useAppSelector(Selectors.MealPlan.getRegenerationsLeft);
  const today = useTodayDate();
  const swapActions = useSwapDish();
  const startDate = storedStartDate ?? today;

  const generateIfDue = useEffectEvent(() => {
    const dueDate = MealPlanGenerator.getGenerationStartDate({
      planDays,
      startDate: storedStartDate,
      isAccepted,
      today,
    });
    if (!dueDate) return;
    const days = MealPlanGenerator.generate({
      startDate: dueDate,
      previousDays: [getDayBefore(dueDate)],
      ...preferences,
    });
    dispatch(Actions.MealPlan.setPlan({ startDate: dueDate, days }));
  });
  useEffect(() => generateIfDue(), []);

  return {
    days: resolvedDays.slice(0, PLAN_DAYS_COUNT),
    startDate,
    isAccepted,
    regenerationsLeft,

    /** Replaces the whole plan, if there are regenerations left. */
    regenerate() {
      if (regenerationsLeft <= 0) return;
      const days = MealPlanGenerator.generate({
        startDate,
        // The first day should also differ from that of the replaced plan.
        previousDays: [getDayBefore(startDate), planDays[0]],
        ...preferences,
      });
      dispatch(Actions.MealPlan.regenerate({ days }));
      AnalyticsEvents.MealPlan.regenerate({
        dishIds: getDishIds(days),
        attemptsLeft: regenerationsLeft - 1,
      });
    },

    ...swapActions,

    accept() {
      dispatch(Actions.MealPlan.accept());
      AnalyticsEvents.MealPlan.accept({ startDate, dishIds: getDishIds(planDays) });
    },
  };
}
