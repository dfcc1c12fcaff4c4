import {
  type NavigationAction,
  StackActions,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native';
import { AnalyticsResultAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { useMealState, useMealSession } from '@/app/state/meals/MealSession';
import { MealScreenState } from '@/app/state/meals/types';
import { Actions } from '@/app/state/redux';
import { useDiscardConfirmation } from '@/app/ui/alerts/useDiscardConfirmation';
import { MealScreenMode } from '@/app/ui/navigation/routeParams';
import {
  isFromAnalysis,
  isFromFavorites,
  isExitConfirmed,
  closeMealScreen,
  type MealNavigation,
  type MealRoute,
  returnToFavorites,
} from '../mealNavigation';

const isBack = ({ type }: NavigationAction) => type === 'GO_BACK' || type === 'POP';

/**
 * Leaves the meal. What isn't in the diary yet is asked for, whatever would take it away: the button, the
 * phone's way back or a link to one of the tabs.
 */
export function useCloseMeal({ params }: MealRoute, isChanged: boolean) {
  const navigation = useNavigation<MealNavigation>();
  const { changeMeal } = useMealSession();
  const { meal = params.resumed?.meal, mealScreenState = params.resumed?.mealScreenState } =
    useMealState();
  const ask = useDiscardConfirmation();

  const isFavorite = isFromFavorites(params);
  const isStored = params.mode === MealScreenMode.edit;
  // A capture that is still being recognised has no meal yet.
  const isUnlogged = !isStored && !isFavorite && (!!meal || isFromAnalysis(params));

  function askToDiscard(discard: () => void) {
    if (mealScreenState === MealScreenState.result) {
      AnalyticsEvents.Meal.Result.action(AnalyticsResultAction.close);
    }
    ask(isStored ? 'changes' : 'meal', discard);
  }

  usePreventRemove(isUnlogged || isFavorite || isChanged, ({ data: { action } }) => {
    const goOn = () => navigation.dispatch(action);
    // The phone's way back leads where the button does.
    const leave = () =>
      isFavorite && isBack(action) ? returnToFavorites(navigation, params) : goOn();

    if (isExitConfirmed(action)) return goOn();
    if (!isUnlogged) return isChanged ? askToDiscard(leave) : leave();
    if (action.type === 'NAVIGATE') {
      return askToDiscard(() => {
        // The question for a meal under this one comes where that meal can be seen.
        closeMealScreen(navigation);
        goOn();
      });
    }
    if (meal && mealScreenState !== MealScreenState.result) {
      // A correction that runs or failed: its result before is still there.
      return changeMeal(
        Actions.MealState.update({
          mealScreenState: MealScreenState.result,
          scanComment: undefined,
        }),
      );
    }
    // A barcode is soon read again; a photo of what is eaten by now isn't.
    if (!meal && 'barcode' in params) return goOn();
    askToDiscard(goOn);
  });

  return function close() {
    if (isFavorite && !isChanged) returnToFavorites(navigation, params);
    else navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
  };
}
