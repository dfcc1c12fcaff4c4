import { type Dayjs } from 'dayjs';
import { type RepeatFrequency } from '@/platform/notifications/notifications.types';

/** One reminder as the app describes it; its texts and date are asked for at each scheduling. */
export interface LocalNotificationItem {
  /** Finds the item again when its notification is pressed. */
  id?: string;
  getTitle(): string;
  getDescription(): string;
  /** When it fires; for a repeating one, the first time. */
  getDate(): Dayjs | Date;
  getIsAvailable(): boolean;
  repeatType?: RepeatFrequency;
  /** It fires at that moment wherever the phone is by then; others, when its clock shows that time. */
  isAbsoluteTime?: boolean;
  analyticsProps?: Record<string, unknown>;
  /** Opened when the notification is pressed. */
  deeplinkUrl?: string;
  badgeCount?: number;
  /** On Android each sound has a channel of its own. */
  soundName?: string;
  onNotification?(): void;
}
