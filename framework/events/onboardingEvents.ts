/*
 * Defines the events of the four onboarding variants. The full one contains the functions of the
 * short one, so both send the same "[Onboarding]" names, while the mini and fasting variants have
 * prefixes of their own. Completing the shared onboarding reads the answers from the store; the
 * mini variant gets them from its caller.
 */
import { Analytics } from '@/framework/analytics/Analytics';
import { store } from '@/framework/shared';
import { createActionEvent, createEvent } from './createEvents';

const { track } = Analytics;

/**
 * Unlike createScreenEvent, this requires a page and has no fallback to the area: an empty page
 * would leave the name ending in "Show - ".
 */
const createPageEvent = (area: string) => (page: string) => track(`[${area}] Show - ${page}`);

/** Shared by the long and the short onboarding, which pass different versions to `welcome`. */
export const ShortOnboarding = {
  welcome: (onboarding_version: number) => track('[Onboarding] Welcome', { onboarding_version }),
  // The answers are read at the moment of the call, so they have to be in the store by then. If
  // there are none, an empty object is sent.
  completeOnboarding: () =>
    track('Onboarding Completed', {
      onboardingData: store.getState().userProperties?.onboardingData ?? {},
    }),
  shown: createPageEvent('Onboarding'),
  action: createActionEvent('Onboarding'),
  interfaceLanguageCode: (code: string) => track('[Onboarding] Interface Language Code', { code }),
};

export const Onboarding = {
  ...ShortOnboarding,
  selectLanguage: (locale: string) => track('[Onboarding] Select Language', { locale }),
  languageButtonPressed: createEvent('[Onboarding] Language Button Pressed'),
  languageScreenShown: createEvent('[Onboarding] Language Screen Shown'),
  addPhoto: createEvent('[Onboarding] Add User Body Photo'),
  sendGeneratePhotoTime: (value: number) =>
    track('[Onboarding] Generate User Body Photo', { value }),
  // The duration is sent as text: 120 becomes "120". The meal events send theirs as a number.
  lottieAnimationLoaded: (timeMs: number) =>
    track('[Onboarding] Lottie Animation Loaded', { timeMs: String(timeMs) }),
  SocialPromise: {
    opened: createEvent('[Onboarding] Social Promise'),
    completed: createEvent('[Onboarding] Social Promise Received'),
  },
};

/** The onboarding with only the missing answers, for example after the web questionnaire. */
export const OnboardingMini = {
  start: createEvent('[Onboarding Mini] Start'),
  // The caller passes the answers, so this event doesn't depend on what the store holds.
  completed: (onboardingData: object) => track('[Onboarding Mini] Completed', { onboardingData }),
  shown: createPageEvent('Onboarding Mini'),
  action: createActionEvent('Onboarding Mini'),
};

export const FastingOnboarding = {
  start: createEvent('[Onboarding Fasting] Start'),
  completed: createEvent('[Onboarding Fasting] Completed'),
  shown: createPageEvent('Onboarding Fasting'),
  action: createActionEvent('Onboarding Fasting'),
};
