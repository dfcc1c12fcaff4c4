import { isAimHealthy } from '@/app/state/formulas/care';
import { Course, getCourse } from '@/app/state/formulas/courses';
import {
  DEFAULT_SPEED,
  getPlannedPace,
  type GoalAnswers,
} from '@/app/state/formulas/nutritionFormulas';
import { type OnboardingEatingDisorder } from '@/app/state/userProperties/onboardingAnswers';

/** Weeks for which a pace slower than the chosen one is worth a promise. */
const LONGEST = 104;

/** Counting in tenths of kilograms leaves remains: 2.4 / 0.8 is a little more than 3. */
const wholeWeeks = (weeks: number) => Math.ceil(Number(weeks.toFixed(6)));

export interface PlanAnswers extends GoalAnswers {
  targetWeight?: number;
  eatingDisorder?: OnboardingEatingDisorder;
}

/** When the weight can be where the person wants it; nothing where nobody could promise that. */
export function getWeeksToGoal(answers: PlanAnswers): number | undefined {
  const { usageTarget, weight = 0, targetWeight, speed = DEFAULT_SPEED } = answers;
  if (!targetWeight || !isAimHealthy(answers)) return undefined;
  const isGain = getCourse(usageTarget) === Course.gain;
  const difference = isGain ? targetWeight - weight : weight - targetWeight;
  const pace = getPlannedPace(answers);
  if (difference <= 0 || pace <= 0) return undefined;
  const weeks = wholeWeeks(difference / pace);
  return pace >= speed || weeks <= LONGEST ? weeks : undefined;
}
