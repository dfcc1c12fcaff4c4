import { useMemo } from 'react';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { mergeReminders } from './mergeReminders';
import { useFastingNotifications } from './useFastingNotifications';
import { useFirstDaysNotifications } from './useFirstDaysNotifications';
import { useMealPlanNotifications } from './useMealPlanNotifications';
import { useRegularNotifications } from './useRegularNotifications';
import { useWeeklyWeightNotifications } from './useWeeklyWeightNotifications';

/** All reminders as they follow from the store. */
export function useReminders(lastForegroundAt: number): LocalNotificationItem[] {
  const fasting = useFastingNotifications();
  const mealPlan = useMealPlanNotifications(lastForegroundAt);
  const firstDays = useFirstDaysNotifications();
  const tips = useRegularNotifications(firstDays);
  const weeklyWeight = useWeeklyWeightNotifications();

  // Each new list is handed over to the phone.
  return useMemo(
    () => mergeReminders({ fasting, mealPlan, general: [...firstDays, ...tips], weeklyWeight }),
    [fasting, mealPlan, firstDays, tips, weeklyWeight],
  );
}
