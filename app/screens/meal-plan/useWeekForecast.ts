import { useTranslation } from 'react-i18next';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { getTDEE, getAverageCheatMealSurplus } from '@/app/state/formulas/nutritionFormulas';
import { type ResolvedPlanDay } from '@/app/state/mealPlan/MealPlanGenerator';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { toCalorieGoalInput } from '@/app/state/userProperties/toCalorieGoalInput';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { WeightForecast, WeightForecastUtils } from './WeightForecastUtils';

/** Formats the expected weekly weight change. Undefined if there is none to show. */
export function useWeekForecast(days: readonly ResolvedPlanDay[]): string | undefined {
  const { t } = useTranslation();
  const today = useTodayDate();
  const profile = useAppSelector(Selectors.UserProperties.getState);
  const isWeightLossAllowed = useAppSelector(state =>
    Selectors.Global.selectCanPromoteWeightLoss(state, today),
  );
  const current = useAppSelector(state =>
    Selectors.Weights.selectCurrentWeight(state, today),
  )?.value;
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

  // The first plan is generated after the first render.
  if (!days.length || forecast === WeightForecast.none || value === undefined) return undefined;
  if (forecast === WeightForecast.loss && !isWeightLossAllowed) return undefined;
  const text = t(`mealPlan.forecast.${forecast}`, {
    value,
    unit: WeightUtils.getUnit(t, isMetric),
  });
  // Non-breaking spaces keep the number together with its sign and unit.
  return text.replace(/≈ (\S+) /, '≈\u00a0$1\u00a0');
}
