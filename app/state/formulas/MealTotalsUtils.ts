import {
  type Macros,
  type MealIngredient,
  type MealsDiaryDay,
  type Portion,
} from '@/app/state/meals/types';
import { mapMacros, toFiniteNumber, roundTotals, sumMacros } from './macros';

export const getTotals = ({ amount, macrosPerUnit }: Portion): Macros =>
  roundTotals(
    mapMacros(nutrient => amount * toFiniteNumber(macrosPerUnit?.[nutrient])),
    1,
  );

export const getPerUnits = ({
  amount,
  macrosTotal,
}: {
  amount: number;
  macrosTotal?: Macros;
}): Macros => mapMacros(nutrient => (amount > 0 ? (macrosTotal?.[nutrient] ?? 0) / amount : 0));

export const getScaledIngredients = (
  ingredients: MealIngredient[],
  factor: number,
): MealIngredient[] =>
  ingredients.map(ingredient => {
    const scaled = { ...ingredient, amount: ingredient.amount * factor };
    return { ...scaled, macrosTotal: getTotals(scaled) };
  });

export const calcDayTotal = (day: Pick<MealsDiaryDay, 'meals'>): Macros =>
  sumMacros(day.meals.map(meal => meal.macrosTotal));
