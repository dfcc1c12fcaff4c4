import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { type MealRecord } from '@/app/state/meals/types';
import { Icons } from '@/app/ui/icons';
import { type MenuEntry } from '@/app/ui/menus';
import { MealScreenMode } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';

interface MealMenuOptions {
  meal: MealRecord;
  date: string;
  onLogAgain: (meal: MealRecord) => void;
  onDelete: () => void;
}

export function useMealMenu({ meal, date, onLogAgain, onDelete }: MealMenuOptions): MenuEntry[] {
  const { t } = useTranslation();
  const navigation = useNavigation();

  const edit = () =>
    navigation.navigate(NavigatorScreens.Meal, {
      mode: MealScreenMode.edit,
      mealId: meal.id,
      date,
      openEditorImmediately: true,
    });

  const share = () =>
    navigation.navigate(NavigatorScreens.Share, {
      openedFrom: 'log',
      type: 'scannedFood',
      mealData: meal,
      trigger: 'button',
    });

  return [
    { title: t('meal.edit'), Icon: Icons.px24.Edit, onPress: edit },
    { title: t('meal.logAgain'), Icon: Icons.px24.Plus, onPress: () => onLogAgain(meal) },
    { title: t('meal.share'), Icon: Icons.px24.Share, onPress: share },
    { title: t('meal.delete'), Icon: Icons.px24.Trash, isDestructive: true, onPress: onDelete },
  ];
}
