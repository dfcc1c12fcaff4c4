import { WeightDirection, getWeightDirection } from '@/app/state/formulas/weightDirection';
import {
  getProjectedWeeklyChange,
  type CalorieGoalInput,
} from '@/app/state/formulas/nutritionFormulas';

/** Floating-point errors would add a week: 2.4 / 0.8 is slightly more than 3. */
const roundUpWeeks = (weeks: number) => Math.ceil(Number(weeks.toFixed(6)));

/**
 * Returns the weeks until the target weight is reached, or `undefined` if they can't be predicted.
 * The change slows down, because a lighter body burns fewer calories and a heavier one more. If it
 * were less than half as fast at the target weight, the predicted date would be too early.
 */
export function getWeeksToGoal(answers: CalorieGoalInput): number | undefined {
  const { usageTarget, weight = 0, targetWeight } = answers;
  if (!targetWeight) return undefined;
  const isGain = getWeightDirection(usageTarget) === WeightDirection.gain;
  const difference = isGain ? targetWeight - weight : weight - targetWeight;
  const weeklyChange = getProjectedWeeklyChange(answers);
  if (difference <= 0 || weeklyChange <= 0) return undefined;
  return getProjectedWeeklyChange(answers, targetWeight) < weeklyChange / 2
    ? undefined
    : roundUpWeeks(difference / weeklyChange);
}
