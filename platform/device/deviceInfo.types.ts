export interface DeviceInfo {
  /** For example `1.4.0`. */
  appVersion: string;
  buildNumber: string;
  brand: string;
  model: string;
  systemName: string;
  systemVersion: string;
}
