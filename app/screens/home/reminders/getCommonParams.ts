import { type Dayjs } from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { convertUnits } from '@/app/state/formulas/convertUnits';
import { round } from '@/app/state/formulas/MathUtils';
import { NutritionCalculator } from '@/app/state/formulas/NutritionCalculator';
import { type Diary } from './selectNewUserData';

/** Returns placeholder values about the day on which the reminder fires. */
export function getCommonParams(diary: Diary, fireTime: Dayjs, goalWeight: string) {
  const day = toDayKey(fireTime);
  // The goal can include burned calories, which can have fractions.
  const caloriesTotal = Math.round(NutritionCalculator.getDCIForDate(day));
  const eaten = diary[day]?.macrosTotal.kcal ?? 0;
  return { caloriesLeft: Math.max(caloriesTotal - eaten, 0), caloriesTotal, goalWeight };
}

export function formatGoalWeight(targetWeight: number | undefined, isMetric: boolean): string {
  if (!targetWeight) return '';
  const unit = isMetric ? 'kg' : 'lb';
  return `${round(convertUnits(targetWeight, 'kg', unit), 1)} ${unit}`;
}
