import { useEffect, useState } from 'react';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Actions } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { useAppDispatch } from '@/app/state/store';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { FlowScreen, useOnboardingEngine } from '@/app/ui/pageEngine';
import { applyOnboardingDataToStore } from './answers/applyOnboardingDataToStore';
import { type OnboardingData } from './answers/OnboardingData';
import { getOnboardingMiniConfig } from './flows/miniFlow';
import { OnboardingPageKey } from './vocabulary/pageKeys';

/** Asks people who have answered on the web for what is still open. */
export function OnboardingMini({ route }: ScreenProps<typeof NavigatorScreens.OnboardingMini>) {
  const dispatch = useAppDispatch();
  const [config] = useState(() =>
    getOnboardingMiniConfig(route.params?.initialData as OnboardingData | undefined),
  );

  useEffect(() => AnalyticsEvents.OnboardingMini.start(), []);

  function finish(answers: OnboardingData) {
    applyOnboardingDataToStore(answers);
    AnalyticsEvents.OnboardingMini.completed(answers);
    dispatch(Actions.Root.update(Root.app));
  }

  const engine = useOnboardingEngine({
    ...config,
    initialPageKey: OnboardingPageKey.intro,
    onFinish: finish,
    analyticEvents: AnalyticsEvents.OnboardingMini,
  });

  return <FlowScreen engine={engine} />;
}
