import { AnalyticsWellnessAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { i18n } from '@/framework/i18n/i18n';
import { showAlert } from '@/platform/alerts/alert';
import { getHealthStoreStatus } from '@/platform/health/healthStore';
import { isIOS } from '@/platform/os';
import { Actions } from '@/app/state/redux';
import { store } from '@/app/state/store';

/** The phone's store of steps and workouts, as the app reads it. */
interface HealthProvider {
  /** Fails unless all that is needed may be read. Silent, it shows nothing and only looks. */
  checkPermissions: (silent?: boolean) => Promise<void>;
  /** Connects the app; `healthEnabled` of the profile tells the outcome. */
  init: () => Promise<void>;
  /** Takes over what is new since the last time; never fails. */
  sync: () => Promise<void>;
  changeIntegrationStatusOnRedux: (enabled: boolean) => void;
}

const changeIntegrationStatusOnRedux = (healthEnabled: boolean) =>
  void store.dispatch(Actions.UserProperties.update({ healthEnabled }));

/** Answers for a phone on which no health store is installed. */
const withoutHealthStore: HealthProvider = {
  changeIntegrationStatusOnRedux,

  async checkPermissions(silent = false) {
    const status = await getHealthStoreStatus();
    changeIntegrationStatusOnRedux(false);
    if (!silent) {
      showAlert(
        i18n.t('healthConnectNotInstalledAlert.title'),
        i18n.t('healthConnectNotInstalledAlert.description'),
      );
    }
    throw new Error(`Health store: ${status}`);
  },

  async init() {
    await withoutHealthStore.checkPermissions().catch(() => {});
    const { appleHealthIntegration, healthConnectIntegration } = AnalyticsWellnessAction;
    const action = isIOS() ? appleHealthIntegration : healthConnectIntegration;
    AnalyticsEvents.Wellness.action(action, { enabled: false });
  },

  async sync() {},
};

export const HealthSync: HealthProvider = withoutHealthStore;

/** For the start and for returns to the app: shows nothing, and a refusal is no failure. */
export const syncHealthSilently = () =>
  HealthSync.checkPermissions(true)
    .then(HealthSync.sync)
    .catch(() => {});
