export interface RemoteConfigValue {
  value: string;
  source: 'remote' | 'default' | 'static';
}

export interface RemoteConfigClient {
  setDefaults(defaults: Record<string, string>): Promise<void>;
  /** Rejects without a network connection, or if called too often. */
  fetchAndActivate(): Promise<void>;
  getValue(key: string): RemoteConfigValue;
  getAll(): Record<string, RemoteConfigValue>;
  /** `success` or another status. Undefined before the first fetch. */
  getLastFetchStatus(): string | undefined;
}
