import {
  OnboardingExerciseFrequency,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import { type UserProperties } from '@/app/state/userProperties/types';
import { toProfile } from './applyOnboardingDataToStore';
import { type OnboardingData } from './OnboardingData';
import { type CountedAnswer } from './toPlanAnswers';

const KEPT: Record<CountedAnswer, true> & { [key in keyof OnboardingData]?: true } = {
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

/** Both questions weigh the same in the formulas. */
const WORKOUTS: Record<OnboardingExerciseFrequency, OnboardingWorkouts> = {
  [OnboardingExerciseFrequency.zero]: OnboardingWorkouts.rarelyOrNever,
  [OnboardingExerciseFrequency.oneToThree]: OnboardingWorkouts.sometimes,
  [OnboardingExerciseFrequency.fourToSix]: OnboardingWorkouts.regularly,
  [OnboardingExerciseFrequency.sevenPlus]: OnboardingWorkouts.regularly,
};

/** The answers that the short questionnaire keeps, with what they say about workouts. */
export function normalizeOnboardingData(answers: OnboardingData): OnboardingData {
  const { exercise, workouts = exercise && WORKOUTS[exercise] } = answers;
  const kept = Object.entries(answers).filter(([key]) => key in KEPT);
  return { ...Object.fromEntries(kept), workouts };
}

/** As after the whole questionnaire, but the food preferences stay: nobody was asked for them. */
export function toShortProfile(answers: OnboardingData): Partial<UserProperties> {
  const { eatingStyle, foodAllergies, ...profile } = toProfile(normalizeOnboardingData(answers));
  return profile;
}
