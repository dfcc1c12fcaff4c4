import { reportError } from '@/platform/errors';
import { AnalyticsMealPlanTrigger } from '@/framework/analytics/events/mealPlan';
import { MealInputEntryMode, type RouteParams } from '@/app/ui/navigation/routeParams';
import { HOME_TABBAR, NavigationStack, NavigatorScreens } from '@/app/ui/navigation/routes';
import { readLink } from './readLink';

interface LinkTarget {
  /** Screens of the app side wait for the onboarding to be over. */
  side: 'app' | 'any';
  name: keyof RouteParams;
  params?: object;
}

type Tab = Exclude<keyof typeof NavigationStack, 'App' | 'Onboarding'>;

const appScreen = (screen: string, params?: object): LinkTarget => ({
  side: 'app',
  name: NavigationStack.App,
  params: { screen, params },
});

const tab = (name: Tab, screen: string): LinkTarget => ({
  side: 'app',
  name: NavigationStack.App,
  // Goes back to the tabs that are there instead of opening them anew on top.
  params: {
    screen: HOME_TABBAR,
    pop: true,
    params: { screen: NavigationStack[name], params: { screen } },
  },
});

/** The value when it is one that the route knows; any other is dropped, and the route still opens. */
function known<Value extends string>(values: Record<string, Value>, value: string | null) {
  const found = Object.values(values).find(each => each === value);
  if (value && !found) reportError(new Error('A link named a value that its screen lacks'), 'warning');
  return found;
}

const ROUTES: Record<string, (segment: string | undefined, query: URLSearchParams) => LinkTarget> = {
  'stories/:': storyId => appScreen(NavigatorScreens.StoriesInner, { storyId }),
  'meal-input-entry/:': mode =>
    appScreen(NavigatorScreens.MealInputEntry, { mode: known(MealInputEntryMode, mode ?? null) }),
  'meal-plan': (_, query) =>
    appScreen(NavigatorScreens.MealPlan, {
      trigger: known(AnalyticsMealPlanTrigger, query.get('trigger')),
    }),
  main: () => tab('Home', NavigatorScreens.Main),
  weight: () => tab('Weight', NavigatorScreens.Weight),
  'christmas-challenge': () => appScreen(NavigatorScreens.Streak),
  'streak-challenge': () => appScreen(NavigatorScreens.StreakCompleted),
  'update-request/:': isHardUpdate => ({
    side: 'any',
    name: NavigatorScreens.UpdateRequest,
    params: { isHardUpdate },
  }),
};

/** Where a link leads, or nothing when it names no route of the app. */
export function findLinkTarget(url: string): LinkTarget | undefined {
  const link = readLink(url);
  if (!link) return undefined;
  const [first, second, ...rest] = link.path.split('/');
  if (!first || rest.length > 0) return undefined;
  const pattern = second === undefined ? first : `${first}/:`;
  return Object.hasOwn(ROUTES, pattern) ? ROUTES[pattern]?.(second, link.query) : undefined;
}
