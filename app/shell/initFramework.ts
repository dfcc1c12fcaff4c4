import { appExperiments } from '@/framework/experiments/appExperiments';
import { PBLifecycle } from '@/framework/PBLifecycle';
import { ConfigNames } from '@/framework/remoteConfig/ConfigNames';
import { isIOS } from '@/platform/os';
import { settings } from '@/platform/settings';
import { locales } from '@/app/locales';
import { store } from '@/app/state/store';
import { ANDROID_PACKAGE_NAME, APP_NAME } from './bundleInfo';
import { handleAdjustDeferredDeeplink } from './links/deferredDeeplink';

const posthog = {
  type: 'posthog',
  apiKey: settings.QV_POSTHOG_KEY,
  serverUrl: settings.POSTHOG_HOST,
} as const;

export const initFramework = () =>
  PBLifecycle.init({
    locales,
    appName: APP_NAME,
    store,
    bundleInfo: {
      iosBundleId: settings.IOS_APP_STORE_ID,
      androidPackageName: ANDROID_PACKAGE_NAME,
    },
    analytics: { providers: settings.QV_POSTHOG_KEY ? [posthog] : [] },
    experiments: appExperiments,
    remoteConfigExperimentsKey: ConfigNames.TRV_REMOTE_EXPS,
    isTestingVersion: settings.IS_TESTING_OR_DEV_VERSION,
    adjust: {
      apiKey: isIOS() ? settings.ADJUST_API_KEY_IOS : settings.ADJUST_API_KEY_ANDROID,
      onDeferredDeeplink: handleAdjustDeferredDeeplink,
    },
    facebookAppId: settings.FACEBOOK_APP_ID,
    auth: {
      supabaseUrl: settings.SUPABASE_URL,
      supabaseAnonKey: settings.SUPABASE_PUBLISHABLE_KEY,
      signupEnabled: false,
    },
  });
