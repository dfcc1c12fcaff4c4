import { useNavigation } from '@react-navigation/native';
import { AnalyticsShareFrom } from '@/framework/events/actions';
import { useMealSession } from '@/app/state/meals/MealSession';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { type MealNavigation } from '../mealNavigation';

export function useShareMeal() {
  const navigation = useNavigation<MealNavigation>();
  const { getMealState } = useMealSession();

  return function shareMeal() {
    const { meal } = getMealState();
    if (!meal) return;
    navigation.navigate(NavigatorScreens.Share, {
      openedFrom: AnalyticsShareFrom.result,
      type: 'scannedFood',
      mealData: meal,
      trigger: 'button',
    });
  };
}
