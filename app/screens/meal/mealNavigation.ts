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

/** Whether the meal came from a recognition, so that it can be recognised again with a correction. */
export const isFromAnalysis = (params: MealRouteParams): boolean =>
  params.mode === MealScreenMode.analyze;

export const isFromFavorites = (params: MealRouteParams): boolean =>
  'fromFavoriteMealInputEntry' in params && params.fromFavoriteMealInputEntry === true;

export const getSelectedDate = (params: MealRouteParams): string | undefined =>
  'selectedDate' in params ? params.selectedDate : undefined;

/** Ends the meal screen itself, also when another one has just opened above it, and asks nothing. */
export const closeMealScreen = (
  navigation: MealNavigation,
  action: ReturnType<typeof StackActions.pop | typeof StackActions.replace> = StackActions.pop(),
) =>
  navigation.dispatch({
    ...action,
    payload: { ...action.payload, isExitConfirmed: true },
    target: navigation.getState().key,
  });

/** By then a celebration has faded in. */
const COVERED_MS = 400;

/**
 * Ends a screen that has just logged a meal. A streak that grew by it is celebrated over the screen, which
 * goes once it can't be seen: else Home would flash up between the two.
 */
export function closeAfterLogging(
  navigation: Pick<MealNavigation, 'isFocused'>,
  leave: () => void,
) {
  // Home takes the meal in at once, and opens the celebration in the task that follows.
  const leaveIfSeen = () => (navigation.isFocused() ? leave() : setTimeout(leave, COVERED_MS));
  setTimeout(() => setTimeout(leaveIfSeen));
}

/** Whether the way out was chosen in the screen itself, by somebody who knows what it ends. */
export const isExitConfirmed = ({ payload = {} }: NavigationAction): boolean =>
  'isExitConfirmed' in payload;

/** Brings the favourites back in the place of the one that was opened from there. */
export const returnToFavorites = (navigation: MealNavigation, params: MealRouteParams) =>
  closeMealScreen(
    navigation,
    StackActions.replace(NavigatorScreens.MealInputEntry, {
      mode: MealInputEntryMode.favorites,
      selectedDate: getSelectedDate(params),
    }),
  );
