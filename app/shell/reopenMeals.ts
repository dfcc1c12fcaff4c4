import { StackActions } from '@react-navigation/native';
import { takeKeptMeals } from '@/app/screens/meal';
import { Selectors } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { store } from '@/app/state/store';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { NavigatorScreens } from '@/app/ui/navigation/routes';

/** Brings back the meals that weren't saved yet when the app was closed or loaded anew. */
export function reopenMeals() {
  if (Selectors.Root.getState(store.getState()) !== Root.app) return;
  for (const params of takeKeptMeals()) {
    navigationRef.dispatch(StackActions.push(NavigatorScreens.Meal, params));
  }
}
