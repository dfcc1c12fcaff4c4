import { AppState } from 'react-native';
import { AnalyticsWellnessAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { i18n } from '@/framework/i18n/i18n';
import { showAlert } from '@/platform/alerts/alert';
import { type AlertButton } from '@/platform/alerts/alert.types';
import { reportError } from '@/platform/errors/errors';
import { healthStore } from '@/platform/health/healthStore';
import { type HealthPermission } from '@/platform/health/healthStore.types';
import { isIOS } from '@/platform/os';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { importHealth } from './importHealth';

const INTEGRATION = isIOS()
  ? AnalyticsWellnessAction.appleHealthIntegration
  : AnalyticsWellnessAction.healthConnectIntegration;

const isEnabled = () => Selectors.UserProperties.getState(store.getState()).healthEnabled;

function changeIntegrationStatusOnRedux(healthEnabled: boolean) {
  if (healthEnabled !== isEnabled())
    store.dispatch(Actions.UserProperties.update({ healthEnabled }));
}

/** The person's own doing, or the phone's: nobody needs to look into it. */
class HealthAccessError extends Error {}

/** A locked phone keeps its health data to itself; and Apple's own word for a refusal. */
const isExpected = (error: unknown) =>
  error instanceof HealthAccessError ||
  /Protected health data is inaccessible|disk I\/O error|com\.apple\.healthkit.*Code=5/s.test(
    String(error),
  );

const reportUnexpected = (error: unknown) => {
  if (!isExpected(error)) reportError(error);
};

/** Tells the person what to do for the reading. */
function explain(access: HealthPermission) {
  if (access === 'notInstalled') {
    showAlert(
      i18n.t('healthConnectNotInstalledAlert.title'),
      i18n.t('healthConnectNotInstalledAlert.description'),
    );
  }
  if (access !== 'refused') return;
  const texts = isIOS() ? 'appleHealthPermissionsAlert' : 'healthConnectPermissionsAlert';
  const cancel: AlertButton = { text: i18n.t('cancel'), style: 'cancel' };
  const openSettings: AlertButton = {
    text: i18n.t(`${texts}.openSettings`),
    onPress: () => void healthStore.openSettings().catch(reportError),
  };
  showAlert(
    i18n.t(`${texts}.title`),
    i18n.t(`${texts}.description`),
    isIOS() ? [openSettings, cancel] : [cancel, openSettings],
  );
}

interface Run {
  isWanted: boolean;
  done: Promise<void>;
}

let run: Run | undefined;

async function runImport(own: Run, before?: Promise<void>) {
  await before;
  // Once the data is cleared or the reading is switched off, even for a moment, nothing more counts.
  const unsubscribe = store.subscribe(() => {
    own.isWanted &&= isEnabled();
  });
  try {
    await importHealth(() => own.isWanted);
  } catch (error) {
    reportUnexpected(error);
  } finally {
    unsubscribe();
    own.isWanted = false;
  }
}

/** Steps and workouts from the phone's health store: Apple Health or Health Connect. */
export const HealthSync = {
  changeIntegrationStatusOnRedux,

  /** Fails unless all that is needed may be read. Silent, it shows nothing and only looks. */
  async checkPermissions(silent = false): Promise<void> {
    try {
      const access = await healthStore.getPermission(!silent);
      changeIntegrationStatusOnRedux(access === 'granted');
      if (access === 'granted') return;
      if (!silent) explain(access);
      throw new HealthAccessError(`Health store: ${access}`);
    } catch (error) {
      changeIntegrationStatusOnRedux(false);
      reportUnexpected(error);
      throw error;
    }
  },

  /** Connects the app; never fails: `healthEnabled` of the profile tells the outcome. */
  async init(): Promise<void> {
    try {
      await HealthSync.checkPermissions();
    } catch {
      AnalyticsEvents.Wellness.action(INTEGRATION, { enabled: false });
      return;
    }
    AnalyticsEvents.Wellness.action(INTEGRATION, { enabled: true });
    void HealthSync.sync();
  },

  /** Takes over what is new since the last time; never fails. One asked for meanwhile joins it. */
  sync(): Promise<void> {
    if (!isEnabled() || AppState.currentState === 'background') return Promise.resolve();
    if (!run?.isWanted) {
      const own: Run = { isWanted: true, done: Promise.resolve() };
      own.done = runImport(own, run?.done);
      run = own;
    }
    return run.done;
  },
};

/** For the start and for returns to the app: shows nothing, and a refusal is no failure. */
export const syncHealthSilently = () =>
  HealthSync.checkPermissions(true)
    .then(HealthSync.sync)
    .catch(() => {});
