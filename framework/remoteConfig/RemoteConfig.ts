import { remoteConfigClient as client } from '@/platform/remoteConfig/remoteConfig';

export const FETCH_SUCCESS = 'success';

const TRUE_VALUES = /^(1|true|t|yes|y|on)$/i;

/** Undefined, and not the default, until the first fetch. */
const getText = (key: string): string | undefined =>
  client.getLastFetchStatus() ? client.getValue(key).value : undefined;

export const RemoteConfig = {
  /** Resolves to the status of the fetch. Only rejects if the defaults can't be set. */
  async fetchData(defaults: Record<string, string>): Promise<string | undefined> {
    await client.setDefaults(defaults);
    try {
      await client.fetchAndActivate();
      return client.getLastFetchStatus();
    } catch {
      // The status may still be that of an earlier fetch.
      const status = client.getLastFetchStatus();
      return status === FETCH_SUCCESS ? 'failure' : status;
    }
  },
  getValueLikeBoolean(key: string): boolean | undefined {
    const text = getText(key);
    return text === undefined ? undefined : TRUE_VALUES.test(text);
  },
  getValueLikeString: getText,
  getValueLikeNumber(key: string): number | undefined {
    const text = getText(key);
    return text === undefined ? undefined : Number(text) || 0;
  },
  getAll: () => client.getAll(),
  getLastFetchingStatus: () => client.getLastFetchStatus(),
};
