import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import {
  SessionLaunchContext,
  SessionLaunchPromiseCase,
  SessionLaunchSource,
} from '@/framework/sessions/SessionLaunchContext';
import { notificationScheduler } from '@/platform/notifications/notifications';
import { pushClient } from '@/platform/notifications/push';
import { type PushTap } from '@/platform/notifications/push.types';
import { settings } from '@/platform/settings';

/** User tags for push campaigns. */
export const Tags = { successful_scans: 'successful_scans' } as const;

let isStarted = false;
let isSubscribed = false;

function onTap(event: PushTap) {
  const { notificationId, additionalData, launchURL } = event.notification;
  SessionLaunchContext.completeCase(SessionLaunchPromiseCase.Push, {
    source: SessionLaunchSource.push,
    payload: { notificationId, additionalData, deeplinkUrl: launchURL },
  });
  AnalyticsEvents.OneSignal.click(event);
}

/** Push notifications. Disabled without an API key. */
export const PushService = {
  init(): void {
    if (!settings.ONESIGNAL_API_KEY) return;
    pushClient.start(settings.ONESIGNAL_API_KEY, onTap);
    isStarted = true;
  },

  login(externalId: string): void {
    if (isStarted) pushClient.login(externalId);
  },

  /** Enables push notifications, and resolves to the push service's ID of this install. */
  async createSubscription(externalId: string): Promise<string | null> {
    if (!isStarted) return null;
    pushClient.login(externalId);
    pushClient.giveConsent();
    isSubscribed = true;
    // `optIn` would show the permission dialog. The subscription may also have ended meanwhile.
    const isAllowed = (await notificationScheduler.getPermission()) === 'authorized';
    if (isAllowed && isSubscribed) pushClient.optIn();
    return pushClient.getUserId();
  },

  endSubscription(): void {
    isSubscribed = false;
    if (isStarted) pushClient.optOut();
  },

  /** Ends the subscription and separates this installation from its user. */
  logout(): void {
    PushService.endSubscription();
    if (isStarted) pushClient.logout();
  },

  addTag(key: keyof typeof Tags, value: string): void {
    if (isStarted) pushClient.addTag(Tags[key], value);
  },

  /** Passes the ID given to `login`, or undefined if the push user is anonymous. */
  onUserChange: (listener: (externalId: string | undefined) => void): (() => void) =>
    isStarted ? pushClient.onUserChange(listener) : () => {},
};
