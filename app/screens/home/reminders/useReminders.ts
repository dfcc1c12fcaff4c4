import { useMemo } from 'react';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { isIOS } from '@/platform/os';
import { withRelevanceCheck, type Reminder } from './reminder';
import { useFastingNotifications } from './useFastingNotifications';
import { useFirstDaysNotifications } from './useFirstDaysNotifications';
import { useMealPlanNotifications } from './useMealPlanNotifications';
import { useRegularNotifications } from './useRegularNotifications';
import { useWeeklyWeightNotifications } from './useWeeklyWeightNotifications';

/**
 * All reminders for the current state. Until a meal plan ends, its reminders replace the tips and
 * those of the first days.
 */
export function useReminders(lastForegroundAt: number): LocalNotificationItem[] {
  const fasting = useFastingNotifications();
  const mealPlan = useMealPlanNotifications(lastForegroundAt);
  const firstDays = useFirstDaysNotifications();
  const tips = useRegularNotifications(firstDays);
  const weeklyWeight = useWeeklyWeightNotifications();

  // Memoized, since each new list is scheduled again.
  return useMemo(() => {
    // The last reminder of a meal plan announces its end.
    const planEnd = mealPlan.at(-1)?.getDate();
    const isAfterPlan = (reminder: Reminder) => !planEnd || reminder.getDate() > planEnd;
    const later = [...firstDays, ...tips].filter(isAfterPlan);
    const all = [...fasting, ...mealPlan, ...later, ...weeklyWeight].map(withRelevanceCheck);
    return isIOS() ? all.map(reminder => ({ ...reminder, badgeCount: 1 })) : all;
  }, [fasting, mealPlan, firstDays, tips, weeklyWeight]);
}
