import { StackActions } from '@react-navigation/native';
import { takeKeptMeals } from '@/app/screens/meal';
import { takeKeptDescription } from '@/app/screens/meal-input';
import { begun } from '@/app/state/begun';
import { Selectors } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { store } from '@/app/state/store';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { NavigatorScreens } from '@/app/ui/navigation/routes';

/**
 * Brings back the meals, and half a description, that weren't saved yet when the app was closed or loaded
 * anew, and then goes on: a link must find them there, so that they can ask before it takes them away.
 */
export function reopenBegun(goOn: () => void) {
  if (Selectors.Root.getState(store.getState()) !== Root.app) return goOn();
  if (begun.get('webQuestionnaire')) {
    navigationRef.dispatch(StackActions.push(NavigatorScreens.OnboardingMini));
  }
  const meals = takeKeptMeals();
  for (const params of meals) {
    navigationRef.dispatch(StackActions.push(NavigatorScreens.Meal, params));
  }
  const description = takeKeptDescription();
  if (description) {
    navigationRef.dispatch(StackActions.push(NavigatorScreens.MealInputEntry, description));
  }
  if (meals.length === 0) return goOn();

  const stopListening = store.subscribe(() => {
    const shown = Object.values(store.getState().mealState).filter(meal => meal.mealScreenState);
    if (shown.length < meals.length) return;
    stopListening();
    goOn();
  });
}
