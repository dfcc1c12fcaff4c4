import { type NavigationAction, StackActions } from '@react-navigation/native';
import {
  MealInputEntryMode,
  MealScreenMode,
  type MealRouteParams,
  type ScreenProps,
} from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';

export type MealScreenProps = ScreenProps<typeof NavigatorScreens.Meal>;
export type MealRoute = MealScreenProps['route'];
export type MealNavigation = MealScreenProps['navigation'];

/** Whether the meal comes from a recognition, which can be repeated with a correction. */
export const isFromAnalysis = (params: MealRouteParams): boolean =>
  params.mode === MealScreenMode.analyze;

export const isFromFavorites = (params: MealRouteParams): boolean =>
  'fromFavoriteMealInputEntry' in params && params.fromFavoriteMealInputEntry === true;

export const getSelectedDate = (params: MealRouteParams): string | undefined =>
  'selectedDate' in params ? params.selectedDate : undefined;

/** Closes this meal screen without confirmation, even if another screen has just opened on top. */
export const closeMealScreen = (
  navigation: MealNavigation,
  action: ReturnType<typeof StackActions.pop | typeof StackActions.replace> = StackActions.pop(),
) =>
  navigation.dispatch({
    ...action,
    payload: { ...action.payload, isExitConfirmed: true },
    target: navigation.getState().key,
  });

/** Duration until the streak screen has faded in. */
const STREAK_FADE_MS = 400;

/** Closes a screen after logging a meal. If the streak screen opens, waits until it is visible. */
export function closeAfterLogging(
  navigation: Pick<MealNavigation, 'isFocused'>,
  close: () => void,
) {
  // Waits for two tasks, since Home opens the streak screen in the next one.
  const closeWhenCovered = () =>
    navigation.isFocused() ? close() : setTimeout(close, STREAK_FADE_MS);
  setTimeout(() => setTimeout(closeWhenCovered));
}

/** Whether the action comes from `closeMealScreen`, which needs no confirmation. */
export const isExitConfirmed = ({ payload = {} }: NavigationAction): boolean =>
  'isExitConfirmed' in payload;

export const returnToFavorites = (navigation: MealNavigation, params: MealRouteParams) =>
  closeMealScreen(
    navigation,
    StackActions.replace(NavigatorScreens.MealInputEntry, {
      mode: MealInputEntryMode.favorites,
      selectedDate: getSelectedDate(params),
    }),
  );
