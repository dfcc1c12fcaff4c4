import dayjs from 'dayjs';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { type Call, isWanted } from './isWanted';

export interface Reminder extends Omit<LocalNotificationItem, 'getIsAvailable'> {
  call: Call;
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
  getIsAvailable: () => getIsAvailable() && isWanted(call, dayjs(reminder.getDate())),
});
