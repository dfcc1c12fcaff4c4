/*
 * Checks that the short questionnaire gives the same calorie norm as the full one for matching
 * answers, and that it leaves food preferences out. Both tests spread the shared `answers` and
 * change only the answer they are about.
 */
import { expect, test } from 'vitest';
import { DietType, EatingStyle, UsageTarget } from '@/app/state/userProperties/enums';
import {
  OnboardingActivityLevel,
  OnboardingExerciseFrequency,
  OnboardingGender,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import { toProfile } from './applyOnboardingDataToStore';
import { type OnboardingData } from './OnboardingData';
import { toShortProfile } from './toShortProfile';

const answers: OnboardingData = {
  gender: OnboardingGender.female,
  birthYear: 1990,
  height: 165,
  weight: 60,
  speed: 0.5,
  achieve: UsageTarget.gainWeight,
  activityLevel: OnboardingActivityLevel.active,
  dietType: DietType.keto,
};

const { zero, oneToThree, fourToSix, sevenPlus } = OnboardingExerciseFrequency;
const { rarelyOrNever, sometimes, regularly } = OnboardingWorkouts;

// The two highest frequencies both count as `regularly`, so the four frequencies fall into three
// kinds of workouts.
test.each([
  [zero, rarelyOrNever],
  [oneToThree, sometimes],
  [fourToSix, regularly],
  [sevenPlus, regularly],
])('exercise frequency %s counts as "%s" in the full questionnaire', (exercise, workouts) => {
  const profile = toShortProfile({ ...answers, exercise });
  expect(profile).toMatchObject({ workouts, onboardingData: { exercise, workouts } });
  // Compares with the result of `toProfile` rather than a fixed number, so the test survives a
  // change of the formulas.
  expect(profile.calorieNorm).toBe(toProfile({ ...answers, workouts }).calorieNorm);
});

test('doesn’t overwrite food preferences, which aren’t part of the short questionnaire', () => {
  // The preference is passed in on purpose, to prove that it's dropped even when answered.
  const profile = toShortProfile({ ...answers, foodPreferences: EatingStyle.vegan });
  expect(profile).not.toHaveProperty('eatingStyle');
  expect(profile).not.toHaveProperty('foodAllergies');
  expect(profile.onboardingData).not.toHaveProperty('foodPreferences');
});
