import { expect, it } from 'vitest';
import { type MealsDiaryDay } from '@/app/state/meals/types';
import { DietType } from '@/app/state/userProperties/enums';
import { getWidgetState } from './getWidgetState';

const profile = {
  calorieNorm: 2000,
  dietType: DietType.custom,
  customDietValues: { c: 0.5, p: 0.2, f: 0.3 },
};

it('uses the current goals until something is eaten, then the goals of the day', () => {
  expect(getWidgetState(undefined, profile)).toEqual({
    calories: 0,
    calorieNorm: 2000,
    carbs: 0,
    carbsNorm: 250,
    protein: 0,
    proteinNorm: 100,
    fats: 0,
    fatsNorm: 67,
  });

  const macrosTotal = { kcal: 504, carbs: 60, protein: 30, fats: 16 };
  const day = { macrosTotal, kcalNorm: 2600 } as MealsDiaryDay;
  expect(getWidgetState(day, profile)).toEqual({
    calories: 504,
    calorieNorm: 2600,
    carbs: 60,
    carbsNorm: 325,
    protein: 30,
    proteinNorm: 130,
    fats: 16,
    fatsNorm: 87,
  });
});
