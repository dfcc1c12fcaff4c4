import { type WidgetCaloriesState } from '@/platform/widget';
import { getMacronutrients } from '@/app/state/formulas/nutritionFormulas';
import { type MealsDiaryDay } from '@/app/state/meals/types';
import { type UserProperties } from '@/app/state/userProperties/types';

const NOTHING_EATEN = { kcal: 0, carbs: 0, protein: 0, fats: 0 };

/** Days without an entry in the diary use the current goals. */
export function getWidgetState(
  day: MealsDiaryDay | undefined,
  profile: Pick<UserProperties, 'calorieNorm' | 'dietType' | 'customDietValues'>,
): WidgetCaloriesState {
  const calorieNorm = day?.kcalNorm ?? profile.calorieNorm;
  const goals = getMacronutrients(profile.dietType, calorieNorm, profile.customDietValues);
  const { kcal, carbs, protein, fats } = day?.macrosTotal ?? NOTHING_EATEN;

  return {
    calories: kcal,
    calorieNorm,
    carbs,
    carbsNorm: goals.carbs,
    protein,
    proteinNorm: goals.protein,
    fats,
    fatsNorm: goals.fat,
  };
}
