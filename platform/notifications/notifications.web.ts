import {
  type NotificationChannel,
  type NotificationPermission,
  type NotificationScheduler,
  type TriggerNotification,
} from './notifications.types';

let permission: NotificationPermission = 'notDetermined';
let badgeCount = 0;
let scheduled: TriggerNotification[] = [];
const channels = new Map<string, NotificationChannel>();

/** Browsers can't show reminders after the page is closed. They are kept for debugging. */
export const notificationScheduler: NotificationScheduler = {
  getPermission: async () => permission,
  async requestPermission() {
    permission = 'authorized';
    return permission;
  },
  openSettings: async () => {},

  async schedule(added) {
    const remaining = scheduled.filter(
      ({ notification }) => notification.id !== added.notification.id,
    );
    scheduled = [...remaining, added];
  },
  async cancelAll() {
    scheduled = [];
  },
  getScheduled: async () => scheduled,

  getBadgeCount: async () => badgeCount,
  async setBadgeCount(count) {
    badgeCount = count;
  },

  getChannelIds: async () => [...channels.keys()],
  async createChannel(channel) {
    channels.set(channel.id, channel);
  },
  async deleteChannel(id) {
    channels.delete(id);
  },

  onPress: () => () => {},
  getLaunchNotification: async () => null,
};
