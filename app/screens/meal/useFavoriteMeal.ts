import { useTranslation } from 'react-i18next';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { type MealRecord } from '@/app/state/meals/types';
import { newId } from '@/app/state/newId';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { useToast } from '@/app/ui/toasts';
import { isSameFood } from './isSameMeal';

interface FavoriteMealOptions {
  /** The meal as displayed. */
  meal: MealRecord | undefined;
  /** Returns the meal to save with this ID, or undefined to cancel. */
  getMeal: (id: string) => MealRecord | undefined;
  /** False while the meal is incomplete. It can still be removed. */
  canAdd?: boolean;
}

/** Adds a copy of the meal to the favorites, or removes its copies. */
export function useFavoriteMeal({
  meal: displayedMeal,
  getMeal,
  canAdd = true,
}: FavoriteMealOptions) {
  const { t } = useTranslation();
  const { toast, showSuccess } = useToast();
  const dispatch = useAppDispatch();
  const favorites = useAppSelector(Selectors.FavoriteMeals.getMeals);
  const copies = displayedMeal
    ? favorites.filter(favorite => isSameFood(favorite, displayedMeal))
    : [];
  const isFavorite = copies.length > 0;

  function add() {
    const id = newId();
    const meal = getMeal(id);
    if (!meal) return;
    Haptics.tap();
    AnalyticsEvents.Meal.addToFavorites({ meal });
    dispatch(Actions.FavoriteMeals.addFavoriteMeal(meal));
    showSuccess(t('favoriteMeal.addedToFavorites'));
  }

  function remove() {
    Haptics.tap();
    for (const meal of copies) {
      AnalyticsEvents.Meal.removeFromFavorites({ meal });
      dispatch(Actions.FavoriteMeals.removeFavoriteMeal(meal.id));
    }
    toast({ message: t('favoriteMeal.removedFromFavorites') });
  }

  function toggle() {
    if (isFavorite) remove();
    else if (canAdd) add();
  }

  return { isFavorite, toggle };
}
