import { parseDay, toDayKey } from '@/app/state/dates';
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
 * Calculates goals from answers, and reads the goal of a day from the current store. Components use
 * `Selectors.Global` instead, to rerender when the goal changes.
 */
export const NutritionCalculator = {
  getBMR,
  getActivityLevelModifier,
  getWorkoutModifier,
  getCalculatedMacros,
  getMacronutrients,
  getCheatMealBonus,
  /** Returns today's goal if the date is missing or invalid. */
  getDCIForDate: (date?: string): number =>
    globalSelectors.selectDCIForDate(store.getState(), parseDay(date) ?? toDayKey()),
  getIsCheatMealDay: (date: string): boolean =>
    globalSelectors.selectIsCheatMealDay(store.getState(), date),
  /** For the given day, not the current one. */
  getCheatMealBonusForCurrentDate: (day: string): number =>
    globalSelectors.selectCheatMealBonus(store.getState(), day),
  getMinDCI: (): number => globalSelectors.selectMinDCI(store.getState()),
};
