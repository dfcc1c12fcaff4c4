/** Codes in which the phone answers whether the person may be tracked. */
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
  /** Holds the first session back until `endFirstSessionDelay`. */
  isFirstSessionDelayed: boolean;
  onAttribution(): void;
  /** With a listener the client leaves opening such links to the app. */
  onDeferredDeeplink?: (url: string) => void;
  onSessionTracked(deviceId: string | undefined): void;
}

export interface AttributionClient {
  start(settings: AttributionSettings): void;
  endFirstSessionDelay(): void;
  getDeviceId(): Promise<string | null>;
  /** What the service knows of where the person came from. */
  getAttribution(): Promise<unknown>;
  getTrackingStatus(): Promise<TrackingStatus>;
  /** Shows the system's question, if it may still be asked. */
  requestTracking(): Promise<TrackingStatus>;
}
