import { type AnalyticsProviderConfig } from './analytics/Analytics';
import { type AttributionService } from './attribution/AttributionService';
import { type AuthSettings } from './auth/Auth';
import { type ChallengeConfig } from './challenge/Challenge';
import { type ExperimentConfig } from './experiments/types';
import { type LocaleLoaders } from './i18n/i18n';
import { type LocalNotificationItem } from './notifications/LocalNotificationItem';
import { type FrameworkStore } from './shared';

/** What the app tells the framework about itself, once, before anything else. */
export interface PBConfig {
  locales: LocaleLoaders;
  /** The app's registered name. */
  appName: string;
  store: FrameworkStore;
  bundleInfo: {
    /** The app's number in the App Store. */
    iosBundleId: string;
    androidPackageName: string;
  };
  isTestingVersion: boolean;
  analytics: { providers: AnalyticsProviderConfig[] };
  notifications?: { notifications: readonly LocalNotificationItem[] };
  experiments?: readonly ExperimentConfig[];
  /** The remote key under which the remote experiments stand. */
  remoteConfigExperimentsKey: string;
  adjust?: {
    apiKey?: string;
    onDeferredDeeplink: Parameters<(typeof AttributionService)['init']>[2];
  };
  facebookAppId?: string;
  auth?: AuthSettings;
  challenge?: ChallengeConfig;
}
