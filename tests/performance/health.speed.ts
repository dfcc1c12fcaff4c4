import 'fake-indexeddb/auto';
import dayjs from 'dayjs';
import { expect, test, vi } from 'vitest';
import { type HealthStore } from '@/platform/health/healthStore.types';
import { importHealth } from '@/app/screens/wellness/health/importHealth';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Actions } from '@/app/state/redux';
import { store } from '@/app/state/store';

const HOUR = 3_600_000;

vi.mock('@/platform/health/healthStore', () => {
  const healthStore: HealthStore = {
    isSupported: () => true,
    onSupportChange: () => () => {},
    getPermission: async () => 'granted',
    openSettings: async () => {},
    async readSteps(from, to) {
      // Phones respond in a later task.
      await new Promise(setImmediate);
      return Array.from({ length: (to.getTime() - from.getTime()) / HOUR }, (_, index) => {
        const startsAt = from.getTime() + index * HOUR;
        return {
          date: dayjs(startsAt).format(DATE_TIME_STRING_FORMAT),
          startsAt,
          count: 400 + index,
        };
      });
    },
    readWorkouts: async () => [],
    getCompleteWorkoutsStart: async () => Infinity,
    isResponsive: async () => true,
  };
  return { healthStore };
});

/** Returns how long the work takes, and the longest time for which it blocks the event loop. */
async function measureTasks(work: Promise<unknown>) {
  let isDone = false;
  const start = performance.now();
  let last = start;
  let longest = 0;
  const check = () => {
    const now = performance.now();
    longest = Math.max(longest, now - last);
    last = now;
    if (!isDone) setImmediate(check);
  };
  check();
  await work;
  isDone = true;
  return { longest, total: performance.now() - start };
}

test('importing health data doesn’t block the app', async () => {
  for (const years of [2, 5]) {
    store.dispatch(Actions.Global.clearAllData());
    const firstLaunchDate = dayjs().subtract(years, 'years').toISOString();
    store.dispatch(Actions.Feedback.update({ firstLaunchDate }));
    const { longest, total } = await measureTasks(importHealth(() => true));
    console.log(
      `Importing ${years} years of hourly steps: ${Math.round(total)} ms, longest task ${Math.round(longest)} ms`,
    );
    expect(longest / total).toBeLessThan(0.2);
  }
});
