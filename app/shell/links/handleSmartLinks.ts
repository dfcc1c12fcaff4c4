import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { reportError } from '@/platform/errors/errors';
import { Selectors } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { store } from '@/app/state/store';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { NavigationStack, NavigatorScreens } from '@/app/ui/navigation/routes';
import { findIntroduction } from '@/app/ui/navigation/tabIntroductions';
import { exchangeWeb2AppInstallToken } from '@/app/screens/settings/account';
import { tabTarget } from './findLinkTarget';
import { readLink } from './readLink';

export type LinkSource = 'linking' | 'initial_url' | 'adjust_deferred';

const INSTALL_PATH = 'web2app/install';
const TOKEN_NAMES = ['install_token', 'installToken', 'token'];

async function install(query: URLSearchParams, source: LinkSource) {
  const installToken = TOKEN_NAMES.map(name => query.get(name)).find(Boolean);
  const { Web2App } = AnalyticsEvents;
  Web2App.received({ source, path: INSTALL_PATH, hasInstallToken: Boolean(installToken) });
  if (!installToken) {
    Web2App.missingInstallToken({ source, path: INSTALL_PATH });
    return;
  }
  Web2App.exchangeStart({ source });
  try {
    const { initialData, web2waveUserId } = await exchangeWeb2AppInstallToken(installToken);
    const rootState = Selectors.Root.getState(store.getState());
    Web2App.exchangeSuccess({ source, rootState, web2waveUserId });
    if (rootState !== Root.onboarding) return;
    requestAnimationFrame(() =>
      navigationRef.navigate(NavigationStack.Onboarding, {
        screen: NavigatorScreens.OnboardingMini,
        params: { initialData },
      }),
    );
  } catch (cause) {
    const message = cause instanceof Error ? cause.message : String(cause);
    Web2App.exchangeFailed({ source, message });
    const error = new Error(`Install token deep link failed: ${message}`);
    if (cause instanceof Error) error.stack = cause.stack;
    reportError(error);
  }
}

function openFasting() {
  const showIntroduction = findIntroduction(NavigationStack.Fasting);
  if (showIntroduction) showIntroduction();
  else if (Selectors.Root.getState(store.getState()) === Root.app) {
    navigationRef.dispatch(tabTarget(NavigationStack.Fasting, NavigatorScreens.Fasting).action);
  }
}

/** Serves the links that do more than open a route; false leaves the link to the routes. */
export function handleSmartLinks(url: string, source: LinkSource = 'linking'): boolean {
  const link = readLink(url);
  switch (link?.segments.join('/')) {
    case INSTALL_PATH:
      // Not awaited: a slow exchange must not hold back the sheets and links that wait behind it.
      void install(link.query, source);
      return true;
    case 'fasting':
      openFasting();
      return true;
    default:
      return false;
  }
}
