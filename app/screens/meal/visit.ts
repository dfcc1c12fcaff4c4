import { StackActions } from '@react-navigation/native';
import {
  MealScreenMode,
  type MealRouteParams,
  type ScreenProps,
} from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';

export type MealScreenProps = ScreenProps<typeof NavigatorScreens.Meal>;
export type MealRoute = MealScreenProps['route'];
export type MealNavigation = MealScreenProps['navigation'];

/** Whether the meal came from a recognition, so that it can be recognised again with a correction. */
export const isFromAnalysis = (params: MealRouteParams): boolean =>
  params.mode === MealScreenMode.analyze ||
  (params.mode === MealScreenMode.result && params.fromAnalyze);

export const isFromFavorites = (params: MealRouteParams): boolean =>
  'fromFavoriteMealInputEntry' in params && params.fromFavoriteMealInputEntry === true;

export const getSelectedDate = (params: MealRouteParams): string | undefined =>
  'selectedDate' in params ? params.selectedDate : undefined;

/** Removes the meal screen itself, also when another one has just opened above it. */
export const leaveMeal = (navigation: MealNavigation) =>
  navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
