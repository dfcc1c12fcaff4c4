import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { useAppSelector } from '@/app/state/store';
import { DevModeUtils } from '@/app/ui/developer/DevModeUtils';
import {
  AnswersAtBottomContext,
  calcTotalSteps,
  FlowScreen,
  useOnboardingEngine,
} from '@/app/ui/pageEngine';
import { getInitialOnboardingData } from '../answers/defaults';
import { finishOnboarding, getSkippingAnswers } from '../answers/finishOnboarding';
import { type OnboardingData } from '../answers/OnboardingData';
import { adjustTargetWeight } from '../answers/normalizeAnswers';
import { toShortProfile } from '../answers/toShortProfile';
import { getOnboardingPages } from '../flows/fullFlow';
import { isInExperiment } from '../flows/isInExperiment';
import { getShortOnboardingPages } from '../flows/shortFlow';
import { useAboveSignIn } from '../pages/intro/SignInLink';
import { OnboardingPageKey } from '../vocabulary/pageKeys';
import { ShortOnboardingPageKey } from '../vocabulary/shortPageKeys';
import { useOnboardingDraft } from '../useOnboardingDraft';
import { DevTopButtons } from './DevTopButtons';
import { SecretButtons } from './SecretButtons';

const ONBOARDING_VERSION = 1;
const SECRET_PAGE = 4;

type PageKeys = Record<'intro' | 'magic', string> & Partial<Record<string, string>>;

const full = {
  keys: OnboardingPageKey as PageKeys,
  getPages: getOnboardingPages,
  /** Whoever isn't asked whether burned calories count, has them counted. */
  finish: (answers: OnboardingData) =>
    finishOnboarding(isInExperiment.removal() ? { addBurnedCalories: true, ...answers } : answers),
  areAnswersAtBottom: false,
};

const short: typeof full = {
  keys: ShortOnboardingPageKey,
  getPages: getShortOnboardingPages,
  finish: answers => finishOnboarding(answers, toShortProfile(answers)),
  areAnswersAtBottom: true,
};

const versions = { full, short };

function useWelcomeEvents() {
  const { language } = useTranslation().i18n;
  const [code] = useState(language);

  useEffect(() => {
    AnalyticsEvents.Onboarding.welcome(ONBOARDING_VERSION);
    AnalyticsEvents.Onboarding.interfaceLanguageCode(code);
    AnalyticsEvents.setUserProperties({
      onboarding_version: ONBOARDING_VERSION,
      interface_language_code: code,
    });
  }, [code]);
}

/** The questionnaire: the whole one, or the short one for those who try that. */
export function Onboarding({ startPage = 'intro' }: { startPage?: string }) {
  // A group that arrives later doesn't take anybody out of what they have begun.
  const { kept, keep } = useOnboardingDraft<keyof typeof versions>('questionnaire');
  const restoredProgress = startPage === 'intro' ? kept : undefined;
  const [version] = useState(
    () => restoredProgress?.origin ?? (isInExperiment.shortVersion() ? 'short' : 'full'),
  );
  const { keys, getPages, finish, areAnswersAtBottom } = versions[version];
  // Experiments change with what comes from afar: the pages are put together anew then.
  const status = useAppSelector(state => state.pbNonPersistent.remoteConfigFetchingStatus);
  const [initialData] = useState(getInitialOnboardingData);
  const [built, setBuilt] = useState(() => ({ status, pages: getPages() }));
  if (built.status !== status) setBuilt({ status, pages: getPages() });
  const [totalSteps] = useState(() => calcTotalSteps(keys.intro, built.pages, initialData));
  const engine = useOnboardingEngine({
    initialData,
    initialPageKey: keys[startPage] ?? keys.intro,
    restoredProgress,
    onProgress: keep(version),
    updateDependentAnswers: adjustTargetWeight,
    pages: built.pages,
    onFinish: finish,
    analyticEvents: AnalyticsEvents.Onboarding,
  });
  useWelcomeEvents();
  const aboveSignIn = useAboveSignIn();

  const { pageKey } = engine.pageProps;
  const passed = engine.pagesHistory.length;
  const isIntro = pageKey === keys.intro;
  const hasProgress = !isIntro && pageKey !== keys.magic;

  return (
    <AnswersAtBottomContext value={areAnswersAtBottom}>
      <FlowScreen
        engine={engine}
        progress={hasProgress ? passed / (totalSteps + 1) : undefined}
        buttonHeight={isIntro ? aboveSignIn : undefined}
      >
        {isIntro && DevModeUtils.shouldShowDevButtons() && (
          <DevTopButtons onSkip={() => finish(getSkippingAnswers())} />
        )}
        {passed === SECRET_PAGE && <SecretButtons />}
      </FlowScreen>
    </AnswersAtBottomContext>
  );
}
