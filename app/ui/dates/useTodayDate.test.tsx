import { act } from 'react';
import { AppState } from 'react-native';
import { expect, test, vi } from 'vitest';
import { makeRoot } from '@/tests/makeRoot';
import { useTodayDate } from './useTodayDate';

test('updates the day at midnight, when the app returns to the foreground, and after sleep', async () => {
  vi.useFakeTimers({ now: new Date('2026-03-28T23:59:30') });
  let returnToForeground = () => {};
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    returnToForeground = () => ['background', 'active'].forEach(state => listener(state as never));
    return { remove() {} };
  });
  let today = '';
  function Screen() {
    today = useTodayDate();
    return null;
  }
  await act(async () => makeRoot().render(<Screen />));
  const getTodayAfter = async (ms: number) => {
    await act(() => vi.advanceTimersByTimeAsync(ms));
    return today;
  };

  expect(await getTodayAfter(29_000)).toBe('2026-03-28');
  expect(await getTodayAfter(1_001)).toBe('2026-03-29');
  expect(await getTodayAfter(24 * 3_600_000)).toBe('2026-03-30');

  vi.setSystemTime(new Date('2026-04-02T23:59:00'));
  await act(async () => returnToForeground());
  expect(today).toBe('2026-04-02');
  expect(await getTodayAfter(61_000)).toBe('2026-04-03');

  // The computer was asleep, which paused the timers.
  vi.setSystemTime(new Date('2026-04-05T08:00:00'));
  expect(await getTodayAfter(60_000)).toBe('2026-04-05');
});

test('updates once at midnight when the last hour of the day is repeated', async () => {
  vi.stubEnv('TZ', 'Africa/Cairo');
  vi.useFakeTimers({ now: new Date('2026-10-29T23:30:00+03:00') });
  const days: string[] = [];
  function Screen() {
    days.push(useTodayDate());
    return null;
  }
  await act(async () => makeRoot().render(<Screen />));
  await act(() => vi.advanceTimersByTimeAsync(90 * 60_000));
  expect(days).toEqual(['2026-10-29', '2026-10-30']);
  vi.unstubAllEnvs();
});
