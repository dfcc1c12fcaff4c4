import {
  OnboardingExerciseFrequency,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import { type UserProperties } from '@/app/state/userProperties/types';
import { toProfile } from './applyOnboardingDataToStore';
import { type OnboardingData } from './OnboardingData';

const KEPT: (keyof OnboardingData)[] = [
  'achieve',
  'birthYear',
  'gender',
  'units',
  'height',
  'weight',
  'targetWeight',
  'activityLevel',
  'workouts',
  'speed',
  'weekends',
  'dietType',
  'firstMealTime',
  'lastMealTime',
  'addBurnedCalories',
  'stepGoal',
  'exercise',
  'training',
];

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
  return { ...Object.fromEntries(KEPT.map(key => [key, answers[key]])), workouts };
}

/** As after the whole questionnaire, but the food preferences stay: nobody was asked for them. */
export function toShortProfile(answers: OnboardingData): Partial<UserProperties> {
  const { eatingStyle, foodAllergies, ...profile } = toProfile(normalizeOnboardingData(answers));
  return profile;
}
