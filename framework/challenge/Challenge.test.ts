/*
 * Runs one challenge against the real store with a fixed clock: a step before the start, then a
 * restart and four steps for a challenge of three. The spy on Notifications.generate replaces the
 * real work and counts how often a change asks for new notifications.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Notifications } from '@/framework/notifications/Notifications';
import { PBStore } from '@/framework/redux/PBRedux';
import { setSharedValues } from '@/framework/shared';
import { Challenge } from './Challenge';

const generate = vi.spyOn(Notifications, 'generate').mockResolvedValue();
const state = () => PBStore.getState().challenge;

beforeEach(() => {
  // Months count from zero, so this is 1 June at 15:00 local time. The dates expected below are
  // midnights.
  vi.useFakeTimers({ now: new Date(2026, 5, 1, 15) });
  setSharedValues({ store: PBStore });
});

test('only counts steps after a challenge was started and until it is completed', () => {
  Challenge.init({ stepsInChallenge: 3 });
  Challenge.completeStep();
  expect(generate).not.toHaveBeenCalled();

  Challenge.restart();
  expect(state().availableAfterDate).toBe(String(new Date(2026, 5, 1)));
  Challenge.completeStep();
  Challenge.completeStep();
  expect(state()).toMatchObject({
    stepsCompleted: 2,
    availableAfterDate: String(new Date(2026, 5, 2)),
    isCompleted: false,
  });
  Challenge.completeStep();
  // This fourth step comes after completion and returns early. The four calls to generate are one
  // from restart and three from the counted steps.
  Challenge.completeStep();
  expect(state()).toMatchObject({ stepsCompleted: 3, isCompleted: true });
  expect(state().availableAfterDate).toBeUndefined();
  expect(generate).toHaveBeenCalledTimes(4);
});
