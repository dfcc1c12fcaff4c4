import { StackActions } from '@react-navigation/native';
import { getMealDrafts } from '@/app/screens/meal';
import { getMealInputDraft } from '@/app/screens/meal-input';
import { drafts } from '@/app/state/drafts';
import { Selectors } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { store } from '@/app/state/store';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { type RouteParams } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';

const open = (...route: Parameters<typeof StackActions.push>) =>
  navigationRef.dispatch(StackActions.push(...route));

function restoreSignIn() {
  const params = drafts.get('signIn') as RouteParams[typeof NavigatorScreens.EnterOTP] | undefined;
  if (!params) return;
  const { source } = params;
  if (source === 'settings') open(NavigatorScreens.Settings);
  open(NavigatorScreens.Login, { source });
  open(NavigatorScreens.EnterOTP, params);
}

/**
 * Reopens screens with unsubmitted drafts, then calls `onRestored`: a deep link must find them
 * open, so that they can prompt before they are closed.
 */
export function restoreDrafts(onRestored: () => void) {
  restoreSignIn();
  if (Selectors.Root.getState(store.getState()) !== Root.app) return onRestored();
  if (drafts.get('webQuestionnaire')) open(NavigatorScreens.OnboardingMini);
  const meals = getMealDrafts();
  for (const params of meals) open(NavigatorScreens.Meal, params);
  const entry = getMealInputDraft();
  if (entry) open(NavigatorScreens.MealInputEntry, entry);
  const weighing = drafts.get('weighing');
  if (weighing) open(NavigatorScreens.LogWeight, weighing);
  if (meals.length === 0) return onRestored();

  // Meals are only restored once their screens have rendered.
  const unsubscribe = store.subscribe(() => {
    const restoredMeals = Object.values(store.getState().mealState).filter(
      meal => meal.mealScreenState,
    );
    if (restoredMeals.length < meals.length) return;
    unsubscribe();
    onRestored();
  });
}
