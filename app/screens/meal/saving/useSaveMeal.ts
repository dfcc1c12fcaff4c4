import { useRef } from 'react';
import { AnalyticsResultAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { toDayKey } from '@/app/state/dates';
import { logMeal } from '@/app/state/meals/logMeal';
import { useMealSession } from '@/app/state/meals/MealSession';
import { type MealRecord } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch } from '@/app/state/store';
import { MealScreenMode } from '@/app/ui/navigation/routeParams';
import { discardMealDraft, getMealDraftId } from '../mealDrafts';
import { useApplyPendingEdit } from '../pendingEdit';
import {
  isFromAnalysis,
  isFromFavorites,
  closeAfterLogging,
  closeMealScreen,
  type MealNavigation,
  type MealRoute,
  returnToFavorites,
} from '../mealNavigation';
import { omitDeletedIngredients } from '../omitDeletedIngredients';
import { type FirstThreeMealsAnalytics } from './useFirstThreeMealsAnalytics';

interface SaveMealOptions {
  route: MealRoute;
  navigation: MealNavigation;
  originalMeal: MealRecord | undefined;
  isDietaryTagsUpdating: boolean;
  analytics: FirstThreeMealsAnalytics;
}

/** Returns the handler of the save button. It saves only once, however often it is pressed. */
export function useSaveMeal({
  route,
  navigation,
  originalMeal,
  isDietaryTagsUpdating,
  analytics,
}: SaveMealOptions) {
  const dispatch = useAppDispatch();
  const isSaved = useRef(false);
  const applyPendingEdit = useApplyPendingEdit();
  const { getMealState } = useMealSession();
  const { params } = route;

  function trackAdded(meal: MealRecord) {
    const { Meal } = AnalyticsEvents;
    if (params.mode === MealScreenMode.manual) return Meal.addManually({ meal });
    if (isFromFavorites(params)) return Meal.addFromHistory({ trigger: 'favorites', meal });
    const { responseHistory = [] } = getMealState();
    Meal.Result.action(AnalyticsResultAction.log);
    Meal.add({ meal, responseHistory });
  }

  function add(meal: MealRecord) {
    trackAdded(meal);
    if (isFromAnalysis(params)) {
      const { successfulScans = 0 } = Selectors.UserProperties.getState(store.getState());
      dispatch(Actions.UserProperties.update({ successfulScans: successfulScans + 1 }));
    }
    return { id: logMeal(meal), date: toDayKey(meal.datetime) };
  }

  function saveFavorite(mealId: string, meal: MealRecord) {
    const { updateFavoriteMeal, addFavoriteMeal } = Actions.FavoriteMeals;
    const isStored = !!Selectors.FavoriteMeals.getMealById(store.getState(), mealId);
    dispatch(
      isStored
        ? updateFavoriteMeal({ mealId, editableMeal: meal })
        : addFavoriteMeal({ ...meal, id: mealId }),
    );
  }

  /** Keeps the time of a meal that another browser tab has moved, unless the user changed it. */
  function saveLogged(mealId: string, date: string, meal: MealRecord) {
    const { getDayOfMeal, getMealById } = Selectors.MealsDiary;
    const state = store.getState();
    const storedMeal = getMealById(state, mealId, date);
    const shouldKeepTime = storedMeal && meal.datetime === originalMeal?.datetime;
    const { datetime } = shouldKeepTime ? storedMeal : meal;
    dispatch(
      Actions.MealsDiary.updateMeal({
        mealId,
        editableMeal: { ...meal, datetime },
        mealWasInDate: getDayOfMeal(state, mealId, date) ?? date,
        kcalNorm: Selectors.Global.selectDCIForDate(state, datetime),
      }),
    );
  }

  function save(meal: MealRecord) {
    if (params.mode !== MealScreenMode.edit) return add(meal);
    const { mealId, date } = params;
    if (isFromFavorites(params)) saveFavorite(mealId, meal);
    else saveLogged(mealId, date, meal);
    return undefined;
  }

  function close() {
    const isFavorite = params.mode === MealScreenMode.edit && isFromFavorites(params);
    if (isFavorite) returnToFavorites(navigation, params);
    else closeMealScreen(navigation);
  }

  return function saveMeal() {
    if (isSaved.current || !applyPendingEdit()) return;
    // Read after `applyPendingEdit`, which may have changed the meal.
    const meal = omitDeletedIngredients(getMealState());
    analytics.trackLogFoodPressed({ hasMeal: !!meal, isDietaryTagsUpdating });
    if (isDietaryTagsUpdating) return;
    isSaved.current = true;
    if (meal) {
      // Tracked before `save` counts the scan: these events are only sent for the first three.
      analytics.trackMealLogged(meal);
      void discardMealDraft(getMealDraftId(route), save(meal));
    }
    closeAfterLogging(navigation, close);
  };
}
