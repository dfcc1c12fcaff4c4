import { type PlanAnswers } from '../pages/plan/getWeeksToGoal';
import { type OnboardingData } from './OnboardingData';
import { settleAnswers } from './settleAnswers';

/** The answers as the formulas read them. */
export const toPlanAnswers = (answers: OnboardingData): PlanAnswers => ({
  ...settleAnswers(answers),
  usageTarget: answers.achieve,
});
