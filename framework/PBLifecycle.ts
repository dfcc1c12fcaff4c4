import { reportError, setErrorUser } from '@/platform/errors/errors';
import { notificationScheduler } from '@/platform/notifications/notifications';
import { Analytics } from './analytics/Analytics';
import { AttributionService } from './attribution/AttributionService';
import { Auth } from './auth/Auth';
import { Challenge } from './challenge/Challenge';
import { ABTesting } from './experiments/ABTesting';
import { FeedbackUtils } from './feedback/FeedbackUtils';
import { i18n } from './i18n/i18n';
import { Notifications } from './notifications/Notifications';
import { type PBConfig } from './PBConfig';
import { PBRedux } from './redux/PBRedux';
import { FETCH_SUCCESS, RemoteConfig } from './remoteConfig/RemoteConfig';
import { SessionLaunchContext, SessionLaunchPromiseCase } from './sessions/SessionLaunchContext';
import { setSharedValues, store } from './shared';
import { initializeCountryCode } from './storeInfo/countryCode';
import { StoreVersion } from './storeVersion/StoreVersion';

interface StartOptions {
  installId: string;
  defaultRemoteConfig: Record<string, string>;
}

const { Actions } = PBRedux;

/** Awaits a step. Errors are reported, not thrown. */
async function attempt(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    reportError(error);
  }
}

/** Runs all steps without awaiting the previous ones. */
const startAll = (steps: (() => unknown)[]) => steps.forEach(step => void attempt(step));

/** Configures the services. Call this once, before the first render. */
function init(config: PBConfig): void {
  const { adjust, auth, challenge } = config;
  setSharedValues({
    APP_NAME: config.appName,
    IOS_BUNDLE_ID: config.bundleInfo.iosBundleId,
    ANDROID_PACKAGE_NAME: config.bundleInfo.androidPackageName,
    IS_TESTING_OR_DEV_VERSION: config.isTestingVersion,
    store: config.store,
  });
  startAll([
    () => i18n.loadLocales(config.locales, reportError),
    initializeCountryCode,
    () => challenge && Challenge.init(challenge),
    () => Notifications.init(config.notifications?.notifications ?? []),
    () =>
      adjust &&
      AttributionService.init(adjust.apiKey ?? '', config.facebookAppId, adjust.onDeferredDeeplink),
    () => auth && Auth.init(auth),
    () => Analytics.init(config.analytics.providers),
    () => ABTesting.init(config.experiments ?? [], config.remoteConfigExperimentsKey),
  ]);
}

async function applyRemoteConfig(defaults: Record<string, string>): Promise<void> {
  const remoteConfigFetchingStatus = await RemoteConfig.fetchData(defaults);
  store.dispatch(Actions.PbNonPersistent.update({ remoteConfigFetchingStatus }));
  if (remoteConfigFetchingStatus === FETCH_SUCCESS) ABTesting.syncRemote();
}

async function openLaunchNotification(): Promise<void> {
  const notification = await notificationScheduler.getLaunchNotification();
  if (notification) Notifications.onNotification(notification);
}

/** Starts the services that need persisted data. Call this once the store has been restored. */
function onReduxPersistCompleted(options: StartOptions): void {
  const { installId, defaultRemoteConfig } = options;
  setSharedValues({ INSTALL_ID: installId, REMOTE_CONFIG_KEYS: Object.keys(defaultRemoteConfig) });
  const { auth, session } = store.getState();

  startAll([
    () => store.dispatch(Actions.Feedback.addLaunch()),
    () => Analytics.setUserId(auth.user?.id ?? installId),
    () =>
      Analytics.track('Splash Screen Shown', {
        isFirstStart: session.lastSessionStartedAt === null,
      }),
    FeedbackUtils.setFeedbackUserVersions,
    Auth.onReduxPersistCompleted,
    () => setErrorUser(installId),
    () => AttributionService.start(installId),
    ABTesting.sync,
    async () => {
      await attempt(() => applyRemoteConfig(defaultRemoteConfig));
      await Notifications.generate();
    },
    () => notificationScheduler.onPress(Notifications.onNotification),
    async () => {
      await attempt(openLaunchNotification);
      SessionLaunchContext.completeCase(SessionLaunchPromiseCase.Local);
    },
    StoreVersion.checkStoreAndSetVersionForReview,
  ]);
}

export const PBLifecycle = { init, onReduxPersistCompleted };
