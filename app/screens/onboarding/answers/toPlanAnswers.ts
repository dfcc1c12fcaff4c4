import { type GoalAnswers } from '@/app/state/formulas/nutritionFormulas';
import { type PlanAnswers } from '../pages/plan/getWeeksToGoal';
import { type OnboardingData } from './OnboardingData';
import { settleAnswers } from './settleAnswers';

/** The answers that count for the goal, by the questionnaires' names. */
export type CountedAnswer = Exclude<keyof GoalAnswers, 'usageTarget'> | 'achieve';

/** The answers as the formulas read them. */
export const toPlanAnswers = (answers: OnboardingData): PlanAnswers => ({
  ...settleAnswers(answers),
  usageTarget: answers.achieve,
});
