import { globalSelectors } from '@/app/state/globalSelectors';
import { store } from '@/app/state/store';
import {
  getActivityLevelModifier,
  getBMR,
  getCalculatedMacros,
  getCheatMealBonus,
  getMacronutrients,
  getWorkoutModifier,
} from './nutritionFormulas';

/**
 * Turns answers into goals, and tells the goal of a day from the store as it is at the time of the
 * call. A component that shows a goal reads it through `Selectors.Global` instead, so that it is drawn
 * again when the goal changes.
 */
export const NutritionCalculator = {
  getBMR,
  getActivityLevelModifier,
  getWorkoutModifier,
  getCalculatedMacros,
  getMacronutrients,
  getCheatMealBonus,
  getDCIForDate: (date?: string): number =>
    globalSelectors.selectDCIForDate(store.getState(), date),
  getIsCheatMealDay: (date: string): boolean =>
    globalSelectors.selectIsCheatMealDay(store.getState(), date),
  getCheatMealBonusForCurrentDate: (day: string): number =>
    globalSelectors.selectCheatMealBonus(store.getState(), day),
  getMinDCI: (): number => globalSelectors.selectMinDCI(store.getState()),
};
