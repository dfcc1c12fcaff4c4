import { useTranslation } from 'react-i18next';
import { toDayKey } from '@/app/state/dates';
import { type MealRecord } from '@/app/state/meals/types';
import { Icons } from '@/app/ui/icons';
import { type MenuEntry } from '@/app/ui/menus';
import { MealScreenMode } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { useEntryNavigation } from '../useEntryNavigation';

interface FavoriteMenuOptions {
  meal: MealRecord;
  selectedDate?: string;
  onDelete: () => void;
}

export function useFavoriteMenu({
  meal,
  selectedDate,
  onDelete,
}: FavoriteMenuOptions): MenuEntry[] {
  const { t } = useTranslation();
  const { navigate, openMeal } = useEntryNavigation();

  const edit = () =>
    openMeal({
      mode: MealScreenMode.edit,
      mealId: meal.id,
      date: toDayKey(meal.datetime),
      fromFavoriteMealInputEntry: true,
      selectedDate,
    });

  const share = () =>
    navigate(NavigatorScreens.Share, {
      openedFrom: 'log',
      type: 'scannedFood',
      mealData: meal,
      trigger: 'button',
    });

  return [
    { title: t('meal.editFavorite'), Icon: Icons.px24.Edit, onPress: edit },
    { title: t('meal.share'), Icon: Icons.px24.Share, onPress: share },
    { title: t('meal.delete'), Icon: Icons.px24.Trash, isDestructive: true, onPress: onDelete },
  ];
}
