import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { useAppSelector } from '@/app/state/store';
import { DevModeUtils } from '@/app/ui/developer/DevModeUtils';
import { calcTotalSteps, FlowScreen, useOnboardingEngine } from '@/app/ui/pageEngine';
import { getInitialOnboardingData } from '../answers/defaults';
import { finishOnboarding, skipOnboarding } from '../answers/finishOnboarding';
import { type OnboardingData } from '../answers/OnboardingData';
import { getOnboardingPages } from '../flows/fullFlow';
import { type PageName } from '../flows/graph';
import { inTest } from '../flows/inTest';
import { ABOVE_SIGN_IN } from '../pages/intro/SignInLink';
import { OnboardingPageKey } from '../vocabulary/pageKeys';
import { DevTopButtons } from './DevTopButtons';
import { SecretButtons } from './SecretButtons';

const ONBOARDING_VERSION = 1;
const SECRET_PAGE = 4;

/** Whoever isn't asked whether burned calories count, has them counted. */
const finish = (answers: OnboardingData) =>
  finishOnboarding(inTest.removal() ? { addBurnedCalories: true, ...answers } : answers);

function useWelcomeEvents() {
  const { language } = useTranslation().i18n;
  const [code] = useState(language);

  useEffect(() => {
    AnalyticsEvents.Onboarding.welcome(String(ONBOARDING_VERSION));
    AnalyticsEvents.Onboarding.interfaceLanguageCode(code);
    AnalyticsEvents.setUserProperties({
      onboarding_version: ONBOARDING_VERSION,
      interface_language_code: code,
    });
  }, [code]);
}

/** The whole questionnaire. */
export function Onboarding({ startPage = 'intro' }: { startPage?: PageName }) {
  // Experiments change with what comes from afar: the pages are put together anew then.
  const status = useAppSelector(state => state.pbNonPersistent.remoteConfigFetchingStatus);
  const [initialData] = useState(getInitialOnboardingData);
  const [built, setBuilt] = useState(() => ({ status, pages: getOnboardingPages() }));
  if (built.status !== status) setBuilt({ status, pages: getOnboardingPages() });
  const [totalSteps] = useState(() =>
    calcTotalSteps(OnboardingPageKey.intro, built.pages, initialData),
  );
  const engine = useOnboardingEngine({
    initialData,
    initialPageKey: OnboardingPageKey[startPage],
    pages: built.pages,
    onFinish: finish,
    analyticEvents: AnalyticsEvents.Onboarding,
  });
  useWelcomeEvents();

  const { pageKey } = engine.pageProps;
  const passed = engine.pagesHistory.length;
  const isIntro = pageKey === OnboardingPageKey.intro;
  const hasProgress = !isIntro && pageKey !== OnboardingPageKey.magic;

  return (
    <FlowScreen
      engine={engine}
      progress={hasProgress ? passed / (totalSteps + 1) : undefined}
      buttonHeight={isIntro ? ABOVE_SIGN_IN : undefined}
    >
      {isIntro && DevModeUtils.shouldShowDevButtons() && <DevTopButtons onSkip={skipOnboarding} />}
      {passed === SECRET_PAGE && <SecretButtons />}
    </FlowScreen>
  );
}
