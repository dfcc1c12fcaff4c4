import { beforeEach, expect, test, vi } from 'vitest';
import { UsageTarget } from '@/app/state/userProperties/enums';
import {
  OnboardingActivityLevel,
  OnboardingEatingDisorder,
  OnboardingGender,
  OnboardingWeekends,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import { getWeeksToGoal } from './getWeeksToGoal';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-06-15T12:00:00') });
});

const tallMan = {
  gender: OnboardingGender.male,
  height: 185,
  birthYear: 1996,
  activityLevel: OnboardingActivityLevel.active,
};
const sedentaryWoman = {
  gender: OnboardingGender.female,
  height: 165,
  birthYear: 1986,
  weight: 70,
  activityLevel: OnboardingActivityLevel.sedentary,
  workouts: OnboardingWorkouts.rarelyOrNever,
};
const weekends = OnboardingWeekends.fridaysSaturdaysSundays;
const eatingDisorder = OnboardingEatingDisorder.yes;
const { loseWeight, gainWeight, maintainCurrentWeight } = UsageTarget;

test.each([
  ['at the selected speed', { weight: 80, targetWeight: 75, speed: 0.5 }, 10],
  ['rounded up', { weight: 80, targetWeight: 75, speed: 0.3 }, 17],
  ['without floating-point errors', { weight: 82.4, targetWeight: 80, speed: 0.8 }, 3],
  ['upwards', { weight: 70, targetWeight: 72, speed: 0.8, usageTarget: gainWeight }, 3],
  ['opposite to the goal', { weight: 70, targetWeight: 75 }, undefined],
  ['already reached', { weight: 80, targetWeight: 80 }, undefined],
  ['no target', { weight: 80 }, undefined],
  ['with a speed of 0', { weight: 80, targetWeight: 75, speed: 0 }, undefined],
  ['with cheat meals', { weight: 80, targetWeight: 75, speed: 0.5, weekends }, 17],
  ['under 18', { weight: 80, targetWeight: 75, birthYear: 2009 }, undefined],
  ['from 18 on', { weight: 80, targetWeight: 75, birthYear: 2008 }, 10],
  ['after an eating disorder', { weight: 80, targetWeight: 75, eatingDisorder }, undefined],
  ['becoming underweight', { weight: 65, targetWeight: 63 }, undefined],
  [
    'gaining while underweight, after an eating disorder',
    { weight: 60, targetWeight: 62, usageTarget: gainWeight, eatingDisorder },
    4,
  ],
  [
    'maintaining weight',
    { weight: 80, targetWeight: 75, usageTarget: maintainCurrentWeight },
    undefined,
  ],
])('%s', (_, answers, weeks) => {
  expect(getWeeksToGoal({ usageTarget: loseWeight, ...tallMan, ...answers })).toBe(weeks);
});

test('uses the speed that the minimum calorie goal allows', () => {
  // She burns 1,644 kcal and eats 1,500: 0.13 kg a week, regardless of the selected speed.
  expect(getWeeksToGoal({ ...sedentaryWoman, targetWeight: 65 })).toBe(39);
  // At 55 kg, she burns less than 1,500 kcal.
  expect(getWeeksToGoal({ ...sedentaryWoman, weight: 55, targetWeight: 53 })).toBeUndefined();
});

test('returns no date if the weight would change less than half as fast at the end', () => {
  // She eats 110 kcal less than she burns, and burns 12 kcal less for each kilogram lost.
  const slowAnswers = { ...sedentaryWoman, weight: 90, speed: 0.1 };
  expect(getWeeksToGoal({ ...slowAnswers, targetWeight: 85.5 })).toBe(45);
  expect(getWeeksToGoal({ ...slowAnswers, targetWeight: 85 })).toBeUndefined();
  const usageTarget = UsageTarget.gainWeight;
  expect(getWeeksToGoal({ ...slowAnswers, usageTarget, targetWeight: 95 })).toBeUndefined();
});
