import { type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabActions } from '@react-navigation/native';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { getTabOnboarding } from '@/app/ui/navigation/getTabOnboarding';

type Route = BottomTabBarProps['state']['routes'][number];

export function useOpenTab(
  state: BottomTabBarProps['state'],
  navigation: BottomTabBarProps['navigation'],
) {
  return (route: Route, isSelected: boolean) => {
    Haptics.tap();
    const press = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    const showIntroduction = getTabOnboarding(route.name);
    if (showIntroduction) showIntroduction();
    else if (!isSelected && !press.defaultPrevented) {
      navigation.dispatch({ ...TabActions.jumpTo(route.name), target: state.key });
    }
  };
}
