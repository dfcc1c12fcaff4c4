import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { AnalyticsResultAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { MealScreenState } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { MealEditScreenMode } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { correctMeal } from '../correctMeal';
import { isFromAnalysis, isFromFavorites, type MealNavigation, type MealRoute } from '../visit';

const { FirstThreeMeals, Result } = AnalyticsEvents.Meal;

const trackAction = (action: string, details?: object) =>
  FirstThreeMeals.track('Result Action', { action, ...details });

/** What can be done with a shown meal, in either layout. */
export function useResultActions({ params }: MealRoute) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<MealNavigation>();
  const {
    meal,
    photo,
    mealScreenState,
    ingredientIdsForDelete: marked,
  } = useAppSelector(Selectors.MealState.getState);

  useEffect(() => {
    if (mealScreenState === MealScreenState.result) Result.shown();
  }, [mealScreenState]);

  const trackIngredient = (action: string, index: number) =>
    trackAction(action, { ingredient_index: index, ingredient: meal?.ingredients?.[index] });

  function openFixResult() {
    trackAction('open_fix_result');
    Result.action(AnalyticsResultAction.fix);
    navigation.navigate(NavigatorScreens.FixResult, {
      photoUri: photo,
      title: meal?.name,
      onSubmit: correctMeal,
    });
  }

  return {
    /** Whether the meal can be recognised again with the person's correction. */
    canBeFixed:
      mealScreenState !== MealScreenState.edit &&
      isFromAnalysis(params) &&
      !isFromFavorites(params),
    openFixResult,
    openMealEdit() {
      trackAction('open_meal_edit');
      navigation.navigate(NavigatorScreens.MealEdit, { mode: MealEditScreenMode.meal });
    },
    openIngredient(ingredientIndex: number) {
      trackIngredient('open_ingredient_edit', ingredientIndex);
      navigation.navigate(NavigatorScreens.MealEdit, {
        mode: MealEditScreenMode.ingredient,
        ingredientIndex,
      });
    },
    addIngredient() {
      trackAction('add_ingredient');
      navigation.navigate(NavigatorScreens.MealEdit, { mode: MealEditScreenMode.add });
    },
    markIngredient(index: number) {
      trackIngredient('ingredient_deleted', index);
      dispatch(Actions.MealState.updateMealDeletedIds([...marked, index]));
    },
    restoreIngredient(index: number) {
      trackIngredient('ingredient_restored', index);
      dispatch(Actions.MealState.updateMealDeletedIds(marked.filter(other => other !== index)));
    },
  };
}
