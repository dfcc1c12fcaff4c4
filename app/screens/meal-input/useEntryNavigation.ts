import { StackActions, useNavigation } from '@react-navigation/native';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { type MealRouteParams, type ScreenProps } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { dismissKeyboard } from './dismissKeyboard';

type Navigation = ScreenProps<typeof NavigatorScreens.MealInputEntry>['navigation'];

/** All but `navigate` close this screen, and never another one if the user has already left it. */
export function useEntryNavigation() {
  const navigation = useNavigation<Navigation>();
  const leaveScreen = (action: ReturnType<typeof StackActions.pop | typeof StackActions.replace>) =>
    navigation.dispatch({ ...action, target: navigation.getState().key });

  const close = () => leaveScreen(StackActions.pop());

  return {
    navigate: navigation.navigate,
    close,
    async closeForm() {
      Haptics.tap();
      await dismissKeyboard();
      close();
    },
    openMeal: (meal: MealRouteParams) =>
      leaveScreen(StackActions.replace(NavigatorScreens.Meal, meal)),
  };
}
