import { type RefObject, useRef } from 'react';
import { AnalyticsResultAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { logMeal } from '@/app/state/meals/logMeal';
import { type MealRecord } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch } from '@/app/state/store';
import {
  MealInputEntryMode,
  type MealRouteParams,
  MealScreenMode,
} from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import {
  getSelectedDate,
  isFromAnalysis,
  isFromFavorites,
  leaveMeal,
  type MealNavigation,
  type MealRoute,
} from '../visit';
import { withoutMarked } from '../withoutMarked';
import { type FirstThreeMealsAnalytics } from './useFirstThreeMealsAnalytics';

interface SaveMealOptions {
  route: MealRoute;
  navigation: MealNavigation;
  isDietaryTagsUpdating: boolean;
  analytics: FirstThreeMealsAnalytics;
  pendingEdit: RefObject<(() => boolean) | null>;
}

function trackAdded(params: MealRouteParams, meal: MealRecord) {
  const { Meal } = AnalyticsEvents;
  if (params.mode === MealScreenMode.manual) return Meal.addManually({ meal });
  if (isFromFavorites(params)) return Meal.addFromHistory({ trigger: 'favorites', meal });
  const { responseHistory = [] } = Selectors.MealState.getState(store.getState());
  Meal.Result.action(AnalyticsResultAction.log);
  Meal.add({ meal, responseHistory });
}

/** What the large button of the meal screen does. It acts once, however often it is pressed. */
export function useSaveMeal({
  route,
  navigation,
  isDietaryTagsUpdating,
  analytics,
  pendingEdit,
}: SaveMealOptions) {
  const dispatch = useAppDispatch();
  const isDone = useRef(false);
  const { params } = route;

  function add(meal: MealRecord) {
    trackAdded(params, meal);
    if (isFromAnalysis(params)) {
      const { successfulScans = 0 } = Selectors.UserProperties.getState(store.getState());
      dispatch(Actions.UserProperties.update({ successfulScans: successfulScans + 1 }));
    }
    logMeal(meal);
  }

  function save(meal: MealRecord) {
    if (params.mode !== MealScreenMode.edit) return add(meal);
    const kcalNorm = Selectors.Global.selectDCIForDate(store.getState(), meal.datetime);
    const { mealId, date } = params;
    const changed = { mealId, editableMeal: meal };
    dispatch(
      isFromFavorites(params)
        ? Actions.FavoriteMeals.updateFavoriteMeal(changed)
        : Actions.MealsDiary.updateMeal({ ...changed, mealWasInDate: date, kcalNorm }),
    );
  }

  function leave() {
    if (params.mode !== MealScreenMode.edit || !isFromFavorites(params)) {
      return leaveMeal(navigation);
    }
    navigation.replace(NavigatorScreens.MealInputEntry, {
      mode: MealInputEntryMode.favorites,
      selectedDate: getSelectedDate(params),
    });
  }

  return function saveMeal() {
    if (isDone.current || pendingEdit.current?.() === false) return;
    // Read only now: the pending edit has just changed it.
    const meal = withoutMarked(Selectors.MealState.getState(store.getState()));
    analytics.trackLogFoodPressed({ hasMeal: !!meal, isDietaryTagsUpdating });
    if (isDietaryTagsUpdating) return;
    isDone.current = true;
    if (meal) {
      // Before the count of scans rises, which ends these events.
      analytics.trackMealLogged(meal);
      save(meal);
    }
    // Home has just taken the meal in; closing at the same moment would make a slow phone stutter.
    setTimeout(leave);
  };
}
