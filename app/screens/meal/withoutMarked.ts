import { type MealRecord } from '@/app/state/meals/types';
import { type MealState } from '@/app/state/meals/mealState';

/** The meal as it will be kept: without the ingredients that are marked for removal. */
export function withoutMarked({
  meal,
  ingredientIdsForDelete: marked,
}: Pick<MealState, 'meal' | 'ingredientIdsForDelete'>): MealRecord | undefined {
  if (!meal?.ingredients || marked.length === 0) return meal;
  return { ...meal, ingredients: meal.ingredients.filter((_, index) => !marked.includes(index)) };
}
