import { type TFunction } from 'i18next';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { WeightDirection, getWeightDirection } from '@/app/state/formulas/weightDirection';
import { getProjectedWeeklyChange } from '@/app/state/formulas/nutritionFormulas';
import { OnboardingUnits } from '@/app/state/userProperties/onboardingAnswers';
import { type OnboardingData } from './OnboardingData';
import { toCalorieGoalInput } from './toCalorieGoalInput';

/** Planned change in a period like "7 days in a row": "-0,5 kg", with a comma in all languages. */
export function getTrackNutritionWeightLabel(
  t: TFunction,
  period: string,
  answers: OnboardingData,
): string | undefined {
  if (!answers.achieve) return undefined;
  const isMetric = answers.units !== OnboardingUnits.imperial;
  const weeklyChange = getProjectedWeeklyChange(toCalorieGoalInput(answers));
  const displayedWeeklyChange = isMetric
    ? weeklyChange
    : WeightUtils.toDisplayWeight(weeklyChange, isMetric);
  const change = ((displayedWeeklyChange / 7) * parseInt(period, 10)).toFixed(1);
  if (Number(change) <= 0) return undefined;
  const sign = getWeightDirection(answers.achieve) === WeightDirection.gain ? '+' : '-';
  return `${sign}${change.replace('.', ',')} ${WeightUtils.getUnit(t, isMetric)}`;
}
