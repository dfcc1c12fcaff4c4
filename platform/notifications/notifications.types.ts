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
  /** Milliseconds since the epoch; never past. */
  timestamp: number;
  repeatFrequency: RepeatFrequency;
  /** Whether it stays at that moment when the phone comes to another time zone. */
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

/** The phone's own keeper of local notifications. */
export interface NotificationScheduler {
  getPermission(): Promise<NotificationPermission>;
  /** Asks the person, if the system still lets the app ask. */
  requestPermission(): Promise<NotificationPermission>;
  /** Opens the page of the phone's settings on which the person allows notifications. */
  openSettings(): Promise<void>;

  schedule(notification: TriggerNotification): Promise<void>;
  cancelAll(): Promise<void>;
  getScheduled(): Promise<TriggerNotification[]>;

  getBadgeCount(): Promise<number>;
  setBadgeCount(count: number): Promise<void>;

  getChannelIds(): Promise<string[]>;
  createChannel(channel: NotificationChannel): Promise<void>;
  deleteChannel(id: string): Promise<void>;

  /** Hears every press but the one that launched the app; gives a function that stops it. */
  onPress(listener: (notification: PressedNotification) => void): () => void;
  getLaunchNotification(): Promise<PressedNotification | null>;
}
