import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { AnalyticsMealPlanTrigger } from '@/framework/events/actions';
import { reportError } from '@/platform/errors/errors';
import { MealInputEntryMode } from '@/app/ui/navigation/routeParams';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { HOME_TABBAR, NavigationStack, NavigatorScreens } from '@/app/ui/navigation/routes';
import { parseDeepLink } from './parseDeepLink';

interface LinkTarget {
  /** The app's screens don't exist during onboarding. */
  requiresCompletedOnboarding: boolean;
  action: NavigationAction;
}

const appScreen = (screen: string, params?: object): LinkTarget => ({
  requiresCompletedOnboarding: true,
  // Keeps the tabs below the screen, even if the link launched the app.
  action: CommonActions.navigate(NavigationStack.App, { screen, params, initial: false }),
});

/**
 * Navigates back to the existing tabs instead of pushing new ones. The action targets the stack of
 * the tabs, so that screens above them, such as a form, can prevent being closed.
 */
export const tabTarget = (stack: string, screen: string): LinkTarget => ({
  requiresCompletedOnboarding: true,
  action: {
    ...CommonActions.navigate(HOME_TABBAR, { screen: stack, params: { screen } }, { pop: true }),
    target: navigationRef.getRootState()?.routes.find(({ name }) => name === NavigationStack.App)
      ?.state?.key,
  },
});

/** Unknown values are reported and ignored, and the route still opens. */
function parseEnumValue<Value extends string>(values: Record<string, Value>, value: string | null) {
  const found = Object.values(values).find(candidate => candidate === value);
  if (value !== null && !found) {
    reportError(new Error('A link gave its screen a value that it does not know'), 'warning');
  }
  return found;
}

type CreateLinkTarget = (segment: string, query: URLSearchParams) => LinkTarget;

/** `:` stands for a second segment, which is passed to the function. */
const ROUTES = new Map<string, CreateLinkTarget>([
  ['stories/:', storyId => appScreen(NavigatorScreens.StoriesInner, { storyId })],
  [
    'meal-input-entry/:',
    mode =>
      appScreen(NavigatorScreens.MealInputEntry, {
        mode: parseEnumValue(MealInputEntryMode, mode),
      }),
  ],
  [
    'meal-plan',
    (_, query) =>
      appScreen(NavigatorScreens.MealPlan, {
        trigger: parseEnumValue(AnalyticsMealPlanTrigger, query.get('trigger')),
      }),
  ],
  ['main', () => tabTarget(NavigationStack.Home, NavigatorScreens.Main)],
  ['weight', () => tabTarget(NavigationStack.Weight, NavigatorScreens.Weight)],
  ['christmas-challenge', () => appScreen(NavigatorScreens.Streak)],
  ['streak-challenge', () => appScreen(NavigatorScreens.StreakCompleted)],
  [
    'update-request/:',
    isHardUpdate => ({
      requiresCompletedOnboarding: false,
      action: CommonActions.navigate(NavigatorScreens.UpdateRequest, { isHardUpdate }),
    }),
  ],
]);

export function findLinkTarget(url: string): LinkTarget | undefined {
  const link = parseDeepLink(url);
  const [firstSegment, secondSegment, ...rest] = link?.segments ?? [];
  if (!link || !firstSegment || rest.length > 0) return undefined;
  const route = ROUTES.get(secondSegment === undefined ? firstSegment : `${firstSegment}/:`);
  return route?.(secondSegment ?? '', link.query);
}
