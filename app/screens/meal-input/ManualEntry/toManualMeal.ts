import { getDateTimeForDate } from '@/app/state/dates';
import { mapMacros, sanitizeMacros } from '@/app/state/formulas/macros';
import { type EditableMeal, MealDisplayMode, MealUnits } from '@/app/state/meals/types';
import { type NutritionKey } from '@/app/ui/fields';
import { type Portion, toGrams } from './portion';

export type Nutrition = Partial<Record<NutritionKey, number>>;

interface ManualMeal {
  name: string;
  portion: Portion;
  nutrition: Nutrition;
  isMetric: boolean;
  selectedDate?: string;
}

export function toManualMeal({
  name,
  portion,
  nutrition,
  isMetric,
  selectedDate,
}: ManualMeal): EditableMeal {
  const amount = toGrams(portion, isMetric);
  const macrosTotal = sanitizeMacros(nutrition);

  return {
    datetime: getDateTimeForDate(selectedDate),
    name,
    amount,
    amountPerServing: portion.mode === MealDisplayMode.serving ? portion.servingWeight : amount,
    units: MealUnits.g,
    displayMode: portion.mode,
    macrosTotal,
    macrosPerUnit: mapMacros(nutrient => macrosTotal[nutrient] / amount),
  };
}
