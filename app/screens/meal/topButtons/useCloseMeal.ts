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

const isBackAction = ({ type }: NavigationAction) => type === 'GO_BACK' || type === 'POP';

/** Returns the close handler. Unsaved meals need a confirmation, whatever closes the screen. */
export function useCloseMeal({ params }: MealRoute, hasUnsavedChanges: boolean) {
  const navigation = useNavigation<MealNavigation>();
  const { changeMeal } = useMealSession();
  const { meal = params.resumed?.meal, mealScreenState = params.resumed?.mealScreenState } =
    useMealState();
  const confirmDiscard = useDiscardConfirmation();

  const fromFavorites = isFromFavorites(params);
  const isStored = params.mode === MealScreenMode.edit;
  // A meal that is still being recognized isn't in the state yet.
  const isUnlogged = !isStored && !fromFavorites && (!!meal || isFromAnalysis(params));

  function discardAfterConfirmation(discard: () => void) {
    if (mealScreenState === MealScreenState.result) {
      AnalyticsEvents.Meal.Result.action(AnalyticsResultAction.close);
    }
    confirmDiscard(isStored ? 'changes' : 'meal', discard);
  }

  usePreventRemove(isUnlogged || fromFavorites || hasUnsavedChanges, ({ data: { action } }) => {
    const proceed = () => navigation.dispatch(action);
    // The system's back action does the same as the close button.
    const exit = () =>
      fromFavorites && isBackAction(action) ? returnToFavorites(navigation, params) : proceed();

    if (isExitConfirmed(action)) return proceed();
    if (!isUnlogged) return hasUnsavedChanges ? discardAfterConfirmation(exit) : exit();
    if (action.type === 'NAVIGATE') {
      return discardAfterConfirmation(() => {
        // Closes this screen first, since a meal below it may show its own confirmation.
        closeMealScreen(navigation);
        proceed();
      });
    }
    if (meal && mealScreenState !== MealScreenState.result) {
      // Cancels a running or failed correction, and returns to the previous result.
      return changeMeal(
        Actions.MealState.update({
          mealScreenState: MealScreenState.result,
          scanComment: undefined,
        }),
      );
    }
    // A barcode can be scanned again; a photo of food that was eaten can't be repeated.
    if (!meal && 'barcode' in params) return proceed();
    discardAfterConfirmation(proceed);
  });

  return function close() {
    if (fromFavorites && !hasUnsavedChanges) returnToFavorites(navigation, params);
    else navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
  };
}
