import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { AppTracking } from '@/framework/attribution/AppTracking';
import { Selectors } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { useAppSelector } from '@/app/state/store';
import { type RouteParams } from '@/app/ui/navigation/routeParams';
import { NavigationStack, NavigatorScreens } from '@/app/ui/navigation/routes';
import { UpdateRequestScreen } from '../update/UpdateRequestScreen';
import { useUpdateCheck } from '../update/useUpdateCheck';
import { StreakInfo } from '@/app/screens/streak';
import { AppStack } from './AppStack';
import { lazyAppScreen, OnboardingStack } from './lazyAppScreen';
import { presentations, screenLayout } from './presentations';
import { useAttributionReport } from './useAttributionReport';
import { usePortraitLock } from './usePortraitLock';
import { useSessionTracking } from './useSessionTracking';

const Stack = createNativeStackNavigator<RouteParams>();

const FastingOnboarding = lazyAppScreen('FastingOnboarding');

export function RootStack() {
  const root = useAppSelector(Selectors.Root.getState);
  AppTracking.useAppTrackingRequest();
  useAttributionReport();
  useSessionTracking();
  usePortraitLock();
  useUpdateCheck();

  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
      {root === Root.app ? (
        <Stack.Screen name={NavigationStack.App} component={AppStack} />
      ) : (
        <Stack.Screen name={NavigationStack.Onboarding} component={OnboardingStack} />
      )}
      <Stack.Screen
        name={NavigatorScreens.FastingOnboarding}
        component={FastingOnboarding}
        options={presentations.fromBottom}
      />
      {/* `AppStack` has this screen, too. This one can also open above the onboarding. */}
      <Stack.Screen
        name={NavigatorScreens.StreakInfo}
        component={StreakInfo}
        options={presentations.fixed}
      />
      <Stack.Screen name={NavigatorScreens.UpdateRequest} component={UpdateRequestScreen} />
    </Stack.Navigator>
  );
}
