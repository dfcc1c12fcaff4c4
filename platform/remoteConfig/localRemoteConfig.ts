import { type RemoteConfigClient, type RemoteConfigValue } from './remoteConfig.types';
import { settings } from '@/platform/settings';
import { testHooks } from '@/platform/testHooks';

let defaults: Record<string, string> = {};
let status: string | undefined;

function readValues(): Record<string, string> {
  return testHooks?.remoteConfig ?? JSON.parse(settings.REMOTE_CONFIG);
}

let values: Record<string, string> = {};

const toRecords = (entries: Record<string, string>, source: RemoteConfigValue['source']) =>
  Object.fromEntries(Object.entries(entries).map(([key, value]) => [key, { value, source }]));

const getAll = () => ({ ...toRecords(defaults, 'default'), ...toRecords(values, 'remote') });

/** Used without Firebase. The values from the build settings count as remote ones. */
export const localRemoteConfig: RemoteConfigClient = {
  async setDefaults(newDefaults) {
    defaults = newDefaults;
  },
  async fetchAndActivate() {
    status = 'failure';
    values = readValues();
    status = 'success';
  },
  getValue: key => getAll()[key] ?? { value: '', source: 'static' },
  getAll,
  getLastFetchStatus: () => status,
};
