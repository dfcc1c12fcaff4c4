import { type CalorieGoalInput } from '@/app/state/formulas/nutritionFormulas';
import { type OnboardingData } from './OnboardingData';
import { normalizeAnswers } from './normalizeAnswers';

/** The answers that count for the goal and that all questionnaires ask for, by their names. */
export type CalorieGoalAnswerKey =
  Exclude<keyof CalorieGoalInput, 'usageTarget' | 'eatingDisorder'> | 'achieve';

/** The answers as the formulas read them. */
export const toCalorieGoalAnswers = (answers: OnboardingData): CalorieGoalInput => ({
  ...normalizeAnswers(answers),
  usageTarget: answers.achieve,
});
