import { type CalorieGoalInput } from '@/app/state/formulas/nutritionFormulas';
import { type OnboardingData } from './OnboardingData';
import { settleAnswers } from './settleAnswers';

/** The answers that count for the goal and that all questionnaires ask for, by their names. */
export type CountedAnswer =
  Exclude<keyof CalorieGoalInput, 'usageTarget' | 'eatingDisorder'> | 'achieve';

/** The answers as the formulas read them. */
export const toPlanAnswers = (answers: OnboardingData): CalorieGoalInput => ({
  ...settleAnswers(answers),
  usageTarget: answers.achieve,
});
