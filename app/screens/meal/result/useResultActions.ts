import { useNavigation } from '@react-navigation/native';
import { AnalyticsResultAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { useMealState, useMealSession } from '@/app/state/meals/MealSession';
import { Actions } from '@/app/state/redux';
import { MealEditScreenMode } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { useOpenFixResult } from '../useOpenFixResult';
import { type MealNavigation } from '../mealNavigation';
import { useTrackResult } from './useTrackResult';

export function useResultActions() {
  const navigation = useNavigation<MealNavigation>();
  const { mealSessionId, changeMeal } = useMealSession();
  const { meal, ingredientIdsForDelete: deletedIndexes } = useMealState();
  const openFixResultSheet = useOpenFixResult();
  const track = useTrackResult();

  const trackAction = (action: string, details?: object) =>
    track('Result Action', { action, ...details });
  const trackIngredient = (action: string, index: number) =>
    trackAction(action, { ingredient_index: index, ingredient: meal?.ingredients?.[index] });

  function openFixResult() {
    trackAction('open_fix_result');
    AnalyticsEvents.Meal.Result.action(AnalyticsResultAction.fix);
    openFixResultSheet(meal?.name);
  }

  return {
    openFixResult,
    openMealEdit() {
      trackAction('open_meal_edit');
      navigation.navigate(NavigatorScreens.MealEdit, {
        mode: MealEditScreenMode.meal,
        visit: mealSessionId,
      });
    },
    openIngredient(ingredientIndex: number) {
      trackIngredient('open_ingredient_edit', ingredientIndex);
      navigation.navigate(NavigatorScreens.MealEdit, {
        mode: MealEditScreenMode.ingredient,
        ingredientIndex,
        visit: mealSessionId,
      });
    },
    addIngredient() {
      trackAction('add_ingredient');
      navigation.navigate(NavigatorScreens.MealEdit, {
        mode: MealEditScreenMode.add,
        visit: mealSessionId,
      });
    },
    markIngredientDeleted(index: number) {
      trackIngredient('ingredient_deleted', index);
      changeMeal(Actions.MealState.updateMealDeletedIds([...deletedIndexes, index]));
    },
    restoreIngredient(index: number) {
      trackIngredient('ingredient_restored', index);
      changeMeal(
        Actions.MealState.updateMealDeletedIds(deletedIndexes.filter(other => other !== index)),
      );
    },
  };
}
