import { type TFunction } from 'i18next';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { DEFAULT_SPEED } from '@/app/state/formulas/nutritionFormulas';
import { UsageTarget } from '@/app/state/userProperties/enums';
import { OnboardingUnits } from '@/app/state/userProperties/onboardingAnswers';
import { Course, getCourse } from '@/app/state/formulas/courses';
import { type OnboardingData } from './OnboardingData';

/** What the weight does within a period that begins with its days, as in "7 days in a row". */
export function getTrackNutritionWeightLabel(
  t: TFunction,
  period: string,
  { achieve = UsageTarget.maintainCurrentWeight, speed = DEFAULT_SPEED, units }: OnboardingData,
): string | undefined {
  const course = getCourse(achieve);
  if (course === Course.keep) return undefined;
  const isMetric = units !== OnboardingUnits.imperial;
  const weekly = isMetric ? speed : WeightUtils.weightToConvert(speed, isMetric);
  const change = ((weekly / 7) * parseInt(period, 10)).toFixed(1).replace('.', ',');
  return `${course === Course.gain ? '+' : '-'}${change} ${WeightUtils.getMetric(t, isMetric)}`;
}
