import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { type PageName } from './flows/graph';
import { Onboarding } from './Onboarding/Onboarding';

/** What a new person meets first. */
export function OnboardingRouter({ route }: ScreenProps<typeof NavigatorScreens.Onboarding>) {
  const startPage = route.params?.page as PageName | undefined;
  return <Onboarding key={startPage} startPage={startPage} />;
}
