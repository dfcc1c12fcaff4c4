import { type MealRecord } from '@/app/state/meals/types';
import { type MealState } from '@/app/state/meals/mealState';

type Marked = Pick<MealState, 'meal' | 'ingredientIdsForDelete'>;

/** Whether every ingredient is marked for removal, so that nothing would be kept. */
export const areAllIngredientsDeleted = ({
  meal,
  ingredientIdsForDelete: deletedIndexes,
}: Marked): boolean =>
  !!meal?.ingredients?.length &&
  meal.ingredients.every((_, index) => deletedIndexes.includes(index));

/** The meal as it will be kept: without the ingredients that are marked for removal. */
export function omitDeletedIngredients({
  meal,
  ingredientIdsForDelete: deletedIndexes,
}: Marked): MealRecord | undefined {
  if (!meal?.ingredients || deletedIndexes.length === 0) return meal;
  return {
    ...meal,
    ingredients: meal.ingredients.filter((_, index) => !deletedIndexes.includes(index)),
  };
}
