import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { Onboarding } from './Onboarding/Onboarding';

export function OnboardingRouter({ route }: ScreenProps<typeof NavigatorScreens.Onboarding>) {
  const startPage = route.params?.page;
  return <Onboarding key={startPage} startPage={startPage} />;
}
