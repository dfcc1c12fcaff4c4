/*
 * Schedules single notifications through the platform's scheduler and manages the Android channels
 * they use. A request's time is first moved to its next occurrence; a one-off time that isn't in
 * the future ends the call there. On Android, the channel for the sound is then created if it
 * doesn't exist, before the notification that refers to it is passed on.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { APP_NAME } from '@/framework/shared';
import { notificationScheduler } from '@/platform/notifications/notifications';
import {
  type NotificationChannel,
  type RepeatFrequency,
  type TriggerNotification,
} from '@/platform/notifications/notifications.types';
import { isAndroid } from '@/platform/os';

const UNITS = { hourly: 'hour', daily: 'day', weekly: 'week' } as const;

/**
 * An optional field that is passed as undefined gets its default in `scheduleNotification`, so
 * callers can hand over missing values as they are.
 */
interface NotificationRequest {
  id: string;
  notificationTime: Dayjs | Date;
  title: string;
  message: string;
  repeatType?: RepeatFrequency;
  isAbsoluteTime?: boolean;
  soundName?: string;
  additionalProps?: Record<string, unknown>;
  deeplinkUrl?: string;
  badgeCount?: number;
}

/** Moves a past time to its next repetition. Returns undefined if it doesn't repeat. */
function getNextOccurrence(time: Dayjs, repeatType: RepeatFrequency): Dayjs | undefined {
  const now = dayjs();
  if (time.isAfter(now)) return time;
  if (repeatType === 'none') return undefined;

  const unit = UNITS[repeatType];
  // `diff` is zero or negative here and is cut towards zero. Two and a half days ago gives -2, so
  // 3 days are added, which is half a day from now. A time equal to now moves by one whole unit.
  return time.add(1 - time.diff(now, unit), unit);
}

/**
 * Depends only on the app and the sound, so notifications with the same sound share a channel.
 */
const getChannelId = (soundName: string) => `${APP_NAME}-id-${soundName}`;

const getNewChannelSettings = (soundName: string): NotificationChannel => ({
  id: getChannelId(soundName),
  name: `${APP_NAME}${soundName}`,
  description: `${APP_NAME} local notifications`,
  soundName,
});

async function createChannelIfNeeded(soundName: string): Promise<void> {
  const existing = await notificationScheduler.getChannelIds();
  if (existing.includes(getChannelId(soundName))) return;
  await notificationScheduler.createChannel(getNewChannelSettings(soundName));
}

async function scheduleNotification({
  id,
  notificationTime,
  title,
  message,
  repeatType = 'none',
  isAbsoluteTime,
  soundName = 'default',
  additionalProps = {},
  deeplinkUrl = '',
  badgeCount = 0,
}: NotificationRequest): Promise<void> {
  const time = getNextOccurrence(dayjs(notificationTime), repeatType);
  if (!time) return;
  if (isAndroid()) await createChannelIfNeeded(soundName);

  // The press handler gets `data` back: it parses `additionalProps` from JSON, uses `id` if the
  // notification itself has none, and treats an empty link as no link.
  await notificationScheduler.schedule({
    notification: {
      id,
      title,
      body: message,
      data: {
        id,
        notificationTime: time.format('HH:mm'),
        additionalProps: JSON.stringify(additionalProps),
        deeplinkUrl,
      },
      soundName,
      badgeCount,
      ...(isAndroid() && { channelId: getChannelId(soundName) }),
    },
    trigger: { timestamp: time.valueOf(), repeatFrequency: repeatType, isAbsoluteTime },
  });
}

export const NotificationService = {
  scheduleNotification,
  cancelAll: () => notificationScheduler.cancelAll(),
  /** Passes the pending notifications to the callback. In browsers, they never fire. */
  getScheduledLocalNotifications(callback: (pending: TriggerNotification[]) => void): void {
    void notificationScheduler.getScheduled().then(callback);
  },
  getChannelId,
  getNewChannelSettings,
  createNewChannel: (channel: NotificationChannel) => notificationScheduler.createChannel(channel),
  createChannelIfNeeded,
  async deleteChannels(): Promise<void> {
    const ids = await notificationScheduler.getChannelIds();
    // Deletes in parallel and rejects if one deletion fails, though the others still run.
    await Promise.all(ids.map(id => notificationScheduler.deleteChannel(id)));
  },
};
