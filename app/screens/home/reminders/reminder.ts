import dayjs from 'dayjs';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { type ReminderPurpose, isReminderRelevant } from './isReminderRelevant';

export interface Reminder extends Omit<LocalNotificationItem, 'getIsAvailable'> {
  purpose: ReminderPurpose;
  /** Additional condition, evaluated when the reminder is scheduled. */
  getIsAvailable?(): boolean;
}

/** Adds the relevance check that applies to all reminders. */
export const withRelevanceCheck = ({
  purpose,
  getIsAvailable = () => true,
  ...reminder
}: Reminder): LocalNotificationItem => ({
  ...reminder,
  getIsAvailable: () => getIsAvailable() && isReminderRelevant(purpose, dayjs(reminder.getDate())),
});
