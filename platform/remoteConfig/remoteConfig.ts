import { getApps } from '@react-native-firebase/app';
import {
  fetchAndActivate,
  getAll,
  getRemoteConfig,
  getValue,
  lastFetchStatus,
  setConfigSettings,
  setDefaults,
} from '@react-native-firebase/remote-config';
import { localRemoteConfig } from './localRemoteConfig';
import { type RemoteConfigClient, type RemoteConfigValue } from './remoteConfig.types';

const FETCH_TIMEOUT_MS = 10_000;
const FETCH_INTERVAL_MS = 12 * 60 * 60 * 1000;

const toRecord = (value: ReturnType<typeof getValue>): RemoteConfigValue => ({
  value: value.asString(),
  source: value.getSource(),
});

const firebaseRemoteConfig: RemoteConfigClient = {
  setDefaults: defaults => setDefaults(getRemoteConfig(), defaults),
  async fetchAndActivate() {
    const config = getRemoteConfig();
    await setConfigSettings(config, {
      fetchTimeMillis: FETCH_TIMEOUT_MS,
      minimumFetchIntervalMillis: FETCH_INTERVAL_MS,
    });
    await fetchAndActivate(config);
  },
  getValue: key => toRecord(getValue(getRemoteConfig(), key)),
  getAll: () =>
    Object.fromEntries(
      Object.entries(getAll(getRemoteConfig())).map(([key, value]) => [key, toRecord(value)]),
    ),
  getLastFetchStatus: () => lastFetchStatus(getRemoteConfig()),
};

/** Firebase is only initialized in builds with its configuration files. */
export const remoteConfigClient = getApps().length > 0 ? firebaseRemoteConfig : localRemoteConfig;
