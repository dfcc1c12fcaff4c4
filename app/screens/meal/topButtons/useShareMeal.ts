import { useNavigation } from '@react-navigation/native';
import { AnalyticsShareFrom } from '@/framework/events/actions';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { type MealNavigation } from '../visit';

/** Opens the picture that people send to their friends. */
export function useShareMeal() {
  const navigation = useNavigation<MealNavigation>();

  return function shareMeal() {
    const { meal } = Selectors.MealState.getState(store.getState());
    if (!meal) return;
    navigation.navigate(NavigatorScreens.Share, {
      openedFrom: AnalyticsShareFrom.result,
      type: 'scannedFood',
      mealData: meal,
      trigger: 'button',
    });
  };
}
