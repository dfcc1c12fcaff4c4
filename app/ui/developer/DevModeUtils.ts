import { settings } from '@/platform/settings';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

interface TapStep {
  step: number;
  /** Index of a group title in the settings, or of a hidden area in the onboarding. */
  targetGroup: number;
  taps: number;
}

/** Parses `2:4 1:2 0:4`: four taps on target 2, then two on 1 and four on 0. */
const parseTapSequence = (text: string): TapStep[] =>
  text
    .split(' ')
    .map(part => part.split(':').map(Number))
    .map(([targetGroup = 0, taps = 0], step) => ({ step, targetGroup, taps }));

export const DevModeUtils = {
  /** Testing builds always show the developer tools, others after they have been unlocked. */
  shouldShowDevButtons: (): boolean =>
    settings.IS_TESTING_OR_DEV_VERSION ||
    Selectors.UserProperties.getState(store.getState()).devModeUnlocked,
  /** If it is empty, the developer tools can't be unlocked. */
  PASSWORD: settings.DEV_PASSWORD,
  DEV_PASSWORD_SEQUENCE: parseTapSequence(settings.DEV_PASSWORD_SEQUENCE),
};
