import { Analytics } from '@/framework/analytics/Analytics';
import { store } from '@/framework/shared';
import { actionIn, event } from './values';

const { track } = Analytics;

const shownPageIn = (area: string) => (page: string) => track(`[${area}] Show - ${page}`);

/** Both questionnaires tell the same story: only the version of their welcome differs. */
export const ShortOnboarding = {
  welcome: (onboarding_version: number) => track('[Onboarding] Welcome', { onboarding_version }),
  completeOnboarding: () =>
    track('Onboarding Completed', {
      onboardingData: store.getState().userProperties?.onboardingData ?? {},
    }),
  shown: shownPageIn('Onboarding'),
  action: actionIn('Onboarding'),
  interfaceLanguageCode: (code: string) => track('[Onboarding] Interface Language Code', { code }),
};

export const Onboarding = {
  ...ShortOnboarding,
  selectLanguage: (locale: string) => track('[Onboarding] Select Language', { locale }),
  languageButtonPressed: event('[Onboarding] Language Button Pressed'),
  languageScreenShown: event('[Onboarding] Language Screen Shown'),
  addPhoto: event('[Onboarding] Add User Body Photo'),
  sendGeneratePhotoTime: (value: number) =>
    track('[Onboarding] Generate User Body Photo', { value }),
  lottieAnimationLoaded: (timeMs: number) =>
    track('[Onboarding] Lottie Animation Loaded', { timeMs: String(timeMs) }),
  SocialPromise: {
    opened: event('[Onboarding] Social Promise'),
    completed: event('[Onboarding] Social Promise Received'),
  },
};

export const OnboardingMini = {
  start: event('[Onboarding Mini] Start'),
  completed: (onboardingData: object) => track('[Onboarding Mini] Completed', { onboardingData }),
  shown: shownPageIn('Onboarding Mini'),
  action: actionIn('Onboarding Mini'),
};

export const FastingOnboarding = {
  start: event('[Onboarding Fasting] Start'),
  completed: event('[Onboarding Fasting] Completed'),
  shown: shownPageIn('Onboarding Fasting'),
  action: actionIn('Onboarding Fasting'),
};
