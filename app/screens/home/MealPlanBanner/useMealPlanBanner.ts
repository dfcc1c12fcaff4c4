import { MealPlanGenerator, type ResolvedPlanDay } from '@/app/state/mealPlan/MealPlanGenerator';
import { type MealSlot } from '@/app/state/mealPlan/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';

export interface MealPlanBannerData {
  /** A plan that the person has started is running, and no new one is due. */
  isAccepted: boolean;
  /** First day of the plan that runs or is offered. */
  startDate: string;
  /** Today's part of the running plan. */
  today?: ResolvedPlanDay;
  loggedSlots: MealSlot[];
}

const NOTHING_LOGGED: MealSlot[] = [];

export function useMealPlanBanner(today: string): MealPlanBannerData {
  const planDays = useAppSelector(Selectors.MealPlan.getDays);
  const resolvedDays = useAppSelector(Selectors.MealPlan.getResolvedDays);
  const startDate = useAppSelector(Selectors.MealPlan.getStartDate);
  const isAccepted = useAppSelector(Selectors.MealPlan.getIsAccepted);
  const loggedSlots = useAppSelector(Selectors.MealPlan.getLoggedSlots);
  // In a selector, since it goes by the clock: React would keep the result of a plain call.
  const dueDate = useAppSelector(() =>
    MealPlanGenerator.getGenerationStartDate({ planDays, startDate, isAccepted, today }),
  );

  return {
    isAccepted: isAccepted && !dueDate,
    startDate: dueDate ?? startDate ?? today,
    today: dueDate ? undefined : resolvedDays.find(day => day.date === today),
    loggedSlots: loggedSlots[today] ?? NOTHING_LOGGED,
  };
}
