export interface RemoteConfigValue {
  value: string;
  source: 'remote' | 'default' | 'static';
}

/** The remote configuration as its service keeps it. */
export interface RemoteConfigClient {
  setDefaults(defaults: Record<string, string>): Promise<void>;
  /** Fails when there's nothing new to be had: no network, or asked too often. */
  fetchAndActivate(): Promise<void>;
  getValue(key: string): RemoteConfigValue;
  getAll(): Record<string, RemoteConfigValue>;
  /** "success" or another word; nothing before the service has one. */
  getLastFetchStatus(): string | undefined;
}
