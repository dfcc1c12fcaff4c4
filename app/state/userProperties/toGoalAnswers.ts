import { type GoalAnswers } from '@/app/state/formulas/nutritionFormulas';
import { Gender } from './enums';
import { OnboardingGender } from './onboardingAnswers';
import { type UserProperties } from './types';

const GENDERS: Record<Gender, OnboardingGender> = {
  [Gender.male]: OnboardingGender.male,
  [Gender.female]: OnboardingGender.female,
};

/** The profile as the formulas read it: in the questionnaires' words. */
export const toGoalAnswers = ({ gender, ...profile }: Partial<UserProperties>): GoalAnswers => ({
  ...profile,
  gender: gender && GENDERS[gender],
  eatingDisorder: profile.onboardingData?.eatingDisorder,
});
