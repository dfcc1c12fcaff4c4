import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { type MealRecord } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch } from '@/app/state/store';
import { type MealEditParams, MealEditScreenMode } from '@/app/ui/navigation/routeParams';
import { type MealDraft, toIngredient } from './draft';

/** Changes the shown meal. The diary gets it when that meal is saved. */
export function useMealEditActions({ mode, ingredientIndex = 0 }: MealEditParams) {
  const dispatch = useAppDispatch();

  function saveMeal(meal: MealRecord, draft: MealDraft, isCalculated: boolean) {
    const { displayMode = meal.displayMode } = draft;
    const edited = { ...meal, ...toIngredient(draft), displayMode };
    dispatch(Actions.MealState.updateMealMacros({ meal: edited, autoCalcEnabled: isCalculated }));
  }

  function save(draft: MealDraft, isCalculated: boolean) {
    const { meal } = Selectors.MealState.getState(store.getState());
    if (!meal) return;
    const ingredient = toIngredient(draft);
    if (mode === MealEditScreenMode.meal) saveMeal(meal, draft, isCalculated);
    else if (mode === MealEditScreenMode.add) {
      dispatch(Actions.MealState.addMealIngredient({ ingredient }));
    } else {
      dispatch(Actions.MealState.updateMealIngredient({ ingredientIndex, ingredient }));
    }
  }

  /** Marks the ingredient; the result still shows it and can take it back. */
  function deleteIngredient() {
    const { meal, ingredientIdsForDelete } = Selectors.MealState.getState(store.getState());
    AnalyticsEvents.Meal.FirstThreeMeals.track('Result Action', {
      action: 'ingredient_deleted',
      ingredient_index: ingredientIndex,
      ingredient: meal?.ingredients?.[ingredientIndex],
    });
    const marked = new Set([...ingredientIdsForDelete, ingredientIndex]);
    dispatch(Actions.MealState.updateMealDeletedIds([...marked]));
  }

  return { save, deleteIngredient };
}
