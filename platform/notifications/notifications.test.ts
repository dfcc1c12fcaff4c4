import { beforeEach, expect, test, vi } from 'vitest';
import { type NotificationScheduler, type NotificationTrigger } from './notifications.types';

const { scheduleNotificationAsync, isIOS } = vi.hoisted(() => ({
  scheduleNotificationAsync: vi.fn(),
  isIOS: vi.fn(),
}));

vi.mock('@/platform/os', () => ({ isIOS }));
vi.mock('expo-application', () => ({}));
vi.mock('expo-notifications', () => ({
  SchedulableTriggerInputTypes: { DATE: 'date', WEEKLY: 'weekly', CALENDAR: 'calendar' },
  setNotificationHandler() {},
  scheduleNotificationAsync,
}));

beforeEach(() => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  vi.useFakeTimers({ now: new Date('2026-10-19T15:31') });
  scheduleNotificationAsync.mockClear();
});

/** The triggers that are passed to expo-notifications. */
async function getTriggers(...triggers: NotificationTrigger[]) {
  // Without the extension, Vitest resolves the `.web` variant.
  const nativeModule = await vi.importActual<{ notificationScheduler: NotificationScheduler }>(
    './notifications.ts',
  );
  const notification = { id: 'a', title: '', body: '', data: {}, soundName: '', badgeCount: 0 };
  for (const trigger of triggers) {
    await nativeModule.notificationScheduler.schedule({ notification, trigger });
  }
  return scheduleNotificationAsync.mock.calls.map(([{ trigger }]) => trigger);
}

test('repeats a weekly reminder if it starts within a week, even when daylight saving time ends', async () => {
  const repeatFrequency = 'weekly';
  const triggers = await getTriggers(
    { timestamp: new Date('2026-10-26T15:30').valueOf(), repeatFrequency },
    { timestamp: new Date('2026-11-02T15:30').valueOf(), repeatFrequency },
  );
  expect(triggers.map(({ type }) => type)).toEqual(['weekly', 'date']);
});

test('uses local time on iOS, unless the time is absolute', async () => {
  isIOS.mockReturnValue(true);
  const date = new Date('2026-10-26T15:30');
  const once = { timestamp: date.valueOf(), repeatFrequency: 'none' } as const;
  expect(await getTriggers(once, { ...once, isAbsoluteTime: true })).toEqual([
    {
      type: 'calendar',
      repeats: false,
      year: 2026,
      month: 10,
      day: 26,
      hour: 15,
      minute: 30,
      second: 0,
    },
    { type: 'date', date },
  ]);
});
