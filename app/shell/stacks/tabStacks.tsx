import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useEffect, useState } from 'react';
import { Main } from '@/app/screens/home';
import { type RouteParams, type ScreenName } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { lazyAppScreen } from './lazyAppScreen';

const Stack = createNativeStackNavigator<RouteParams>();

/** Each tab is a stack with a single screen. All others open above the tabs. */
function createTabStack(name: ScreenName, component: ComponentType<never>) {
  return function TabStack() {
    return (
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={name} component={component as ComponentType<object>} />
      </Stack.Navigator>
    );
  };
}

/** Selects the tab before its screen is rendered, which takes longer on slow phones. */
function withDeferredRender(Screen: ComponentType) {
  return function DeferredScreen(props: object) {
    const [isReady, setReady] = useState(false);
    useEffect(() => {
      const timer = setTimeout(() => setReady(true));
      return () => clearTimeout(timer);
    }, []);
    return isReady && <Screen {...props} />;
  };
}

export const HomeStack = createTabStack(NavigatorScreens.Main, Main);
export const FastingStack = createTabStack(
  NavigatorScreens.Fasting,
  withDeferredRender(lazyAppScreen('Fasting')),
);
export const WeightStack = createTabStack(
  NavigatorScreens.Weight,
  withDeferredRender(lazyAppScreen('Weight')),
);
export const WellnessStack = createTabStack(
  NavigatorScreens.Wellness,
  withDeferredRender(lazyAppScreen('Wellness')),
);
