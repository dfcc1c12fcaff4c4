import { type MealRecord } from '@/app/state/meals/types';
import { type MealState } from '@/app/state/meals/mealState';

type MealWithDeletions = Pick<MealState, 'meal' | 'ingredientIdsForDelete'>;

export const areAllIngredientsDeleted = ({
  meal,
  ingredientIdsForDelete: deletedIndexes,
}: MealWithDeletions): boolean =>
  !!meal?.ingredients?.length &&
  meal.ingredients.every((_, index) => deletedIndexes.includes(index));

export function omitDeletedIngredients({
  meal,
  ingredientIdsForDelete: deletedIndexes,
}: MealWithDeletions): MealRecord | undefined {
  if (!meal?.ingredients || deletedIndexes.length === 0) return meal;
  return {
    ...meal,
    ingredients: meal.ingredients.filter((_, index) => !deletedIndexes.includes(index)),
  };
}
