import { type UnknownAction } from '@reduxjs/toolkit';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createStore } from '@/app/state/createStore';
import { Actions, Selectors } from '@/app/state/redux';
import { Gender, UsageTarget } from '@/app/state/userProperties/enums';
import { OnboardingWeekends } from '@/app/state/userProperties/onboardingAnswers';

beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 2, 31, 8) }));
afterEach(() => vi.useRealTimers());

/** Underweight below 53.5 kg. Her TDEE is 2,254 kcal at 53 kg and 2,340 kcal at 58 kg. */
const profile = {
  gender: Gender.female,
  birthYear: 2001,
  height: 170,
  weight: 58,
  targetWeight: 55,
  activityLevel: 'Active',
  workouts: 'Regularly',
  usageTarget: UsageTarget.loseWeight,
  weekends: OnboardingWeekends.saturdaysSundays,
  calorieNorm: 1790,
};

const log = (day: number, value: number) =>
  Actions.Weights.upsertOne({ date: `2026-03-${day}`, value });
const update = Actions.UserProperties.update;
const keepGoal = (day: number, weight: number) =>
  update({ saferGoalAnswer: { date: `2026-03-${day}`, weight } });
const acceptGoal = (day: number, weight: number, acceptedGoal: number) =>
  update({
    calorieNorm: acceptedGoal,
    saferGoalAnswer: { date: `2026-03-${day}`, weight, acceptedGoal },
  });

function createState(actions: UnknownAction[]) {
  const store = createStore();
  [update(profile), log(12, 58), ...actions].forEach(store.dispatch);
  return store.getState();
}

test.each<[string, number, UnknownAction[], number | undefined]>([
  ['a healthy weight', 17, [log(17, 54)], undefined],
  ['a low weight', 17, [log(17, 53)], 2254],
  ['a low target', 17, [update({ targetWeight: 50 })], 2340],
  ['a low weight before the current one', 17, [log(11, 53)], undefined],
  [
    'a low weight, with a goal that maintains it',
    17,
    [log(17, 53), update({ calorieNorm: 2254 })],
    undefined,
  ],
  [
    'a low target, with a goal that maintains a healthy weight',
    17,
    [update({ targetWeight: 50, calorieNorm: 2300 })],
    undefined,
  ],
  [
    'an accepted goal, while the weight fluctuates',
    24,
    [acceptGoal(17, 52.4, 2244), log(24, 53.3)],
    undefined,
  ],
  ['a recent answer', 23, [keepGoal(17, 53), log(23, 52.1)], undefined],
  ['a recent answer, but another lost kilogram', 18, [keepGoal(17, 53), log(18, 52)], 2236],
  ['an answer a week ago', 24, [keepGoal(17, 53), log(24, 53)], 2254],
  [
    'an answer after a mistyped weight',
    24,
    [log(17, 30), keepGoal(17, 30), log(17, 54), log(24, 53)],
    2254,
  ],
  ['an answer that was dated by a wrong clock', 12, [keepGoal(31, 53), log(12, 53)], 2254],
])('after %s on March %i, the app offers the right goal', (_, day, actions, goal) => {
  const offer = Selectors.Global.selectSaferGoal(createState(actions), `2026-03-${day}`);
  expect(offer?.goal).toBe(goal);
});

test('an accepted goal is the same on weekends', () => {
  const state = createState([acceptGoal(17, 53, 2254)]);
  const [friday, saturday] = ['2026-03-20', '2026-03-21'].map(day =>
    Selectors.Global.selectDCIForDate(state, day),
  );
  expect([friday, saturday]).toEqual([2254, 2254]);
});
