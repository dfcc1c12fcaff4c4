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

const INTEGRATION_EVENT = isIOS()
  ? AnalyticsWellnessAction.appleHealthIntegration
  : AnalyticsWellnessAction.healthConnectIntegration;

const isEnabled = () => Selectors.UserProperties.getState(store.getState()).healthEnabled;

function changeIntegrationStatusOnRedux(healthEnabled: boolean) {
  if (healthEnabled !== isEnabled())
    store.dispatch(Actions.UserProperties.update({ healthEnabled }));
}

/** Missing permission or health app: expected, so it isn't reported. */
class HealthAccessError extends Error {}

/** Includes HealthKit errors while the phone is locked, or before the user decides on access. */
const isExpected = (error: unknown) =>
  error instanceof HealthAccessError ||
  /Protected health data is inaccessible|disk I\/O error|com\.apple\.healthkit.*Code=5/s.test(
    String(error),
  );

const reportUnexpected = (error: unknown) => {
  if (!isExpected(error)) reportError(error);
};

function showPermissionHelp(access: HealthPermission) {
  if (access === 'notInstalled') {
    showAlert(
      i18n.t('healthConnectNotInstalledAlert.title'),
      i18n.t('healthConnectNotInstalledAlert.description'),
    );
  }
  if (access !== 'denied') return;
  const alertKey = isIOS() ? 'appleHealthPermissionsAlert' : 'healthConnectPermissionsAlert';
  const cancel: AlertButton = { text: i18n.t('cancel'), style: 'cancel' };
  const openSettings: AlertButton = {
    text: i18n.t(`${alertKey}.openSettings`),
    onPress: () => void healthStore.openSettings().catch(reportError),
  };
  showAlert(
    i18n.t(`${alertKey}.title`),
    i18n.t(`${alertKey}.description`),
    isIOS() ? [openSettings, cancel] : [cancel, openSettings],
  );
}

interface ImportRun {
  isActive: boolean;
  done: Promise<void>;
}

let currentRun: ImportRun | undefined;

async function runImport(importRun: ImportRun, previous?: Promise<void>) {
  await previous;
  // Cancels the import if data is deleted or the integration is turned off, even briefly.
  const unsubscribe = store.subscribe(() => {
    importRun.isActive &&= isEnabled();
  });
  try {
    await importHealth(() => importRun.isActive);
  } catch (error) {
    reportUnexpected(error);
  } finally {
    unsubscribe();
    importRun.isActive = false;
  }
}

/** Imports steps and workouts from Apple Health or Health Connect. */
export const HealthSync = {
  changeIntegrationStatusOnRedux,

  /** Rejects unless all permissions are granted. With `silent`, it shows no dialogs. */
  async checkPermissions(silent = false): Promise<void> {
    try {
      const access = await healthStore.getPermission(!silent);
      changeIntegrationStatusOnRedux(access === 'granted');
      if (access === 'granted') return;
      if (!silent) showPermissionHelp(access);
      throw new HealthAccessError(`Health store: ${access}`);
    } catch (error) {
      changeIntegrationStatusOnRedux(false);
      reportUnexpected(error);
      throw error;
    }
  },

  /** Requests access and starts an import. Never rejects: the result is `healthEnabled`. */
  async init(): Promise<void> {
    try {
      await HealthSync.checkPermissions();
    } catch {
      AnalyticsEvents.Wellness.action(INTEGRATION_EVENT, { enabled: false });
      return;
    }
    AnalyticsEvents.Wellness.action(INTEGRATION_EVENT, { enabled: true });
    void HealthSync.sync();
  },

  /** Imports new data. Never rejects. Calls during an import return its promise. */
  sync(): Promise<void> {
    // Health Connect can't be read in the background.
    if (!isEnabled() || AppState.currentState === 'background') return Promise.resolve();
    if (!currentRun?.isActive) {
      const importRun: ImportRun = { isActive: true, done: Promise.resolve() };
      importRun.done = runImport(importRun, currentRun?.done);
      currentRun = importRun;
    }
    return currentRun.done;
  },
};

/** Syncs at launch and when the app returns to the foreground, without dialogs. */
export const syncHealthSilently = () =>
  HealthSync.checkPermissions(true)
    .then(HealthSync.sync)
    .catch(() => {});
