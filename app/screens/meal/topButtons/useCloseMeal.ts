import {
  type NavigationAction,
  StackActions,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsResultAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { showAlert } from '@/platform/alerts/alert';
import { useMealState, useMealVisit } from '@/app/state/meals/MealVisit';
import { MealScreenState } from '@/app/state/meals/types';
import { Actions } from '@/app/state/redux';
import {
  isFromFavorites,
  isMeant,
  leaveMeal,
  type MealNavigation,
  type MealRoute,
  returnToFavorites,
} from '../visit';

const isBack = ({ type }: NavigationAction) => type === 'GO_BACK' || type === 'POP';

/** Asks once at a time whether the meal can go. */
function useDiscardQuestion() {
  const { t } = useTranslation();
  const isAsked = useRef(false);

  return function ask(discard: () => void) {
    if (isAsked.current) return;
    isAsked.current = true;
    const thenForget = (act?: () => void) => () => {
      isAsked.current = false;
      act?.();
    };
    AnalyticsEvents.Meal.Result.action(AnalyticsResultAction.close);
    showAlert(
      t('productCancelAlert.title'),
      t('productCancelAlert.description'),
      [
        {
          text: t('productCancelAlert.discard'),
          style: 'destructive',
          onPress: thenForget(discard),
        },
        { text: t('productCancelAlert.keep'), style: 'cancel', onPress: thenForget() },
      ],
      { cancelable: true, onDismiss: thenForget() },
    );
  };
}

/**
 * Leaves the meal. A result that isn't logged yet is asked for, whatever would take it away: the
 * button, the phone's way back or a link to one of the tabs.
 */
export function useCloseMeal({ params }: MealRoute) {
  const navigation = useNavigation<MealNavigation>();
  const { changeMeal } = useMealVisit();
  const { meal = params.resumed?.meal, mealScreenState = params.resumed?.mealScreenState } =
    useMealState();
  const ask = useDiscardQuestion();

  const isFavorite = isFromFavorites(params);
  const isUnlogged = !!meal && mealScreenState !== MealScreenState.edit && !isFavorite;

  usePreventRemove(isUnlogged || isFavorite, ({ data: { action } }) => {
    const goOn = () => navigation.dispatch(action);
    if (isMeant(action)) return goOn();
    if (isFavorite) {
      // The phone's way back leads where the button does.
      return isBack(action) ? returnToFavorites(navigation, params) : goOn();
    }
    if (action.type === 'NAVIGATE') {
      return ask(() => {
        // The question for a meal under this one comes where that meal can be seen.
        leaveMeal(navigation);
        goOn();
      });
    }
    if (mealScreenState === MealScreenState.result) return ask(goOn);
    // A correction that runs or failed: its result before is still there.
    changeMeal(
      Actions.MealState.update({ mealScreenState: MealScreenState.result, scanComment: undefined }),
    );
  });

  return function close() {
    if (isFavorite) returnToFavorites(navigation, params);
    else navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
  };
}
