/*
 * Checks which window a new user starts in, by fixing the clock and comparing the whole returned
 * state. The times have no zone, so clock and input are both read as local time and the cases hold
 * in any time zone.
 */
import dayjs from 'dayjs';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { FastingModeKey, FastingStatus } from '@/app/state/fasting/types';
import { getInitialFastingState } from './getInitialFastingState';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const { sixteenEight, fourteenTen } = FastingModeKey;
const { fasting, eating } = FastingStatus;

// In the third case, 16 hours before 12:00 is 20:00 on the 17th. That has passed at 09:00, so the
// fast is current.
it.each([
  ['13:00', sixteenEight, '12:00', eating, '18 12:00', '18 20:00'],
  ['23:00', sixteenEight, '09:00', eating, '18 09:00', '18 17:00'],
  ['09:00', sixteenEight, '12:00', fasting, '17 20:00', '18 12:00'],
  // The fast before a late first meal starts in the future.
  ['07:00', fourteenTen, '23:00', eating, '17 23:00', '18 09:00'],
])('at %s, %s plan, eating from %s: now %s', (now, plan, eatingStart, status, start, end) => {
  vi.setSystemTime(`2026-03-18T${now}`);
  const state = getInitialFastingState(plan, dayjs(`2026-03-18T${eatingStart}`).valueOf());
  const [startDate, plannedEndDate] = [state.startDate, state.plannedEndDate].map(date =>
    dayjs(date).format('DD HH:mm'),
  );
  expect({ ...state, startDate, plannedEndDate }).toEqual({
    modeKey: plan,
    status,
    startDate: start,
    plannedEndDate: end,
  });
});
