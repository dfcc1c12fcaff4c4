import dayjs from 'dayjs';
import * as Application from 'expo-application';
import * as Notifications from 'expo-notifications';
import { Linking } from 'react-native';
import {
  type NotificationScheduler,
  type NotificationTrigger,
  type PressedNotification,
  type TriggerNotification,
} from './notifications.types';
import { isIOS } from '@/platform/os';

const HOUR_SECONDS = 3600;
const PERIODS = { hourly: 'hour', daily: 'day', weekly: 'week' } as const;
const { SchedulableTriggerInputTypes: Type } = Notifications;

// Reminders also show while the app is open.
Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: true,
  }),
});

function toPermission({ granted, status, ios }: Notifications.NotificationPermissionsStatus) {
  const { IosAuthorizationStatus: Ios } = Notifications;
  if (ios?.status === Ios.PROVISIONAL || ios?.status === Ios.EPHEMERAL) return 'provisional';
  if (granted) return 'authorized';
  return status === Notifications.PermissionStatus.UNDETERMINED ? 'notDetermined' : 'denied';
}

/** On iOS, a calendar trigger fires at a local time, in whatever time zone the device is then. */
function createDateTrigger({ timestamp, isAbsoluteTime }: NotificationTrigger, channelId?: string) {
  const date = new Date(timestamp);
  if (isAbsoluteTime || !isIOS()) return { type: Type.DATE, date, channelId } as const;
  return {
    type: Type.CALENDAR,
    repeats: false,
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
    hour: date.getHours(),
    minute: date.getMinutes(),
    second: date.getSeconds(),
  } as const;
}

// Repeating triggers fire at their next match, so a reminder that starts later is scheduled once.
// It can only repeat after the app has scheduled it again, as it does at each start.
function createTrigger(trigger: NotificationTrigger, channelId?: string) {
  const { timestamp, repeatFrequency } = trigger;
  const date = new Date(timestamp);
  const dateTrigger = createDateTrigger(trigger, channelId);
  if (repeatFrequency === 'none') return dateTrigger;
  // Compared by calendar, since the week when daylight saving time ends is an hour longer.
  if (dayjs(timestamp).isAfter(dayjs().add(1, PERIODS[repeatFrequency]))) return dateTrigger;

  const [hour, minute] = [date.getHours(), date.getMinutes()];
  const repeating = {
    hourly: isIOS()
      ? ({ type: Type.CALENDAR, repeats: true, minute } as const)
      : ({ type: Type.TIME_INTERVAL, repeats: true, seconds: HOUR_SECONDS, channelId } as const),
    daily: { type: Type.DAILY, hour, minute, channelId } as const,
    weekly: { type: Type.WEEKLY, weekday: date.getDay() + 1, hour, minute, channelId } as const,
  };
  return repeating[repeatFrequency];
}

type NotificationData = { scheduled?: string } & Record<string, unknown>;

const isLocal = ({ notification }: Notifications.NotificationResponse) =>
  (notification.request.content.data as NotificationData | undefined)?.scheduled !== undefined;

function toPressedNotification({
  notification,
}: Notifications.NotificationResponse): PressedNotification {
  const { scheduled: _, ...data } = (notification.request.content.data ?? {}) as NotificationData;
  return { id: notification.request.identifier, data };
}

// Both `onPress` and `getLaunchNotification` may receive the press that launched the app.
const handledPresses = new Set<string>();

function isNewPress({ notification }: Notifications.NotificationResponse) {
  const pressKey = `${notification.request.identifier} ${notification.date}`;
  if (handledPresses.has(pressKey)) return false;
  handledPresses.add(pressKey);
  // Otherwise the system reports it again after a reload.
  Notifications.clearLastNotificationResponse();
  return true;
}

export const notificationScheduler: NotificationScheduler = {
  getPermission: async () => toPermission(await Notifications.getPermissionsAsync()),
  requestPermission: async () => toPermission(await Notifications.requestPermissionsAsync()),
  openSettings: () =>
    isIOS()
      ? Linking.openURL('app-settings:')
      : Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
          {
            key: 'android.provider.extra.APP_PACKAGE',
            value: Application.applicationId ?? '',
          },
        ]),

  async schedule(scheduled) {
    const { id, title, body, data, soundName, badgeCount, channelId } = scheduled.notification;
    await Notifications.scheduleNotificationAsync({
      identifier: id,
      content: {
        title,
        body,
        // The system doesn't return triggers in their original form.
        data: { ...data, scheduled: JSON.stringify(scheduled) },
        sound: soundName,
        badge: badgeCount,
      },
      trigger: createTrigger(scheduled.trigger, channelId),
    });
  },
  cancelAll: () => Notifications.cancelAllScheduledNotificationsAsync(),
  async getScheduled() {
    const requests = await Notifications.getAllScheduledNotificationsAsync();
    return requests.flatMap(({ content }) => {
      const { scheduled } = (content.data ?? {}) as NotificationData;
      return scheduled ? [JSON.parse(scheduled) as TriggerNotification] : [];
    });
  },

  getBadgeCount: () => Notifications.getBadgeCountAsync(),
  async setBadgeCount(count) {
    await Notifications.setBadgeCountAsync(count);
  },

  async getChannelIds() {
    return (await Notifications.getNotificationChannelsAsync()).map(({ id }) => id);
  },
  async createChannel({ id, name, description, soundName }) {
    const importance = Notifications.AndroidImportance.HIGH;
    // A sound name refers to a file in the app, so the default sound is omitted.
    const sound = soundName === 'default' ? {} : { sound: soundName };
    await Notifications.setNotificationChannelAsync(id, {
      name,
      description,
      importance,
      ...sound,
    });
  },
  deleteChannel: id => Notifications.deleteNotificationChannelAsync(id),

  onPress(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener(response => {
      if (isLocal(response) && isNewPress(response)) listener(toPressedNotification(response));
    });
    return () => subscription.remove();
  },
  async getLaunchNotification() {
    const response = Notifications.getLastNotificationResponse();
    return response && isLocal(response) && isNewPress(response)
      ? toPressedNotification(response)
      : null;
  },
};
