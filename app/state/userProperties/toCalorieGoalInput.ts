import { type CalorieGoalInput } from '@/app/state/formulas/nutritionFormulas';
import { Gender } from './enums';
import { OnboardingGender } from './onboardingAnswers';
import { type UserProperties } from './types';

const GENDERS: Record<Gender, OnboardingGender> = {
  [Gender.male]: OnboardingGender.male,
  [Gender.female]: OnboardingGender.female,
};

/** The weight that an automatically raised goal maintains, until the user sets another goal. */
export const getMaintainedWeight = ({ calorieNorm, goalChange }: Partial<UserProperties>) =>
  goalChange?.to === calorieNorm ? goalChange?.weight : undefined;

/** Converts the profile to the values of the questionnaires, which the formulas use. */
export const toCalorieGoalInput = ({
  gender,
  ...profile
}: Partial<UserProperties>): CalorieGoalInput => ({
  ...profile,
  weight: getMaintainedWeight(profile) ?? profile.weight,
  gender: gender && GENDERS[gender],
  eatingDisorder: profile.onboardingData?.eatingDisorder,
});
