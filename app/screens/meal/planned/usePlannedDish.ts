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

/** The dish of one place in the plan, as a meal that can be changed, logged and exchanged. */
export function usePlannedDish({ navigation, route: { params } }: PlannedDishProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { canSwap, swap } = useSwapDish();
  const { getMealState, changeMeal } = useMealSession();
  const mealState = useMealState();
  const { date, slot, analyticsSource } = params;
  const planned = useAppSelector(Selectors.MealPlan.getResolvedDays)
    .find(day => day.date === date)
    ?.meals.find(each => each.slot === slot);
  const dishId = planned?.dishId;
  const openedAt = useRef<string>(undefined);
  const isLeft = useRef(false);
  const applyPendingEdit = useApplyPendingEdit();

  /** The screen itself, also when another has just opened over it. */
  const pop = () =>
    navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });

  function leave(act?: () => void, go = pop) {
    if (isLeft.current) return;
    isLeft.current = true;
    act?.();
    go();
  }

  const setUp = useEffectEvent(() => {
    // An old link, or a dish that the plan no longer has.
    if (!planned) return leave();
    const read = (key: string) => t(key as 'save');
    const datetime = getDateTimeForDate();
    const dish = { ...MealPlanGenerator.toEditableMeal(planned, read, date), datetime };
    openedAt.current = datetime;
    changeMeal(
      Actions.MealState.update({
        meal: toMealRecord(dish, planned.dishId),
        photo: dish.imgPath,
        mealScreenState: MealScreenState.result,
        ingredientIdsForDelete: [],
        dietaryTagsNeedUpdate: false,
        isWholeServing: true,
      }),
    );
  });
  useEffect(() => setUp(), [dishId]);

  /** What will be logged: a time that nobody changed is that of the press. */
  function getEdited() {
    const edited = omitDeletedIngredients(getMealState());
    const isUntouched = edited?.datetime === openedAt.current;
    return edited && (isUntouched ? { ...edited, datetime: getDateTimeForDate() } : edited);
  }

  return {
    planned,
    meal: omitDeletedIngredients(mealState),
    isEmpty: areAllIngredientsDeleted(mealState),
    getEdited,
    close: () => leave(),
    canSwap: canSwap(date, slot),
    swap: () => leave(() => swap(date, slot)),
    log() {
      // Who is still typing the amount wants to see it first.
      if (Keyboard.isVisible()) return Keyboard.dismiss();
      const edited = applyPendingEdit() ? getEdited() : undefined;
      if (!edited || !planned) return;
      const write = () => {
        const mealId = logMeal(edited);
        if (toDayKey(edited.datetime) === date) {
          dispatch(Actions.MealPlan.logMeal({ date, slot, mealId }));
        }
        AnalyticsEvents.MealPlan.logMeal({
          source: analyticsSource,
          slot,
          dishId: planned.dishId,
          kcal: Math.round(getTotals(edited).kcal),
        });
      };
      leave(write, () => closeAfterLogging(navigation, pop));
    },
  };
}
