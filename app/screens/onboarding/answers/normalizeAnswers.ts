import { WeightDirection, getWeightDirection } from '@/app/state/formulas/weightDirection';
import { DEFAULT_SPEED } from '@/app/state/formulas/nutritionFormulas';
import {
  OnboardingExerciseFrequency,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import { getWheelConfig, OnboardingWheelPickerMode } from '@/app/ui/pageEngine/getWheelConfig';
import { WEIGHT_MAX, WEIGHT_MIN } from '@/app/ui/pickers/bodyLimits';
import { clampSpeed, getMaxSpeed } from '../pages/speed/weightChangeSpeed';
import { getDefaultWeight } from './defaults';
import { type OnboardingData } from './OnboardingData';

/** Target weights have to be below the current weight to lose, and above it to gain. */
export function getTargetRange(answers: OnboardingData) {
  const weight = answers.weight || getDefaultWeight(answers);
  const direction = getWeightDirection(answers.achieve);
  return {
    mode: OnboardingWheelPickerMode.weight,
    minValue: WEIGHT_MIN,
    maxValue: WEIGHT_MAX,
    above: direction === WeightDirection.gain ? weight : undefined,
    below: direction === WeightDirection.lose ? weight : undefined,
    defaultValue: weight,
  };
}

/** The initial value of the picker. `webTarget` was selected on the website. */
function getDefaultTargetWeight(answers: OnboardingData, webTarget?: number) {
  const range = getTargetRange(answers);
  const isMaintaining = getWeightDirection(answers.achieve) === WeightDirection.keep;
  const value = (isMaintaining ? undefined : webTarget) ?? range.defaultValue;
  return getWheelConfig({ ...range, units: answers.units, value }).answer;
}

/**
 * Updates the target weight when other answers change, if the user has kept its default value or
 * wants to maintain their weight. Returning to the goal from the website restores its `webTarget`.
 */
export function adjustTargetWeight(
  answers: OnboardingData,
  previousAnswers: OnboardingData,
  webTarget?: number,
): OnboardingData {
  const { targetWeight } = previousAnswers;
  if (targetWeight === undefined || answers.targetWeight !== targetWeight) return answers;
  const isGoalOrWeightChanged =
    answers.achieve !== previousAnswers.achieve || answers.weight !== previousAnswers.weight;
  const isMaintaining =
    isGoalOrWeightChanged && getWeightDirection(answers.achieve) === WeightDirection.keep;
  const usesDefault = isMaintaining || targetWeight === getDefaultTargetWeight(previousAnswers);
  return usesDefault
    ? { ...answers, targetWeight: getDefaultTargetWeight(answers, webTarget) }
    : answers;
}

/** The answers of the full questionnaire, by the equivalent ones of the short questionnaire. */
const WORKOUTS: Record<OnboardingExerciseFrequency, OnboardingWorkouts> = {
  [OnboardingExerciseFrequency.zero]: OnboardingWorkouts.rarelyOrNever,
  [OnboardingExerciseFrequency.oneToThree]: OnboardingWorkouts.sometimes,
  [OnboardingExerciseFrequency.fourToSix]: OnboardingWorkouts.regularly,
  [OnboardingExerciseFrequency.sevenPlus]: OnboardingWorkouts.regularly,
};

/** Adjusts answers that were given for another goal or in another questionnaire. */
export function normalizeAnswers(answers: OnboardingData): OnboardingData {
  const { achieve, speed, targetWeight, units, exercise } = answers;
  const direction = getWeightDirection(achieve);
  const normalized = { ...answers };
  if (exercise) normalized.workouts ??= WORKOUTS[exercise];
  if (speed !== undefined) {
    // For maintaining weight, a high speed would allow too many calories on cheat meal days.
    normalized.speed =
      direction === WeightDirection.keep
        ? DEFAULT_SPEED
        : clampSpeed(speed, getMaxSpeed(direction));
  }
  if (targetWeight !== undefined) {
    const wheel = getWheelConfig({ ...getTargetRange(answers), units, value: targetWeight });
    normalized.targetWeight = wheel.answer;
  }
  return normalized;
}
