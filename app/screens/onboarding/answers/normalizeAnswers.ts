import { WeightDirection, getWeightDirection } from '@/app/state/formulas/weightDirection';
import { DEFAULT_SPEED } from '@/app/state/formulas/nutritionFormulas';
import {
  OnboardingExerciseFrequency,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import { getWheelConfig, OnboardingWheelPickerMode } from '@/app/ui/pageEngine/getWheelConfig';
import { WEIGHT_MAX, WEIGHT_MIN } from '@/app/ui/pickers/bodyLimits';
import { clampPace, getFastestPace } from '../pages/speed/paces';
import { getDefaultWeight } from './defaults';
import { type OnboardingData } from './OnboardingData';

/** Which weights can be aimed for: to lose or to gain, only those on that side of today's. */
export function getTargetRange(answers: OnboardingData) {
  const weight = answers.weight || getDefaultWeight(answers);
  const course = getWeightDirection(answers.achieve);
  return {
    mode: OnboardingWheelPickerMode.weight,
    minValue: WEIGHT_MIN,
    maxValue: WEIGHT_MAX,
    above: course === WeightDirection.gain ? weight : undefined,
    below: course === WeightDirection.lose ? weight : undefined,
    defaultValue: weight,
  };
}

/** The weight on which an untouched wheel stands; `told` is what was aimed for before. */
function getDefaultTargetWeight(answers: OnboardingData, told?: number) {
  const range = getTargetRange(answers);
  const isToStay = getWeightDirection(answers.achieve) === WeightDirection.keep;
  const value = (isToStay ? undefined : told) ?? range.defaultValue;
  return getWheelConfig({ ...range, units: answers.units, value }).answer;
}

/**
 * Takes the weight to aim for along when another answer changes: one that nobody has chosen, and
 * whatever was aimed for once the goal is to stay as one is. All others only keep to their side. What was
 * told on the web comes back with its goal: nobody is asked for it again.
 */
export function adjustTargetWeight(
  answers: OnboardingData,
  before: OnboardingData,
  told?: number,
): OnboardingData {
  const { targetWeight } = before;
  if (targetWeight === undefined || answers.targetWeight !== targetWeight) return answers;
  const isNewAim = answers.achieve !== before.achieve || answers.weight !== before.weight;
  const isToStay = isNewAim && getWeightDirection(answers.achieve) === WeightDirection.keep;
  const follows = isToStay || targetWeight === getDefaultTargetWeight(before);
  return follows ? { ...answers, targetWeight: getDefaultTargetWeight(answers, told) } : answers;
}

/** Both questions weigh the same in the formulas. */
const WORKOUTS: Record<OnboardingExerciseFrequency, OnboardingWorkouts> = {
  [OnboardingExerciseFrequency.zero]: OnboardingWorkouts.rarelyOrNever,
  [OnboardingExerciseFrequency.oneToThree]: OnboardingWorkouts.sometimes,
  [OnboardingExerciseFrequency.fourToSix]: OnboardingWorkouts.regularly,
  [OnboardingExerciseFrequency.sevenPlus]: OnboardingWorkouts.regularly,
};

/**
 * Brings what was answered for another goal, on the web or in the short questionnaire to where this goal's
 * own pages would have it.
 */
export function normalizeAnswers(answers: OnboardingData): OnboardingData {
  const { achieve, speed, targetWeight, units, exercise } = answers;
  const course = getWeightDirection(achieve);
  const settled = { ...answers };
  if (exercise) settled.workouts ??= WORKOUTS[exercise];
  if (speed !== undefined) {
    // A fast pace allows for much more on some days, and would make a weight grow that is to stay.
    settled.speed =
      course === WeightDirection.keep ? DEFAULT_SPEED : clampPace(speed, getFastestPace(course));
  }
  if (targetWeight !== undefined) {
    const wheel = getWheelConfig({ ...getTargetRange(answers), units, value: targetWeight });
    settled.targetWeight = wheel.answer;
  }
  return settled;
}
