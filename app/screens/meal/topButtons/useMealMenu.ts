import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { showAlert } from '@/platform/alerts/alert';
import { deleteMeal } from '@/app/state/meals/deleteMeal';
import { logMeal } from '@/app/state/meals/logMeal';
import { useMealState, useMealSession } from '@/app/state/meals/MealSession';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Actions } from '@/app/state/redux';
import { useAppDispatch } from '@/app/state/store';
import { Icons } from '@/app/ui/icons';
import { type MenuEntry } from '@/app/ui/menus';
import { MealEditScreenMode, MealScreenMode } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import {
  isFromFavorites,
  closeAfterLogging,
  closeMealScreen,
  type MealNavigation,
  type MealRoute,
  returnToFavorites,
} from '../mealNavigation';
import { areAllIngredientsDeleted, omitDeletedIngredients } from '../omitDeletedIngredients';
import { useShareMeal } from './useShareMeal';

export function useMealMenu({ params }: MealRoute): MenuEntry[] {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<MealNavigation>();
  const { mealSessionId, getMealState } = useMealSession();
  const isEmpty = areAllIngredientsDeleted(useMealState());
  const shareMeal = useShareMeal();
  const isLoggedAgain = useRef(false);

  const edit = () =>
    navigation.navigate(NavigatorScreens.MealEdit, {
      mode: MealEditScreenMode.meal,
      visit: mealSessionId,
    });

  function logAgain() {
    if (isLoggedAgain.current) return;
    isLoggedAgain.current = true;
    const displayedMeal = omitDeletedIngredients(getMealState());
    if (displayedMeal) {
      const meal = { ...displayedMeal, datetime: dayjs().format(DATE_TIME_STRING_FORMAT) };
      AnalyticsEvents.Meal.addFromHistory({ trigger: 'product edit', meal });
      logMeal(meal);
    }
    closeAfterLogging(navigation, () => closeMealScreen(navigation));
  }

  function deleteFavorite(mealId: string) {
    const { meal } = getMealState();
    dispatch(Actions.FavoriteMeals.removeFavoriteMeal(mealId));
    returnToFavorites(navigation, params);
    if (meal) AnalyticsEvents.Meal.removeFromFavorites({ meal });
  }

  function remove() {
    if (params.mode !== MealScreenMode.edit) return;
    const { date, mealId } = params;
    if (!isFromFavorites(params)) {
      deleteMeal(mealId, date);
      closeMealScreen(navigation);
      return;
    }
    showAlert(t('favoriteMeal.deleteAlert.title'), t('favoriteMeal.deleteAlert.description'), [
      { text: t('delete'), style: 'destructive', onPress: () => deleteFavorite(mealId) },
      { text: t('cancel'), style: 'cancel' },
    ]);
  }

  const isStored = params.mode === MealScreenMode.edit;
  return [
    { title: t('meal.edit'), Icon: Icons.px24.Edit, onPress: edit },
    ...(isStored && !isFromFavorites(params) && !isEmpty
      ? [{ title: t('meal.logAgain'), Icon: Icons.px24.Plus, onPress: logAgain }]
      : []),
    { title: t('meal.share'), Icon: Icons.px24.Share, onPress: shareMeal },
    ...(isStored
      ? [{ title: t('meal.delete'), Icon: Icons.px24.Trash, isDestructive: true, onPress: remove }]
      : []),
  ];
}
