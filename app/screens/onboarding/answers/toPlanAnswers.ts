import { type GoalAnswers } from '@/app/state/formulas/nutritionFormulas';
import { type OnboardingData } from './OnboardingData';
import { settleAnswers } from './settleAnswers';

/** The answers that count for the goal and that all questionnaires ask for, by their names. */
export type CountedAnswer =
  Exclude<keyof GoalAnswers, 'usageTarget' | 'eatingDisorder'> | 'achieve';

/** The answers as the formulas read them. */
export const toPlanAnswers = (answers: OnboardingData): GoalAnswers => ({
  ...settleAnswers(answers),
  usageTarget: answers.achieve,
});
