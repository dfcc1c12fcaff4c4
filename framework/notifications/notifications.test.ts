/*
 * Runs `Notifications` against the platform's scheduler and the framework's store, and reads the
 * result back from the pending notifications. The fake clock starts at `NOW`, so that past and
 * future are fixed. Scheduler and store are shared between the tests: each one therefore starts
 * with reminders enabled, and `injectNotifications` cancels what an earlier test has left.
 */
import dayjs from 'dayjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { Analytics } from '@/framework/analytics/Analytics';
import { PBRedux, PBStore } from '@/framework/redux/PBRedux';
import { setSharedValues } from '@/framework/shared';
import { alertQueue } from '@/platform/alerts/alertQueue';
import { onIncomingLink } from '@/platform/launch/links';
import { notificationScheduler as scheduler } from '@/platform/notifications/notifications';
import { type LocalNotificationItem } from './LocalNotificationItem';
import { Notifications } from './Notifications';

const NOW = dayjs('2026-03-04T22:00:00');

/**
 * An available one-off reminder without an ID; overrides come last and win.
 */
const reminder = (date: dayjs.Dayjs, overrides: Partial<LocalNotificationItem> = {}) => ({
  getTitle: () => 'Lunch',
  getDescription: () => 'What did you eat?',
  getDate: () => date,
  getIsAvailable: () => true,
  ...overrides,
});

const scheduled = async () => (await scheduler.getScheduled()).map(item => item.notification);

beforeEach(async () => {
  vi.useFakeTimers({ now: NOW.valueOf() });
  vi.restoreAllMocks();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  setSharedValues({ APP_NAME: 'trivelon', store: PBStore });
  // Tests below turn reminders off, and the store would keep that for the next test.
  PBStore.dispatch(PBRedux.Actions.Notifications.update({ isEnabled: true }));
});

test.each([
  { name: 'future', at: NOW.add(1, 'hour'), next: NOW.add(1, 'hour') },
  { name: 'past', at: NOW.subtract(1, 'hour'), next: undefined },
  {
    name: 'daily, two and a half days ago',
    at: dayjs('2026-03-02T10:00'),
    repeatType: 'daily' as const,
    next: dayjs('2026-03-05T10:00'),
  },
  {
    name: 'weekly, right now',
    at: NOW,
    repeatType: 'weekly' as const,
    next: NOW.add(1, 'week'),
  },
])('a $name reminder fires at its next time', async ({ at, repeatType, next }) => {
  await Notifications.injectNotifications([reminder(at, { repeatType })]);

  // A past one-off reminder isn't scheduled, so both sides are undefined in that case.
  const [only] = await scheduler.getScheduled();
  expect(only?.trigger.timestamp).toBe(next?.valueOf());
  expect(only?.notification.data.notificationTime).toBe(next?.format('HH:mm'));
});

test('selects the earliest 50, skips those in the past, and includes the position in IDs', async () => {
  // Daily from March 3, so the first two are past. They take two of the 50 places, which leaves
  // 48, and the first one scheduled is third in order, hence `_3`.
  const items = Array.from({ length: 60 }, (_, day) =>
    reminder(dayjs('2026-03-03T09:05').add(day, 'day')),
  );
  // Reversed, so that the result can't come from the list's own order.
  await Notifications.injectNotifications(items.reverse());

  const ids = (await scheduled()).map(({ id }) => id);
  expect(ids).toHaveLength(48);
  expect(ids[0]).toBe('pb_26-03-05_09-05_3');
});

test('delays reminders that are due within a minute of another one, except weekly ones', async () => {
  // The second time is 20 seconds after the first and moves by 5 minutes to 09:06:10. The third is
  // 80 seconds after the first, so it stays.
  const times = ['2026-03-05T09:00:50', '2026-03-05T09:01:10', '2026-03-05T09:02:10'];
  await Notifications.injectNotifications([
    ...times.map(time => reminder(dayjs(time))),
    reminder(dayjs('2026-03-11T15:30:00'), { repeatType: 'weekly' }),
    reminder(dayjs('2026-03-18T15:29:30')),
  ]);
  // The last reminder is 30 seconds before the weekly one's repetition on March 18, so it moves to
  // 15:34:30.
  const fired = (await scheduler.getScheduled()).map(({ trigger }) => trigger.timestamp);
  expect(fired.map(time => dayjs(time).format('DD HH:mm:ss'))).toEqual([
    '05 09:00:50',
    '05 09:02:10',
    '05 09:06:10',
    '11 15:30:00',
    '18 15:34:30',
  ]);
});

test('schedules exactly the last list after overlapping changes', async () => {
  const lists = ['a', 'b', 'c'].map(id => [reminder(NOW.add(1, 'day'), { id })]);
  // Taken before the spy replaces it; otherwise the mock would call itself.
  const schedule = scheduler.schedule;
  vi.spyOn(scheduler, 'schedule').mockImplementation(async item => {
    await new Promise(resolve => setTimeout(resolve, 100));
    await schedule(item);
  });

  // All three calls come before the queued run starts, so they share it, and it reads the last
  // list.
  const runs = lists.map(list => Notifications.injectNotifications(list));
  await vi.runAllTimersAsync();
  await Promise.all(runs);
  expect((await scheduled()).map(({ id }) => id)).toEqual(['c']);
});

test('schedules nothing while reminders are disabled', async () => {
  await Notifications.injectNotifications([reminder(NOW.add(1, 'day'))]);
  await Notifications.toggle(false);
  expect(await scheduled()).toEqual([]);

  // The injected list is kept while reminders are off, so it needn't be passed again.
  await Notifications.toggle(true);
  expect(await scheduled()).toHaveLength(1);
});

test('a denied permission changes nothing, and an alert offers to open the settings', async () => {
  await Notifications.toggle(false);
  vi.spyOn(scheduler, 'getPermission').mockResolvedValue('notDetermined');
  vi.spyOn(scheduler, 'requestPermission').mockResolvedValue('denied');
  const openSettings = vi.spyOn(scheduler, 'openSettings');
  const track = vi.spyOn(Analytics, 'notificationPermission');

  await Notifications.toggle(true);

  expect(PBStore.getState().notifications.isEnabled).toBe(false);
  expect(track.mock.calls).toEqual([['Show'], ['Action', 'Deny']]);
  const [alert] = alertQueue.getAll();
  // The first button cancels; the second opens the settings.
  alertQueue.press(alert!, alert!.buttons[1]!);
  expect(openSettings).toHaveBeenCalled();
});

test('a press runs the action, then opens the link', async () => {
  const order: string[] = [];
  const id = 'fastEnd';
  await Notifications.injectNotifications([
    reminder(NOW.add(1, 'day'), {
      id,
      deeplinkUrl: 'trivelon://fasting',
      analyticsProps: { value: 'end' },
      onNotification: () => order.push('action'),
    }),
  ]);
  const track = vi.spyOn(Analytics, 'onNotification');
  const stop = onIncomingLink(url => order.push(url));
  // The press gets the notification as it was scheduled, with `additionalProps` as a JSON string.
  const [pressed] = await scheduled();

  Notifications.onNotification(pressed!);
  // `openUrl` returns before the link is opened, so the pending work has to finish first.
  await vi.runAllTimersAsync();
  stop();

  expect(order).toEqual(['action', 'trivelon://fasting']);
  expect(track).toHaveBeenCalledWith({ ...pressed!.data, additionalProps: { value: 'end' } });
});
