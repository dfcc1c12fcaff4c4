import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { isIOS } from '@/platform/os';

type Reminders = readonly LocalNotificationItem[];

/** All reminders in one list. Those of a meal plan replace the general ones up to its end. */
export function mergeReminders(lists: {
  fasting: Reminders;
  mealPlan: Reminders;
  general: Reminders;
  weeklyWeight: Reminders;
}): LocalNotificationItem[] {
  // Its own last reminder tells that it ends.
  const planEnd = lists.mealPlan.at(-1)?.getDate();
  const general = lists.general.filter(reminder => !planEnd || reminder.getDate() > planEnd);

  const all = [...lists.fasting, ...lists.mealPlan, ...general, ...lists.weeklyWeight];
  return isIOS() ? all.map(reminder => ({ ...reminder, badgeCount: 1 })) : all;
}
