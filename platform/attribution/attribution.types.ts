/** The SDK's codes for the App Tracking Transparency permission. */
export enum TrackingStatus {
  error = -1,
  notDetermined = 0,
  restricted = 1,
  denied = 2,
  authorized = 3,
}

interface AttributionSettings {
  apiKey: string;
  isSandbox: boolean;
  installId: string;
  facebookAppId?: string;
  /** Delays the first session until `endFirstSessionDelay` is called. */
  isFirstSessionDelayed: boolean;
  onAttribution(): void;
  /** If set, the SDK doesn't open deferred deep links itself. */
  onDeferredDeeplink?: (url: string) => void;
  onSessionTracked(deviceId: string | undefined): void;
}

export interface AttributionClient {
  start(settings: AttributionSettings): void;
  endFirstSessionDelay(): void;
  /** The SDK's own ID for the device, which it calls `adid`. */
  getDeviceId(): Promise<string | null>;
  getAttribution(): Promise<unknown>;
  getTrackingStatus(): Promise<TrackingStatus>;
  /** Shows the system's permission dialog if it can still be shown. */
  requestTracking(): Promise<TrackingStatus>;
}
