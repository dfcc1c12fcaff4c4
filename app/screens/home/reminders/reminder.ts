import dayjs from 'dayjs';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { type ReminderPurpose, isReminderRelevant } from './isReminderRelevant';

export interface Reminder extends Omit<LocalNotificationItem, 'getIsAvailable'> {
  call: ReminderPurpose;
  /** Conditions of this reminder only, evaluated when it is scheduled. */
  getIsAvailable?(): boolean;
}

/** Adds the rules that all reminders follow. */
export const followRules = ({
  call,
  getIsAvailable = () => true,
  ...reminder
}: Reminder): LocalNotificationItem => ({
  ...reminder,
  getIsAvailable: () => getIsAvailable() && isReminderRelevant(call, dayjs(reminder.getDate())),
});
