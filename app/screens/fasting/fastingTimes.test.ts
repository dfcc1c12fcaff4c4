import { expect, it } from 'vitest';
import { FastingModeKey } from '@/app/state/fasting/types';
import { getDurationWithoutSeconds, toHoursAndMinutes } from './fastingTimes';

it.each([
  ['12:05:10', { hours: 16, minutes: 5 }],
  ['12:00:20', { hours: 16, minutes: 0 }],
  ['11:59:59', { hours: 15, minutes: 59 }],
])('ignores seconds: a fast from 20:00:50 to %s', (end, duration) => {
  const fastingStartDate = new Date('2026-03-17T20:00:50').getTime();
  const fastingEndDate = new Date(`2026-03-18T${end}`).getTime();
  const fastingDuration = fastingEndDate - fastingStartDate;
  const modeKey = FastingModeKey.sixteenEight;
  const fast = { id: 'fast', modeKey, fastingStartDate, fastingEndDate, fastingDuration };
  expect(toHoursAndMinutes(getDurationWithoutSeconds(fast))).toEqual(duration);
});
