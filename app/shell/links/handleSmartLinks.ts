import { Selectors } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { store } from '@/app/state/store';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { NavigationStack, NavigatorScreens } from '@/app/ui/navigation/routes';
import { getTabOnboarding } from '@/app/ui/navigation/getTabOnboarding';
import { tabTarget } from './findLinkTarget';
import { handleInstallLink, INSTALL_PATH, type LinkSource } from './installLink';
import { parseDeepLink } from './parseDeepLink';

function openFasting() {
  const showIntroduction = getTabOnboarding(NavigationStack.Fasting);
  if (showIntroduction) showIntroduction();
  else if (Selectors.Root.getState(store.getState()) === Root.app) {
    navigationRef.dispatch(tabTarget(NavigationStack.Fasting, NavigatorScreens.Fasting).action);
  }
}

/** Handles links that do more than open a route. Returns false for all others. */
export function handleSmartLinks(url: string, source: LinkSource = 'linking'): boolean {
  const link = parseDeepLink(url);
  switch (link?.segments.join('/')) {
    case INSTALL_PATH:
      // Not awaited, so that a slow request doesn't block sheets and links in the queue.
      void handleInstallLink(link.query, source);
      return true;
    case 'fasting':
      openFasting();
      return true;
    default:
      return false;
  }
}
