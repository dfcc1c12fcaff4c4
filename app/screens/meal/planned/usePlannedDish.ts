import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { useSwapDish } from '@/app/screens/meal-plan';
import { getDateTimeForDate, toDayKey } from '@/app/state/dates';
import { getTotals } from '@/app/state/formulas/MealTotalsUtils';
import { MealPlanGenerator } from '@/app/state/mealPlan/MealPlanGenerator';
import { logMeal } from '@/app/state/meals/logMeal';
import { useMealState, useMealSession } from '@/app/state/meals/MealSession';
import { toMealRecord } from '@/app/state/meals/toMealRecord';
import { MealScreenState } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { useApplyPendingEdit } from '../pendingEdit';
import { closeAfterLogging } from '../mealNavigation';
import { areAllIngredientsDeleted, omitDeletedIngredients } from '../omitDeletedIngredients';

export type PlannedDishProps = ScreenProps<typeof NavigatorScreens.MealPlanPreview>;

/** Dish in a slot of the plan, as a meal that can be edited, logged and swapped. */
export function usePlannedDish({ navigation, route: { params } }: PlannedDishProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { canSwap, swap } = useSwapDish();
  const { getMealState, changeMeal } = useMealSession();
  const mealState = useMealState();
  const { date, slot, analyticsSource } = params;
  const plannedDish = useAppSelector(Selectors.MealPlan.getResolvedDays)
    .find(day => day.date === date)
    ?.meals.find(meal => meal.slot === slot);
  const dishId = plannedDish?.dishId;
  const openedAt = useRef<string>(undefined);
  const isClosing = useRef(false);
  const applyPendingEdit = useApplyPendingEdit();

  /** Closes this screen, even if another one has just opened on top. */
  const pop = () =>
    navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });

  function closeOnce(action?: () => void, navigateBack = pop) {
    if (isClosing.current) return;
    isClosing.current = true;
    action?.();
    navigateBack();
  }

  const setUp = useEffectEvent(() => {
    // The link is outdated, or the plan no longer has this dish.
    if (!plannedDish) return closeOnce();
    // The cast satisfies the type of `t`, since the keys of dishes are plain strings.
    const translate = (key: string) => t(key as 'save');
    const datetime = getDateTimeForDate();
    const dish = { ...MealPlanGenerator.toEditableMeal(plannedDish, translate, date), datetime };
    openedAt.current = datetime;
    changeMeal(
      Actions.MealState.update({
        meal: toMealRecord(dish, plannedDish.dishId),
        photo: dish.imgPath,
        mealScreenState: MealScreenState.result,
        ingredientIdsForDelete: [],
        dietaryTagsNeedUpdate: false,
        isWholeServing: true,
      }),
    );
  });
  useEffect(() => setUp(), [dishId]);

  /**
   * Returns the meal to log. It gets the current time, but keeps the one on the screen if the user
   * changed it or opened the dish on an earlier day.
   */
  function getEditedMeal() {
    const editedMeal = omitDeletedIngredients(getMealState());
    if (!editedMeal || editedMeal.datetime !== openedAt.current) return editedMeal;
    const now = getDateTimeForDate();
    return toDayKey(now) === toDayKey(editedMeal.datetime)
      ? { ...editedMeal, datetime: now }
      : editedMeal;
  }

  return {
    plannedDish,
    meal: omitDeletedIngredients(mealState),
    isEmpty: areAllIngredientsDeleted(mealState),
    getEditedMeal,
    close: () => closeOnce(),
    canSwap: canSwap(date, slot),
    swap: () => closeOnce(() => swap(date, slot)),
    log() {
      // The first press only closes the keyboard, so that the user sees the applied amount.
      if (Keyboard.isVisible()) return Keyboard.dismiss();
      const editedMeal = applyPendingEdit() ? getEditedMeal() : undefined;
      if (!editedMeal || !plannedDish) return;
      const logPlannedMeal = () => {
        const mealId = logMeal(editedMeal);
        if (toDayKey(editedMeal.datetime) === date) {
          dispatch(Actions.MealPlan.logMeal({ date, slot, mealId }));
        }
        AnalyticsEvents.MealPlan.logMeal({
          source: analyticsSource,
          slot,
          dishId: plannedDish.dishId,
          kcal: Math.round(getTotals(editedMeal).kcal),
        });
      };
      closeOnce(logPlannedMeal, () => closeAfterLogging(navigation, pop));
    },
  };
}
