import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { AnalyticsResultAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { showAlert } from '@/platform/alerts/alert';
import { MealScreenState } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch } from '@/app/state/store';
import { MealInputEntryMode } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import {
  getSelectedDate,
  isFromFavorites,
  leaveMeal,
  type MealNavigation,
  type MealRoute,
} from '../visit';

/** Leaves the meal: at once where nothing is lost, and never the result that a correction began from. */
export function useCloseMeal({ params }: MealRoute) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<MealNavigation>();

  function askAndLeave() {
    AnalyticsEvents.Meal.Result.action(AnalyticsResultAction.close);
    showAlert(
      t('productCancelAlert.title'),
      t('productCancelAlert.description'),
      [
        {
          text: t('productCancelAlert.discard'),
          style: 'destructive',
          onPress: () => leaveMeal(navigation),
        },
        { text: t('productCancelAlert.keep'), style: 'cancel' },
      ],
      { cancelable: true },
    );
  }

  return function close() {
    const { meal, mealScreenState } = Selectors.MealState.getState(store.getState());
    if (isFromFavorites(params)) {
      navigation.replace(NavigatorScreens.MealInputEntry, {
        mode: MealInputEntryMode.favorites,
        selectedDate: getSelectedDate(params),
      });
    } else if (mealScreenState === MealScreenState.result) {
      askAndLeave();
    } else if (meal && mealScreenState !== MealScreenState.edit) {
      // A correction that runs or failed: its result before is still there.
      dispatch(
        Actions.MealState.update({
          mealScreenState: MealScreenState.result,
          scanComment: undefined,
        }),
      );
    } else {
      leaveMeal(navigation);
    }
  };
}
