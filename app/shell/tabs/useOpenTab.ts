import { type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabActions } from '@react-navigation/native';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { Haptics } from '@/app/ui/Haptics';
import { NavigationStack, NavigatorScreens } from '@/app/ui/navigation/routes';

type Navigation = BottomTabBarProps['navigation'];
type Route = BottomTabBarProps['state']['routes'][number];

/** The screen that comes before a tab for now, as a call that shows it. */
function findGuard(route: Route, navigation: Navigation) {
  const profile = Selectors.UserProperties.getState(store.getState());
  const openTab = (screen: string) => () =>
    navigation.dispatch(TabActions.jumpTo(route.name, { screen }));

  if (route.name === NavigationStack.Fasting && !profile.isFastingOnboardingCompleted) {
    const onCompleteOnboarding = openTab(NavigatorScreens.Fasting);
    return () => navigation.navigate(NavigatorScreens.FastingOnboarding, { onCompleteOnboarding });
  }
  const isSyncKnown = profile.wellnessSyncScreenWasShown || profile.healthEnabled;
  if (route.name === NavigationStack.Wellness && !isSyncKnown) {
    const openWellnessTab = openTab(NavigatorScreens.Wellness);
    return () => navigation.navigate(NavigatorScreens.WellnessSync, { openWellnessTab });
  }
  return undefined;
}

export function useOpenTab(state: BottomTabBarProps['state'], navigation: Navigation) {
  return (route: Route, isSelected: boolean) => {
    Haptics.tap();
    const press = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    const showGuard = findGuard(route, navigation);
    if (showGuard) showGuard();
    else if (!isSelected && !press.defaultPrevented) {
      navigation.dispatch({ ...TabActions.jumpTo(route.name), target: state.key });
    }
  };
}
