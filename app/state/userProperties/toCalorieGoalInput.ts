import { type CalorieGoalInput } from '@/app/state/formulas/nutritionFormulas';
import { Gender } from './enums';
import { OnboardingGender } from './onboardingAnswers';
import { type UserProperties } from './types';

const GENDERS: Record<Gender, OnboardingGender> = {
  [Gender.male]: OnboardingGender.male,
  [Gender.female]: OnboardingGender.female,
};

/** The weight that the goal maintains since the app raised it, until the user sets another goal. */
export const getMaintainedWeight = ({ calorieNorm, goalChange }: Partial<UserProperties>) =>
  goalChange?.to === calorieNorm ? goalChange?.weight : undefined;

/** The profile as the formulas read it: in the questionnaires' words. */
export const toCalorieGoalInput = ({
  gender,
  ...profile
}: Partial<UserProperties>): CalorieGoalInput => ({
  ...profile,
  weight: getMaintainedWeight(profile) ?? profile.weight,
  gender: gender && GENDERS[gender],
  eatingDisorder: profile.onboardingData?.eatingDisorder,
});
