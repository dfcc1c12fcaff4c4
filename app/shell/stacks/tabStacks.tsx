import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType } from 'react';
import { Main } from '@/app/screens/home';
import { type RouteParams, type ScreenName } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { later } from './later';

const Stack = createNativeStackNavigator<RouteParams>();

/** Each tab is a stack of its own with one screen; all that opens from it lies above the tabs. */
function tabStack(name: ScreenName, component: ComponentType<never>) {
  return function TabStack() {
    return (
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={name} component={component as ComponentType<object>} />
      </Stack.Navigator>
    );
  };
}

export const HomeStack = tabStack(NavigatorScreens.Main, Main);
export const FastingStack = tabStack(NavigatorScreens.Fasting, later('Fasting'));
export const WeightStack = tabStack(NavigatorScreens.Weight, later('Weight'));
export const WellnessStack = tabStack(NavigatorScreens.Wellness, later('Wellness'));
