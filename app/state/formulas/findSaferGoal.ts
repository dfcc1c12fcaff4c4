import { UsageTarget } from '@/app/state/userProperties/enums';
import {
  type CalorieGoalInput,
  getAverageCheatMealSurplus,
  getCalculatedMacros,
  getTDEE,
} from './nutritionFormulas';
import { getLowestHealthyWeight, isHealthyWeight } from './weightLossSafety';

/** Normal variation of a weight from day to day, in kilograms. */
const WEIGHT_FLUCTUATION = 1;

/**
 * Returns the calorie goal that maintains the current weight if the user's goal is too low: it makes
 * an underweight user lose more weight, or leads to an underweight target.
 */
export function findSaferGoal(
  profile: CalorieGoalInput,
  currentWeight: number | undefined,
  goal: number,
): number | undefined {
  const { height, targetWeight } = profile;
  if (!currentWeight || !height) return undefined;
  if (isHealthyWeight(currentWeight, height) && isHealthyWeight(targetWeight, height))
    return undefined;

  const lowestWeight = Math.min(currentWeight, getLowestHealthyWeight(height)) - WEIGHT_FLUCTUATION;
  const averageGoal = goal + getAverageCheatMealSurplus(profile, goal);
  if (averageGoal >= getTDEE({ ...profile, weight: lowestWeight })) return undefined;

  const usageTarget = UsageTarget.maintainCurrentWeight;
  return getCalculatedMacros({ ...profile, weight: currentWeight, usageTarget }).dci;
}
