import { useEffect, useState } from 'react';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { toDayKey } from '@/app/state/dates';
import { Actions, Selectors } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { store, useAppDispatch } from '@/app/state/store';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { FlowScreen, useOnboardingEngine } from '@/app/ui/pageEngine';
import { applyOnboardingDataToStore } from './answers/applyOnboardingDataToStore';
import { type OnboardingData } from './answers/OnboardingData';
import { adjustTargetWeight } from './answers/normalizeAnswers';
import { getOnboardingMiniConfig } from './flows/miniFlow';
import { useOnboardingDraft } from './useOnboardingDraft';
import { OnboardingPageKey } from './constants/pageKeys';

function getConfig(webAnswers: unknown) {
  const state = store.getState();
  const { onboardingData } = Selectors.UserProperties.getState(state);
  const { pages, initialData } = getOnboardingMiniConfig(
    (webAnswers ?? onboardingData) as OnboardingData | undefined,
  );
  // Only prefills the answer: the last logged weight may be outdated.
  const weight = Selectors.Weights.selectCurrentWeight(state, toDayKey())?.value;
  return { pages, initialData: { weight, ...initialData } };
}

/** Asks only for missing answers: after the website's questionnaire, or if the profile was lost. */
export function OnboardingMini({ route }: ScreenProps<typeof NavigatorScreens.OnboardingMini>) {
  const dispatch = useAppDispatch();
  const { draft, saveDraft } = useOnboardingDraft<unknown>('webQuestionnaire');
  const newWebAnswers = route.params?.initialData;
  const isResumed = !!draft && !newWebAnswers;
  const [webAnswers] = useState(isResumed ? draft.origin : newWebAnswers);
  const [config] = useState(() => getConfig(webAnswers));

  useEffect(() => AnalyticsEvents.OnboardingMini.start(), []);

  function finish(answers: OnboardingData) {
    applyOnboardingDataToStore(answers);
    AnalyticsEvents.OnboardingMini.completed(answers);
    dispatch(Actions.Root.update(Root.app));
  }

  const engine = useOnboardingEngine({
    ...config,
    initialPageKey: OnboardingPageKey.intro,
    restoredProgress: isResumed ? draft : undefined,
    onProgress: saveDraft(webAnswers),
    updateDependentAnswers: (answers, previousAnswers) =>
      adjustTargetWeight(answers, previousAnswers, config.initialData.targetWeight),
    onFinish: finish,
    analyticEvents: AnalyticsEvents.OnboardingMini,
  });

  return <FlowScreen engine={engine} />;
}
