import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { isIOS } from '@/platform/os';

type Reminders = readonly LocalNotificationItem[];

/** All reminders in one list. Those of a meal plan replace the general ones until it is over. */
export function mergeReminders(lists: {
  fasting: Reminders;
  mealPlan: Reminders;
  general: Reminders;
  weeklyWeight: Reminders;
}): LocalNotificationItem[] {
  // Asked at each scheduling: a plan can end after the list was made.
  const isPlanRunning = () => lists.mealPlan.some(reminder => reminder.getIsAvailable());
  const general = lists.general.map(reminder => ({
    ...reminder,
    getIsAvailable: () => reminder.getIsAvailable() && !isPlanRunning(),
  }));

  const all = [...lists.fasting, ...lists.mealPlan, ...general, ...lists.weeklyWeight];
  return isIOS() ? all.map(reminder => ({ ...reminder, badgeCount: 1 })) : all;
}
