import { type AttributionClient, TrackingStatus } from './attribution.types';

/** Nobody attributes visits of the page. */
export const attributionClient: AttributionClient = {
  start() {},
  endFirstSessionDelay() {},
  getDeviceId: async () => null,
  getAttribution: async () => undefined,
  getTrackingStatus: async () => TrackingStatus.denied,
  requestTracking: async () => TrackingStatus.denied,
};
