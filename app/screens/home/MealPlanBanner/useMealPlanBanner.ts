import { MealPlanGenerator, type ResolvedPlanDay } from '@/app/state/mealPlan/MealPlanGenerator';
import { type MealSlot } from '@/app/state/mealPlan/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';

export interface MealPlanBannerData {
  /** Whether an accepted plan is running and no new one is due. */
  isAccepted: boolean;
  /** First day of the running or offered plan. */
  startDate: string;
  /** Today's meals of the running plan. */
  todaysPlan?: ResolvedPlanDay;
  loggedSlots: MealSlot[];
}

const NOTHING_LOGGED: MealSlot[] = [];

export function useMealPlanBanner(today: string): MealPlanBannerData {
  const planDays = useAppSelector(Selectors.MealPlan.getDays);
  const resolvedDays = useAppSelector(Selectors.MealPlan.getResolvedDays);
  const startDate = useAppSelector(Selectors.MealPlan.getStartDate);
  const isAccepted = useAppSelector(Selectors.MealPlan.getIsAccepted);
  const loggedSlots = useAppSelector(Selectors.MealPlan.getLoggedSlots);
  // A plan ends at a set hour of its last day. The React compiler would cache a plain call until its
  // arguments change; a selector also runs when the store changes.
  const newPlanStartDate = useAppSelector(() =>
    MealPlanGenerator.getGenerationStartDate({ planDays, startDate, isAccepted, today }),
  );

  return {
    isAccepted: isAccepted && !newPlanStartDate,
    startDate: newPlanStartDate ?? startDate ?? today,
    todaysPlan: newPlanStartDate ? undefined : resolvedDays.find(day => day.date === today),
    loggedSlots: loggedSlots[today] ?? NOTHING_LOGGED,
  };
}
