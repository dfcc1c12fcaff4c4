import { type CalorieGoalInput } from '@/app/state/formulas/nutritionFormulas';
import { Gender } from './enums';
import { OnboardingGender } from './onboardingAnswers';
import { type UserProperties } from './types';

const GENDERS: Record<Gender, OnboardingGender> = {
  [Gender.male]: OnboardingGender.male,
  [Gender.female]: OnboardingGender.female,
};

/** Converts the profile to the values of the questionnaires, which the formulas use. */
export const toCalorieGoalInput = ({
  gender,
  saferGoalAnswer,
  ...profile
}: Partial<UserProperties>): CalorieGoalInput => ({
  ...profile,
  // An accepted goal has no deficit at that weight, so cheat meals add nothing to it.
  weight:
    saferGoalAnswer && saferGoalAnswer.acceptedGoal === profile.calorieNorm
      ? saferGoalAnswer.weight
      : profile.weight,
  gender: gender && GENDERS[gender],
  eatingDisorder: profile.onboardingData?.eatingDisorder,
});
