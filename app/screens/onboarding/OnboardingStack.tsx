import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type RouteParams } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { QuickStart } from './QuickStart';

const Stack = createNativeStackNavigator<RouteParams>();

export function OnboardingStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={NavigatorScreens.Onboarding} component={QuickStart} />
      <Stack.Screen name={NavigatorScreens.OnboardingMini} component={QuickStart} />
    </Stack.Navigator>
  );
}
