import { useMemo } from 'react';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { isIOS } from '@/platform/os';
import { followRules, type Reminder } from './reminder';
import { useFastingNotifications } from './useFastingNotifications';
import { useFirstDaysNotifications } from './useFirstDaysNotifications';
import { useMealPlanNotifications } from './useMealPlanNotifications';
import { useRegularNotifications } from './useRegularNotifications';
import { useWeeklyWeightNotifications } from './useWeeklyWeightNotifications';

/** All reminders as they follow from the store. A meal plan's replace the general ones up to its end. */
export function useReminders(lastForegroundAt: number): LocalNotificationItem[] {
  const fasting = useFastingNotifications();
  const mealPlan = useMealPlanNotifications(lastForegroundAt);
  const firstDays = useFirstDaysNotifications();
  const tips = useRegularNotifications(firstDays);
  const weeklyWeight = useWeeklyWeightNotifications();

  // Each new list is handed over to the phone.
  return useMemo(() => {
    // Its own last reminder tells that it ends.
    const planEnd = mealPlan.at(-1)?.getDate();
    const isAfterPlan = (reminder: Reminder) => !planEnd || reminder.getDate() > planEnd;
    const general = [...firstDays, ...tips].filter(isAfterPlan);
    const all = [...fasting, ...mealPlan, ...general, ...weeklyWeight].map(followRules);
    return isIOS() ? all.map(reminder => ({ ...reminder, badgeCount: 1 })) : all;
  }, [fasting, mealPlan, firstDays, tips, weeklyWeight]);
}
