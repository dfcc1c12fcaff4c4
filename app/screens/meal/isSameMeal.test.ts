import { expect, test } from 'vitest';
import { mapMacros } from '@/app/state/formulas/macros';
import { toMealRecord } from '@/app/state/meals/toMealRecord';
import { MealDisplayMode, MealUnits } from '@/app/state/meals/types';
import { isSameFood } from './isSameMeal';

const lunch = (kcal: number, id: string) =>
  toMealRecord(
    {
      name: 'Lunch',
      datetime: `2026-03-18 12:00:0${id}`,
      amount: 300,
      units: MealUnits.g,
      amountPerServing: 300,
      displayMode: MealDisplayMode.amount,
      macrosPerUnit: mapMacros(nutrient => (nutrient === 'kcal' ? kcal / 300 : 0)),
    },
    id,
  );

test('compares the nutrients of meals with the same name', () => {
  expect(isSameFood(lunch(400, '1'), lunch(400, '2'))).toBe(true);
  expect(isSameFood(lunch(400, '1'), lunch(900, '2'))).toBe(false);
});
