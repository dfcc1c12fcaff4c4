import { Adjust, AdjustConfig } from 'react-native-adjust';
import { type AttributionClient } from './attribution.types';

export const attributionClient: AttributionClient = {
  start(settings) {
    const { EnvironmentSandbox, EnvironmentProduction } = AdjustConfig;
    const config = new AdjustConfig(
      settings.apiKey,
      settings.isSandbox ? EnvironmentSandbox : EnvironmentProduction,
    );
    config.setExternalDeviceId(settings.installId);
    config.enableCostDataInAttribution();
    config.setLogLevel(__DEV__ ? AdjustConfig.LogLevelVerbose : AdjustConfig.LogLevelSuppress);
    if (settings.isFirstSessionDelayed) config.enableFirstSessionDelay();
    if (settings.facebookAppId) config.setFbAppId(settings.facebookAppId);

    config.setAttributionCallback(settings.onAttribution);
    config.setSessionTrackingSucceededCallback(({ adid }) =>
      settings.onSessionTracked(adid || undefined),
    );
    const { onDeferredDeeplink } = settings;
    if (onDeferredDeeplink) {
      config.disableDeferredDeeplinkOpening();
      config.setDeferredDeeplinkCallback(({ deeplink }) => onDeferredDeeplink(deeplink));
    }
    Adjust.initSdk(config);
  },
  endFirstSessionDelay: () => Adjust.endFirstSessionDelay(),
  getDeviceId: () => new Promise(resolve => Adjust.getAdid(resolve)),
  getAttribution: () => new Promise(resolve => Adjust.getAttribution(resolve)),
  getTrackingStatus: () =>
    new Promise(resolve => Adjust.getAppTrackingAuthorizationStatus(resolve)),
  requestTracking: () => new Promise(resolve => Adjust.requestAppTrackingAuthorization(resolve)),
};
