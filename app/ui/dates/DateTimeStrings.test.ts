import { beforeEach, expect, test, vi } from 'vitest';
import { getDeviceSettings } from '@/platform/device/deviceSettings';
import { DateTimeStrings } from './DateTimeStrings';

vi.mock('@/platform/device/deviceSettings');

const setClockFormat = (uses24hourClock: boolean) =>
  vi.mocked(getDeviceSettings).mockReturnValue({ uses24hourClock } as never);

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-01-01T10:11:12') });
});

test.each([
  ['2026-01-01 21:05:00', '21:05', '1 Jan, 21:05', '09:05 PM', '1 Jan, 09:05 PM'],
  ['2026-03-04 00:30:00', 'Wed 00:30', '4 Mar, 00:30', 'Wed 12:30 AM', '4 Mar, 12:30 AM'],
  [
    '2025-12-31 23:59:59',
    'Wed 23:59',
    '31 Dec, 2025 23:59',
    'Wed 11:59 PM',
    '31 Dec, 2025 11:59 PM',
  ],
])('formats %s in 24-hour and 12-hour format', (date, ...expected) => {
  const formatted = [true, false].flatMap(uses24hourClock => {
    setClockFormat(uses24hourClock);
    return [DateTimeStrings.getTimeString(date), DateTimeStrings.getDateString(date)];
  });
  expect(formatted).toEqual(expected);
});

test.each([
  [(26 * 3600 + 3 * 60 + 4) * 1000, '26:03:04'],
  [100 * 3_600_000, '100:00:00'],
  [500, '00:00:00'],
  [-5000, '00:00:00'],
])('formats a timer that ends in %i ms as %s', (ms, expected) => {
  expect(DateTimeStrings.getTimerUntilDate(Date.now() + ms)).toBe(expected);
});
