/*
 * Keeps the device's pending notifications in line with the app's reminders and handles presses on
 * them. `injectNotifications` and `toggle` lead to `generate`, which cancels everything and
 * schedules again from the current items and store state. Runs are queued one after another. The
 * items also stay in memory after scheduling, because a press is matched to its item by ID to run
 * its action.
 */
import { Analytics } from '@/framework/analytics/Analytics';
import { LinkingUtils } from '@/framework/links/LinkingUtils';
import { PBRedux } from '@/framework/redux/PBRedux';
import {
  SessionLaunchContext,
  SessionLaunchPromiseCase,
  SessionLaunchSource,
} from '@/framework/sessions/SessionLaunchContext';
import { store } from '@/framework/shared';
import { reportError } from '@/platform/errors/errors';
import { notificationScheduler } from '@/platform/notifications/notifications';
import { type PressedNotification } from '@/platform/notifications/notifications.types';
import { isIOS } from '@/platform/os';
import { type LocalNotificationItem } from './LocalNotificationItem';
import { NotificationService } from './NotificationService';
import { checkPermissionsAndRequestIfNeeded } from './permission';
import { staggerNotifications, type TimedItem } from './staggerNotifications';

/** iOS keeps at most 64 pending notifications. */
const MAX_SCHEDULED = isIOS() ? 64 : 50;

const { Actions, Selectors } = PBRedux;

let configNotifications: readonly LocalNotificationItem[] = [];
let injectedNotifications: readonly LocalNotificationItem[] = [];

const getState = () => Selectors.Notifications.getState(store.getState());
const update = (changes: Parameters<typeof Actions.Notifications.update>[0]) =>
  store.dispatch(Actions.Notifications.update(changes));

/**
 * The order matters: of two reminders within a minute, the later one in this list is delayed.
 */
const getItems = () => [...configNotifications, ...injectedNotifications];

async function clearNotificationBadge(): Promise<void> {
  if ((await notificationScheduler.getBadgeCount()) > 0) {
    await notificationScheduler.setBadgeCount(0);
  }
}

/**
 * Without an ID, one is built from the time and the position among the selected items, like
 * `pb_26-03-05_09-05_3` for the third. The position keeps two such IDs apart.
 */
async function schedule({ item, time }: TimedItem, index: number): Promise<void> {
  await NotificationService.scheduleNotification({
    id: item.id ?? `pb_${time.format('YY-MM-DD_HH-mm')}_${index + 1}`,
    notificationTime: time,
    title: item.getTitle(),
    message: item.getDescription(),
    repeatType: item.repeatType,
    isAbsoluteTime: item.isAbsoluteTime,
    soundName: item.soundName,
    additionalProps: item.analyticsProps,
    deeplinkUrl: item.deeplinkUrl,
    badgeCount: item.badgeCount,
  });
}

async function replaceSchedule(): Promise<void> {
  clearNotificationBadge().catch(error => reportError(error));
  // Cancels before checking `isEnabled`, so that disabling reminders also removes the pending
  // ones.
  await NotificationService.cancelAll();
  if (!getState().isEnabled) return;

  // Unavailable items are removed first so that they don't delay others. Sorting comes after
  // staggering, which depends on the list order, and before the cut, which must keep the earliest.
  // Past times still count towards the limit.
  const earliest = staggerNotifications(getItems().filter(item => item.getIsAvailable()))
    .sort((a, b) => a.time.valueOf() - b.time.valueOf())
    .slice(0, MAX_SCHEDULED);

  // One failed reminder doesn't keep the others from being scheduled.
  const results = await Promise.allSettled(earliest.map(schedule));
  for (const result of results) if (result.status === 'rejected') reportError(result.reason);
}

// Runs never overlap: one couldn't cancel what another is still scheduling.
let lastRun: Promise<void> = Promise.resolve();
let pendingRun: Promise<void> | undefined;

/** Reschedules all reminders. Calls before the next run has started share that run. */
function generate(): Promise<void> {
  // The `catch` keeps `lastRun` from rejecting, so a failed run doesn't block the next one.
  pendingRun ??= lastRun = lastRun
    .then(() => {
      // Cleared before the items are read: a change during this run then queues another run
      // instead of being lost.
      pendingRun = undefined;
      return replaceSchedule();
    })
    .catch(error => reportError(error));
  return pendingRun;
}

/**
 * A failure while asking counts as a refusal too.
 */
const requestPermission = () =>
  checkPermissionsAndRequestIfNeeded().then(
    () => true,
    () => false,
  );

function parseProps(text: unknown): Record<string, unknown> | undefined {
  if (typeof text !== 'string') return undefined;
  try {
    return JSON.parse(text) as Record<string, unknown>;
  } catch (error) {
    reportError(error);
    return undefined;
  }
}

/** Local reminders. The app passes all to `injectNotifications` whenever one of them changes. */
export const Notifications = {
  /** Sets reminders that don't depend on the app's state. `initFramework` configures none. */
  init(items: readonly LocalNotificationItem[]): void {
    configNotifications = items;
  },

  injectNotifications(items: readonly LocalNotificationItem[]): Promise<void> {
    injectedNotifications = items;
    return generate();
  },

  generate,

  /** Enables reminders if the user allows notifications, or disables them. */
  async toggle(on: boolean): Promise<void> {
    const isEnabled = on && (await requestPermission());
    // A refusal leaves the stored setting and the schedule as they were.
    if (on && !isEnabled) return;
    // The store must change first, as the run reads `isEnabled` from it.
    update({ isEnabled });
    await generate();
  },

  permission: { checkAndRequestIfNeeded: checkPermissionsAndRequestIfNeeded },

  /** Saves the launch source, runs the notification's action and opens its link. */
  onNotification({ id, data }: PressedNotification): void {
    clearNotificationBadge().catch(error => reportError(error));

    const additionalProps = parseProps(data?.additionalProps);
    const notificationId = id ?? data?.id;
    const deeplinkUrl = data?.deeplinkUrl;
    SessionLaunchContext.completeCase(SessionLaunchPromiseCase.Local, {
      source: SessionLaunchSource.localReminder,
      payload: { notificationId, deeplinkUrl, additionalProps },
    });

    // Without the check for undefined, a press without an ID would run the action of the first
    // item that has none.
    getItems()
      .find(item => item.id !== undefined && item.id === notificationId)
      ?.onNotification?.();

    if (data) Analytics.onNotification({ ...data, additionalProps });
    if (typeof deeplinkUrl === 'string' && deeplinkUrl) LinkingUtils.openUrl(deeplinkUrl);
  },

  clearNotificationBadge,

  isNotificationWasReceived: (id: string): boolean => !!getState().receivedIds?.includes(id),

  markNotificationAsReceived(id: string): void {
    // The set keeps an ID that is marked twice only once.
    update({ receivedIds: [...new Set([...(getState().receivedIds ?? []), id])] });
  },

  /** All reminders of the app, whether they are scheduled or not. */
  getItems,

  Service: NotificationService,
};
