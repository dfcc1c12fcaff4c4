import { type Dayjs } from 'dayjs';
import { type RepeatFrequency } from '@/platform/notifications/notifications.types';

/** A local reminder. Its functions are called each time reminders are scheduled. */
export interface LocalNotificationItem {
  /** Identifies the item when its notification is pressed. */
  id?: string;
  getTitle(): string;
  getDescription(): string;
  /** For repeating reminders, the first occurrence. */
  getDate(): Dayjs | Date;
  getIsAvailable(): boolean;
  repeatType?: RepeatFrequency;
  /** Fires at this exact moment. By default, iOS keeps the local time if the time zone changes. */
  isAbsoluteTime?: boolean;
  analyticsProps?: Record<string, unknown>;
  /** Opened when the notification is pressed. */
  deeplinkUrl?: string;
  badgeCount?: number;
  /** On Android, each sound has its own notification channel. */
  soundName?: string;
  onNotification?(): void;
}
