import { type UsageTarget } from '@/app/state/userProperties/enums';
import { OnboardingEatingDisorder } from '@/app/state/userProperties/onboardingAnswers';
import { WeightDirection, getWeightDirection } from './weightDirection';

const MIN_ADULT_AGE = 18;
const MIN_HEALTHY_BMI = 18.5;

interface Person {
  birthYear?: number;
  eatingDisorder?: OnboardingEatingDisorder;
}

/** Never prompt these users to lose weight, fast or weigh in. */
export const isWeightLossUnsafe = ({ birthYear = 0, eatingDisorder }: Person): boolean =>
  new Date().getFullYear() - birthYear < MIN_ADULT_AGE ||
  eatingDisorder === OnboardingEatingDisorder.yes;

export interface WeightGoal extends Person {
  usageTarget?: UsageTarget;
  weight?: number;
  targetWeight?: number;
  height?: number;
}

/** In kilograms, for a height in centimetres. */
export const getLowestHealthyWeight = (height: number): number =>
  MIN_HEALTHY_BMI * (height / 100) ** 2;

/** A missing weight or height counts as healthy. */
export const isHealthyWeight = (kilograms?: number, height?: number): boolean =>
  !kilograms || !height || kilograms >= getLowestHealthyWeight(height);

/** Whether the app may encourage the goal and predict when it is reached. */
export function isWeightGoalHealthy({
  usageTarget,
  height,
  weight,
  targetWeight,
  ...person
}: WeightGoal) {
  const direction = getWeightDirection(usageTarget);
  if (direction === WeightDirection.gain) return true;
  if (direction === WeightDirection.lose && isWeightLossUnsafe(person)) return false;
  return isHealthyWeight(
    direction === WeightDirection.keep ? weight : (targetWeight ?? weight),
    height,
  );
}
