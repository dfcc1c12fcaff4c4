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
import { finishOnboarding, getSampleAnswers } from '../answers/finishOnboarding';
import { type OnboardingData } from '../answers/OnboardingData';
import { adjustTargetWeight } from '../answers/normalizeAnswers';
import { toShortProfile } from '../answers/toShortProfile';
import { getOnboardingPages } from '../flows/fullFlow';
import { isInExperiment } from '../flows/isInExperiment';
import { getShortOnboardingPages } from '../flows/shortFlow';
import { useSignInLinkHeight } from '../pages/intro/SignInLink';
import { OnboardingPageKey } from '../constants/pageKeys';
import { ShortOnboardingPageKey } from '../constants/shortPageKeys';
import { useOnboardingDraft } from '../useOnboardingDraft';
import { DevTopButtons } from './DevTopButtons';
import { SecretButtons } from './SecretButtons';

const ONBOARDING_VERSION = 1;
const SECRET_BUTTONS_PAGE_NUMBER = 4;

type PageKeys = Record<'intro' | 'magic', string> & Partial<Record<string, string>>;

const fullQuestionnaire = {
  keys: OnboardingPageKey as PageKeys,
  getPages: getOnboardingPages,
  /** In the experiment, burned calories are included without asking. */
  finish: (answers: OnboardingData) =>
    finishOnboarding(isInExperiment.removal() ? { addBurnedCalories: true, ...answers } : answers),
  areAnswersAtBottom: false,
};

const shortQuestionnaire: typeof fullQuestionnaire = {
  keys: ShortOnboardingPageKey,
  getPages: getShortOnboardingPages,
  finish: answers => finishOnboarding(answers, toShortProfile(answers)),
  areAnswersAtBottom: true,
};

const variants = { full: fullQuestionnaire, short: shortQuestionnaire };

function useWelcomeEvents() {
  const { language } = useTranslation().i18n;
  const [initialLanguage] = useState(language);

  useEffect(() => {
    AnalyticsEvents.Onboarding.welcome(ONBOARDING_VERSION);
    AnalyticsEvents.Onboarding.interfaceLanguageCode(initialLanguage);
    AnalyticsEvents.setUserProperties({
      onboarding_version: ONBOARDING_VERSION,
      interface_language_code: initialLanguage,
    });
  }, [initialLanguage]);
}

/** The full questionnaire, or the short one in its experiment. `startPage` is for development. */
export function Onboarding({ startPage = 'intro' }: { startPage?: string }) {
  const { draft, saveDraft } = useOnboardingDraft<keyof typeof variants>('questionnaire');
  const restoredProgress = startPage === 'intro' ? draft : undefined;
  // A state, so that the variant doesn't change if the experiment group loads later.
  const [variant] = useState(
    () => restoredProgress?.origin ?? (isInExperiment.shortVersion() ? 'short' : 'full'),
  );
  const { keys, getPages, finish, areAnswersAtBottom } = variants[variant];
  // Rebuild the pages once remote config has loaded: experiments can change them.
  const configStatus = useAppSelector(state => state.pbNonPersistent.remoteConfigFetchingStatus);
  const [initialData] = useState(getInitialOnboardingData);
  const [pageState, setPageState] = useState(() => ({ configStatus, pages: getPages() }));
  if (pageState.configStatus !== configStatus) setPageState({ configStatus, pages: getPages() });
  const [totalSteps] = useState(() => calcTotalSteps(keys.intro, pageState.pages, initialData));
  const engine = useOnboardingEngine({
    initialData,
    initialPageKey: keys[startPage] ?? keys.intro,
    restoredProgress,
    onProgress: saveDraft(variant),
    updateDependentAnswers: adjustTargetWeight,
    pages: pageState.pages,
    onFinish: finish,
    analyticEvents: AnalyticsEvents.Onboarding,
  });
  useWelcomeEvents();
  const signInLinkHeight = useSignInLinkHeight();

  const { pageKey } = engine.pageProps;
  const visitedCount = engine.pagesHistory.length;
  const isIntro = pageKey === keys.intro;
  const hasProgress = !isIntro && pageKey !== keys.magic;

  return (
    <AnswersAtBottomContext value={areAnswersAtBottom}>
      <FlowScreen
        engine={engine}
        // Not yet full on the last page.
        progress={hasProgress ? visitedCount / (totalSteps + 1) : undefined}
        buttonMargin={isIntro ? signInLinkHeight : undefined}
      >
        {isIntro && DevModeUtils.shouldShowDevButtons() && (
          <DevTopButtons onSkip={() => finish(getSampleAnswers())} />
        )}
        {visitedCount === SECRET_BUTTONS_PAGE_NUMBER && <SecretButtons />}
      </FlowScreen>
    </AnswersAtBottomContext>
  );
}
