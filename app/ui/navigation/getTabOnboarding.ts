import { TabActions } from '@react-navigation/native';
import { healthStore } from '@/platform/health/healthStore';
import { Selectors } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { store } from '@/app/state/store';
import { navigationRef } from './navigationRef';
import { HOME_TABBAR, NavigationStack, NavigatorScreens } from './routes';

/** Opens the tab, unless the user has left the app for the onboarding in the meantime. */
const openTab = (tab: string, screen: string) => () => {
  if (Selectors.Root.getState(store.getState()) !== Root.app) return;
  // The tab's onboarding is outside the tab navigator, so the action has to target it.
  const app = navigationRef.getRootState()?.routes.find(({ name }) => name === NavigationStack.App);
  const tabs = app?.state?.routes.find(({ name }) => name === HOME_TABBAR);
  navigationRef.dispatch({ ...TabActions.jumpTo(tab, { screen }), target: tabs?.state?.key });
};

/** Returns a function that shows the tab's onboarding and then the tab, unless it is completed. */
export function getTabOnboarding(tab: string): (() => void) | undefined {
  const profile = Selectors.UserProperties.getState(store.getState());

  if (tab === NavigationStack.Fasting && !profile.isFastingOnboardingCompleted) {
    const onCompleteOnboarding = openTab(tab, NavigatorScreens.Fasting);
    return () =>
      navigationRef.navigate(NavigatorScreens.FastingOnboarding, { onCompleteOnboarding });
  }
  const skipsSyncScreen =
    profile.wellnessSyncScreenWasShown || profile.healthEnabled || !healthStore.isSupported();
  if (tab === NavigationStack.Wellness && !skipsSyncScreen) {
    const openWellnessTab = openTab(tab, NavigatorScreens.Wellness);
    return () => navigationRef.navigate(NavigatorScreens.WellnessSync, { openWellnessTab });
  }
  return undefined;
}
