/*
 * Takes the push service through a start without a key and then one with a key, and feeds a tap to
 * the handler it registered. The steps depend on their order, because the service keeps its
 * started state in the module.
 */
import { expect, test, vi } from 'vitest';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { SessionLaunchContext } from '@/framework/sessions/SessionLaunchContext';
import { pushClient } from '@/platform/notifications/push';
import { settings } from '@/platform/settings';
import { PushService } from './PushService';

test('does nothing without a key, and saves a pressed push notification as the launch source', async () => {
  const start = vi.spyOn(pushClient, 'start');
  const login = vi.spyOn(pushClient, 'login');
  const click = vi.spyOn(AnalyticsEvents.OneSignal, 'click');
  PushService.init();
  expect(await PushService.createSubscription('install')).toBeNull();
  expect(start).not.toHaveBeenCalled();
  expect(login).not.toHaveBeenCalled();

  settings.ONESIGNAL_API_KEY = 'key';
  PushService.init();
  const event = { notification: { notificationId: '7', launchURL: 'trivelon://weight' } };
  // The second argument of the recorded start call is the service's own tap handler.
  start.mock.calls[0]![1](event);

  expect(SessionLaunchContext.peekContext()).toMatchObject({
    source: 'push',
    payload: { notificationId: '7', deeplinkUrl: 'trivelon://weight' },
  });
  expect(click).toHaveBeenCalledWith(event);
});
