import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType } from 'react';
import { type RouteParams, type ScreenName } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { EmptyScreen } from './EmptyScreen';

const Stack = createNativeStackNavigator<RouteParams>();

/** Each tab is a stack of its own with one screen; all that opens from it lies above the tabs. */
function tabStack(name: ScreenName, component: ComponentType) {
  return function TabStack() {
    return (
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={name} component={component} />
      </Stack.Navigator>
    );
  };
}

export const HomeStack = tabStack(NavigatorScreens.Main, EmptyScreen);
export const FastingStack = tabStack(NavigatorScreens.Fasting, EmptyScreen);
export const WeightStack = tabStack(NavigatorScreens.Weight, EmptyScreen);
export const WellnessStack = tabStack(NavigatorScreens.Wellness, EmptyScreen);
