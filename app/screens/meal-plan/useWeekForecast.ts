import { useTranslation } from 'react-i18next';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { getTDEE, getAverageCheatMealSurplus } from '@/app/state/formulas/nutritionFormulas';
import { type ResolvedPlanDay } from '@/app/state/mealPlan/MealPlanGenerator';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { toCalorieGoalInput } from '@/app/state/userProperties/toCalorieGoalInput';
import { WeightForecast, WeightForecastUtils } from './WeightForecastUtils';

/** What the plan's meals and the days of eating more do to the weight in a week, if that is worth a line. */
export function useWeekForecast(days: readonly ResolvedPlanDay[]): string | undefined {
  const { t } = useTranslation();
  const profile = useAppSelector(Selectors.UserProperties.getState);
  const isWeightLossAllowed = useAppSelector(Selectors.Global.selectCanPromoteWeightLoss);
  const current = useAppSelector(Selectors.Weights.selectCurrentWeight)?.value;
  const { usageTarget, targetWeight, speed, isMetric, calorieNorm } = profile;
  const answers = toCalorieGoalInput(profile);
  const weight = current ?? profile.weight;
  const forecast = WeightForecastUtils.getWeightForecast(usageTarget, weight, targetWeight);
  const value = WeightForecastUtils.getForecastValue({
    forecast,
    speed,
    isMetric,
    energyNeed: getTDEE({ ...answers, weight }),
    plannedKcal:
      days.reduce((sum, day) => sum + day.kcal, 0) / days.length +
      getAverageCheatMealSurplus(answers, calorieNorm),
  });

  // The first plan is made just after the screen has opened.
  if (!days.length || forecast === WeightForecast.none || value === undefined) return undefined;
  if (forecast === WeightForecast.loss && !isWeightLossAllowed) return undefined;
  const text = t(`mealPlan.forecast.${forecast}`, {
    value,
    unit: WeightUtils.getUnit(t, isMetric),
  });
  // The figure doesn't part from its sign and unit.
  return text.replace(/≈ (\S+) /, '≈\u00a0$1\u00a0');
}
