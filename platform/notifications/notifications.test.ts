import { expect, test, vi } from 'vitest';
import { type NotificationScheduler } from './notifications.types';

const { scheduleNotificationAsync } = vi.hoisted(() => ({ scheduleNotificationAsync: vi.fn() }));

vi.mock('expo-application', () => ({}));
vi.mock('expo-notifications', () => ({
  SchedulableTriggerInputTypes: { DATE: 'date', WEEKLY: 'weekly' },
  setNotificationHandler() {},
  scheduleNotificationAsync,
}));

test('a weekly reminder repeats also when it is set in the week in which the clocks go back', async () => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  vi.useFakeTimers({ now: new Date('2026-10-19T15:31') });
  // The phones' own file: elsewhere tests run with the browser's.
  const phone = await vi.importActual<{ notificationScheduler: NotificationScheduler }>(
    './notifications.ts',
  );
  const notification = { id: 'a', title: '', body: '', data: {}, soundName: '', badgeCount: 0 };
  for (const day of ['2026-10-26', '2026-11-02']) {
    const timestamp = new Date(`${day}T15:30`).valueOf();
    const trigger = { timestamp, repeatFrequency: 'weekly' as const };
    await phone.notificationScheduler.schedule({ notification, trigger });
  }
  expect(scheduleNotificationAsync.mock.calls.map(([{ trigger }]) => trigger.type)).toEqual([
    'weekly',
    'date',
  ]);
});
