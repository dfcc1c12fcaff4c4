import { WeightDirection, getWeightDirection } from '@/app/state/formulas/weightDirection';
import {
  getProjectedWeeklyChange,
  type CalorieGoalInput,
} from '@/app/state/formulas/nutritionFormulas';

/** Counting in tenths of kilograms leaves remains: 2.4 / 0.8 is a little more than 3. */
const wholeWeeks = (weeks: number) => Math.ceil(Number(weeks.toFixed(6)));

/**
 * When the weight can be where the person wants it; nothing where nobody could promise that. A body needs
 * the less the lighter it is: whoever loses half of their pace on the way, or more, comes much later.
 */
export function getWeeksToGoal(answers: CalorieGoalInput): number | undefined {
  const { usageTarget, weight = 0, targetWeight } = answers;
  if (!targetWeight) return undefined;
  const isGain = getWeightDirection(usageTarget) === WeightDirection.gain;
  const difference = isGain ? targetWeight - weight : weight - targetWeight;
  const pace = getProjectedWeeklyChange(answers);
  if (difference <= 0 || pace <= 0) return undefined;
  return getProjectedWeeklyChange(answers, targetWeight) < pace / 2
    ? undefined
    : wholeWeeks(difference / pace);
}
