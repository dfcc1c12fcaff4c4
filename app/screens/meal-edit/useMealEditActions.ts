import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { useMealSession } from '@/app/state/meals/MealSession';
import { Actions } from '@/app/state/redux';
import { type MealEditParams, MealEditScreenMode } from '@/app/ui/navigation/routeParams';
import { type MealFormValues, toIngredient } from './mealFormValues';

/** Changes the open meal. The diary is updated when that meal is saved. */
export function useMealEditActions({ mode, ingredientIndex = 0 }: MealEditParams) {
  const { getMealState, changeMeal } = useMealSession();

  function save(formValues: MealFormValues, hasCalculatedMacros: boolean) {
    const { meal } = getMealState();
    if (!meal) return;
    const ingredient = toIngredient(formValues);
    if (mode === MealEditScreenMode.meal) {
      const { displayMode = meal.displayMode } = formValues;
      const editedMeal = { ...meal, ...ingredient, displayMode };
      changeMeal(
        Actions.MealState.updateMealMacros({
          meal: editedMeal,
          autoCalcEnabled: hasCalculatedMacros,
        }),
      );
    } else if (mode === MealEditScreenMode.add) {
      changeMeal(Actions.MealState.addMealIngredient({ ingredient }));
    } else {
      changeMeal(Actions.MealState.updateMealIngredient({ ingredientIndex, ingredient }));
    }
  }

  /** The ingredient stays visible and can be restored until the meal is saved. */
  function deleteIngredient() {
    const { meal, ingredientIdsForDelete } = getMealState();
    AnalyticsEvents.Meal.FirstThreeMeals.track('Result Action', {
      action: 'ingredient_deleted',
      ingredient_index: ingredientIndex,
      ingredient: meal?.ingredients?.[ingredientIndex],
    });
    const deletedIndexes = new Set([...ingredientIdsForDelete, ingredientIndex]);
    changeMeal(Actions.MealState.updateMealDeletedIds([...deletedIndexes]));
  }

  return { save, deleteIngredient };
}
