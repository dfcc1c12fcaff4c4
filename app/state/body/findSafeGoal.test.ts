import { type UnknownAction } from '@reduxjs/toolkit';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createStore } from '@/app/state/createStore';
import { Actions, Selectors } from '@/app/state/redux';
import { Gender, UsageTarget } from '@/app/state/userProperties/enums';
import { OnboardingWeekends } from '@/app/state/userProperties/onboardingAnswers';

beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 2, 31, 8) }));
afterEach(() => vi.useRealTimers());

/** Underweight below 53.5 kg. Her TDEE is 2,254 kcal at 53 kg and 2,340 kcal at 58 kg. */
const user = {
  gender: Gender.female,
  birthYear: 2001,
  height: 170,
  weight: 58,
  activityLevel: 'Active',
  workouts: 'Regularly',
  usageTarget: UsageTarget.loseWeight,
  weekends: OnboardingWeekends.saturdaysSundays,
};
const GOAL = 1790;

const log = (day: number, value: number) =>
  Actions.Weights.upsertOne({ date: `2026-03-${day}`, value });
const remove = (day: number) => Actions.Weights.removeOne(`2026-03-${day}`);
const aimFor = (targetWeight: number) => Actions.UserProperties.update({ targetWeight });
const setGoal = (calorieNorm: number) => Actions.UserProperties.update({ calorieNorm });

function createUser(actions: UnknownAction[]) {
  const store = createStore();
  const profile = { ...user, targetWeight: 55, calorieNorm: GOAL };
  store.dispatch(Actions.UserProperties.update(profile));
  [log(12, 58), ...actions].forEach(store.dispatch);
  return store.getState();
}

test.each<[string, UnknownAction[], number]>([
  ['rises with an unhealthy weight', [log(17, 53)], 2254],
  ['isn’t raised again by later unhealthy weights', [log(17, 53), log(24, 51)], 2254],
  ['stays with an older unhealthy weight', [log(11, 53)], GOAL],
  ['is never lowered by a new weight', [log(17, 53), log(24, 57)], 2254],
  [
    'stays as the user sets it while the weight only fluctuates',
    [log(17, 53), setGoal(1700), log(24, 53.9), log(25, 53)],
    1700,
  ],
  ['rises again after a recovery', [log(17, 53), setGoal(1700), log(24, 55), log(25, 53)], 2254],
  ['is restored when the weight is deleted', [log(17, 53), remove(17)], GOAL],
  ['is restored when the weight is corrected', [log(17, 48), log(17, 58)], GOAL],
  ['follows a correction that is unhealthy, too', [log(17, 43), log(17, 53)], 2254],
  ['stays as set when the weight is deleted', [log(17, 53), setGoal(1700), remove(17)], 1700],
  ['rises with an unhealthy target', [aimFor(50)], 2340],
  ['stays with a healthy target', [aimFor(54)], GOAL],
  ['is restored with a healthy target', [aimFor(50), aimFor(49), aimFor(54)], GOAL],
  ['stays as set with another unhealthy target', [aimFor(50), setGoal(1700), aimFor(49)], 1700],
  [
    'rises with the weight after an unhealthy target',
    [aimFor(50), setGoal(1700), log(17, 53)],
    2254,
  ],
])('the goal %s', (_, actions, goal) => {
  expect(Selectors.UserProperties.getState(createUser(actions)).calorieNorm).toBe(goal);
});

test('a raised goal is the same on weekends', () => {
  const state = createUser([log(17, 53)]);
  const [friday, saturday] = ['2026-03-20', '2026-03-21'].map(day =>
    Selectors.Global.selectDCIForDate(state, day),
  );
  expect([friday, saturday]).toEqual([2254, 2254]);
});
