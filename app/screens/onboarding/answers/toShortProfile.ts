/*
 * Builds a profile by running `toProfile` on a filtered copy of the answers, then takes two food
 * properties out of the result.
 */
import { type UserProperties } from '@/app/state/userProperties/types';
import { toProfile } from './applyOnboardingDataToStore';
import { type OnboardingData } from './OnboardingData';
import { type CalorieGoalAnswerKey } from './toCalorieGoalInput';

/**
 * The `Record` part makes a key of `CalorieGoalAnswerKey` that isn't listed a compile error; other
 * answers are optional here.
 */
const SHORT_ANSWER_KEYS: Record<CalorieGoalAnswerKey, true> & {
  [key in keyof OnboardingData]?: true;
} = {
  achieve: true,
  birthYear: true,
  gender: true,
  units: true,
  height: true,
  weight: true,
  targetWeight: true,
  activityLevel: true,
  workouts: true,
  speed: true,
  weekends: true,
  dietType: true,
  firstMealTime: true,
  lastMealTime: true,
  addBurnedCalories: true,
  stepGoal: true,
  exercise: true,
  training: true,
};

/** Like `toProfile`, but without food preferences, which aren't part of the short questionnaire. */
export function toShortProfile(answers: OnboardingData): Partial<UserProperties> {
  const shortAnswers = Object.entries(answers).filter(([key]) => key in SHORT_ANSWER_KEYS);
  // Filtering the answers doesn't decide which properties `toProfile` sets, so these two are also
  // removed from its result.
  const { eatingStyle, foodAllergies, ...profile } = toProfile(Object.fromEntries(shortAnswers));
  return profile;
}
