import { type AttributionClient, TrackingStatus } from './attribution.types';

/** Attribution only covers app installs. */
export const attributionClient: AttributionClient = {
  start() {},
  endFirstSessionDelay() {},
  getDeviceId: async () => null,
  getAttribution: async () => undefined,
  getTrackingStatus: async () => TrackingStatus.denied,
  requestTracking: async () => TrackingStatus.denied,
};
