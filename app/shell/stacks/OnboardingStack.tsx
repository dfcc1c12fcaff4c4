import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import {
  OnboardingInterfaceLanguage,
  OnboardingMini,
  OnboardingRouter,
  SocialPromise,
} from '@/app/screens/onboarding';
import { EnterOTP, Login } from '@/app/screens/settings';
import { WeightCam } from '@/app/screens/weight';
import { drafts } from '@/app/state/drafts';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { PBScreens } from '@/app/ui/developer/screens';
import { type RouteParams } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { baseScreenOptions, presentations, screenLayout } from './presentations';

const Stack = createNativeStackNavigator<RouteParams>();

export function OnboardingStack() {
  // `OnboardingMini` only asks for missing answers.
  const [hasMiniDraft] = useState(() => !!drafts.get('webQuestionnaire'));
  const { isProfileLost } = useAppSelector(Selectors.UserProperties.getState);

  return (
    <Stack.Navigator
      initialRouteName={
        isProfileLost || hasMiniDraft
          ? NavigatorScreens.OnboardingMini
          : NavigatorScreens.Onboarding
      }
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false, ...baseScreenOptions }}
    >
      <Stack.Screen name={NavigatorScreens.Onboarding} component={OnboardingRouter} />
      <Stack.Screen
        name={NavigatorScreens.OnboardingMini}
        component={OnboardingMini}
        // Swiping back would discard all answers.
        options={presentations.fixed}
      />
      <Stack.Screen name={NavigatorScreens.Login} component={Login} />
      <Stack.Screen name={NavigatorScreens.EnterOTP} component={EnterOTP} />
      <Stack.Screen
        name={NavigatorScreens.OnboardingLanguage}
        component={OnboardingInterfaceLanguage}
        options={presentations.sheet}
      />
      <Stack.Screen name={NavigatorScreens.SocialPromise} component={SocialPromise} />
      <Stack.Screen
        name={NavigatorScreens.WeightCam}
        component={WeightCam}
        options={presentations.fullScreen}
      />
      <Stack.Screen name={NavigatorScreens.DevExperiments} component={PBScreens.DevExperiments} />
    </Stack.Navigator>
  );
}
