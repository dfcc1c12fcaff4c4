import { type UserProperties } from '@/app/state/userProperties/types';
import { toProfile } from './applyOnboardingDataToStore';
import { type OnboardingData } from './OnboardingData';
import { type CalorieGoalAnswerKey } from './toCalorieGoalAnswers';

const KEPT: Record<CalorieGoalAnswerKey, true> & { [key in keyof OnboardingData]?: true } = {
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

/** As after the whole questionnaire, but the food preferences stay: nobody was asked for them. */
export function toShortProfile(answers: OnboardingData): Partial<UserProperties> {
  const kept = Object.entries(answers).filter(([key]) => key in KEPT);
  const { eatingStyle, foodAllergies, ...profile } = toProfile(Object.fromEntries(kept));
  return profile;
}
