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

/** What the push user is told apart by. */
export const Tags = { successful_scans: 'successful_scans' } as const;

let isStarted = false;
let isWanted = false;

function onTap(event: PushTap) {
  const { notificationId, additionalData, launchURL } = event.notification;
  SessionLaunchContext.completeCase(SessionLaunchPromiseCase.Push, {
    source: SessionLaunchSource.push,
    payload: { notificationId, additionalData, deeplinkUrl: launchURL },
  });
  AnalyticsEvents.OneSignal.click(event);
}

/** Messages that the maker sends to phones. Without its key every call does nothing. */
export const PushService = {
  init(): void {
    if (!settings.ONESIGNAL_API_KEY) return;
    pushClient.start(settings.ONESIGNAL_API_KEY, onTap);
    isStarted = true;
  },

  login(externalId: string): void {
    if (isStarted) pushClient.login(externalId);
  },

  /**
   * Gives the user's consent and lets messages come. Gives the push service's own id of this
   * installation, if it has one.
   */
  async createSubscription(externalId: string): Promise<string | null> {
    if (!isStarted) return null;
    pushClient.login(externalId);
    pushClient.giveConsent();
    isWanted = true;
    // Nobody is asked for the permission here.
    const isAllowed = (await notificationScheduler.getPermission()) === 'authorized';
    if (isAllowed && isWanted) pushClient.optIn();
    return pushClient.getUserId();
  },

  /** Lets no message come until there is a subscription again. */
  endSubscription(): void {
    isWanted = false;
    if (isStarted) pushClient.optOut();
  },

  addTag(key: keyof typeof Tags, value: string): void {
    if (isStarted) pushClient.addTag(Tags[key], value);
  },

  /**
   * Hears each change of the push user, with the external id that it has then; gives a function
   * that stops it.
   */
  onUserChange: (listener: (externalId: string | undefined) => void): (() => void) =>
    isStarted ? pushClient.onUserChange(listener) : () => {},
};
