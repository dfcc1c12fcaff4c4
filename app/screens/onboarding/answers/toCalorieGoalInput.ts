import { type CalorieGoalInput } from '@/app/state/formulas/nutritionFormulas';
import { type OnboardingData } from './OnboardingData';
import { normalizeAnswers } from './normalizeAnswers';

/** Answers that affect the calorie goal and are part of every questionnaire. */
export type CalorieGoalAnswerKey =
  Exclude<keyof CalorieGoalInput, 'usageTarget' | 'eatingDisorder'> | 'achieve';

export const toCalorieGoalInput = (answers: OnboardingData): CalorieGoalInput => ({
  ...normalizeAnswers(answers),
  usageTarget: answers.achieve,
});
