import {
  DAILY_KCAL_PER_WEEKLY_KG,
  DEFAULT_SPEED,
  getCalculatedMacros,
  getEnergyNeed,
  type GoalAnswers,
} from '@/app/state/formulas/nutritionFormulas';
import { Course, getCourse } from '@/app/state/formulas/courses';

const LONGEST = 104;

/** Counting in tenths of kilograms leaves remains: 2.4 / 0.8 is a little more than 3. */
const wholeWeeks = (weeks: number) => Math.ceil(Number(weeks.toFixed(6)));

/** The pace that the least goal allows, where that takes the place of the one asked for. */
function getForcedPace(answers: GoalAnswers, pace: number): number | undefined {
  const need = getEnergyNeed(answers);
  const { dci } = getCalculatedMacros(answers);
  const isForced = dci > Math.round(need - pace * DAILY_KCAL_PER_WEEKLY_KG);
  return isForced ? (need - dci) / DAILY_KCAL_PER_WEEKLY_KG : undefined;
}

/** When the weight can be where the person wants it; nothing where nobody could promise that. */
export function getWeeksToGoal(answers: GoalAnswers & { targetWeight?: number }) {
  const { usageTarget, weight = 0, targetWeight, speed = DEFAULT_SPEED } = answers;
  const course = getCourse(usageTarget);
  if (course === Course.keep || !targetWeight || speed <= 0) return undefined;
  const difference = course === Course.gain ? targetWeight - weight : weight - targetWeight;
  if (difference <= 0) return undefined;
  const forcedPace = course === Course.lose ? getForcedPace(answers, speed) : undefined;
  if (forcedPace === undefined) return wholeWeeks(difference / speed);
  const weeks = wholeWeeks(difference / forcedPace);
  return forcedPace > 0 && weeks <= LONGEST ? weeks : undefined;
}
