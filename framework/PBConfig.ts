import { type AnalyticsProviderConfig } from './analytics/Analytics';
import { type AttributionService } from './attribution/AttributionService';
import { type AuthSettings } from './auth/Auth';
import { type ChallengeConfig } from './challenge/Challenge';
import { type ExperimentConfig } from './experiments/types';
import { type LocaleLoaders } from './i18n/i18n';
import { type LocalNotificationItem } from './notifications/LocalNotificationItem';
import { type FrameworkStore } from './shared';

/** Passed to `PBLifecycle.init`. */
export interface PBConfig {
  locales: LocaleLoaders;
  /** Technical name, for example in storage keys. */
  appName: string;
  store: FrameworkStore;
  bundleInfo: {
    /** Numeric app ID in the App Store. */
    iosBundleId: string;
    androidPackageName: string;
  };
  isTestingVersion: boolean;
  analytics: { providers: AnalyticsProviderConfig[] };
  notifications?: { notifications: readonly LocalNotificationItem[] };
  experiments?: readonly ExperimentConfig[];
  /** Remote config key that contains the experiments as JSON. */
  remoteConfigExperimentsKey: string;
  adjust?: {
    apiKey?: string;
    onDeferredDeeplink: Parameters<(typeof AttributionService)['init']>[2];
  };
  facebookAppId?: string;
  auth?: AuthSettings;
  challenge?: ChallengeConfig;
}
