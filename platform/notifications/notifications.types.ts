export type RepeatFrequency = 'none' | 'hourly' | 'daily' | 'weekly';

export type NotificationPermission = 'authorized' | 'provisional' | 'denied' | 'notDetermined';

interface LocalNotification {
  id: string;
  title: string;
  body: string;
  data: Record<string, string>;
  soundName: string;
  badgeCount: number;
  /** Android only. */
  channelId?: string;
}

export interface NotificationTrigger {
  /** In milliseconds, never in the past. */
  timestamp: number;
  repeatFrequency: RepeatFrequency;
  /** If true, fires at this moment. Otherwise iOS uses the local time, in any time zone. */
  isAbsoluteTime?: boolean;
}

export interface TriggerNotification {
  notification: LocalNotification;
  trigger: NotificationTrigger;
}

export interface PressedNotification {
  id?: string;
  data?: Record<string, unknown>;
}

export interface NotificationChannel {
  id: string;
  name: string;
  description: string;
  soundName: string;
}

export interface NotificationScheduler {
  getPermission(): Promise<NotificationPermission>;
  /** Shows the permission dialog if it can still be shown. */
  requestPermission(): Promise<NotificationPermission>;
  openSettings(): Promise<void>;

  schedule(notification: TriggerNotification): Promise<void>;
  cancelAll(): Promise<void>;
  getScheduled(): Promise<TriggerNotification[]>;

  getBadgeCount(): Promise<number>;
  setBadgeCount(count: number): Promise<void>;

  getChannelIds(): Promise<string[]>;
  createChannel(channel: NotificationChannel): Promise<void>;
  deleteChannel(id: string): Promise<void>;

  /** Omits presses that `getLaunchNotification` has returned. Returns a function that unsubscribes. */
  onPress(listener: (notification: PressedNotification) => void): () => void;
  getLaunchNotification(): Promise<PressedNotification | null>;
}
