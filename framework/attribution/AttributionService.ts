import { Analytics } from '@/framework/analytics/Analytics';
import { IS_TESTING_OR_DEV_VERSION } from '@/framework/shared';
import { attributionClient } from '@/platform/attribution/attribution';
import { reportError } from '@/platform/errors/errors';
import { isIOS } from '@/platform/os';

type DeferredDeeplinkHandler = (url: string) => void;

/** The first session is sent after this time even if the user ignores the permission dialog. */
const MAX_SESSION_DELAY_MS = 30_000;

export let ADJUST_API_KEY = '';
export let FACEBOOK_APP_ID: string | undefined;
let handleDeferredDeeplink: DeferredDeeplinkHandler | undefined;

export function getUrlScheme(url: string): string {
  const colon = url.indexOf(':');
  return colon > 0 ? url.slice(0, colon) : 'unknown';
}

function setDeviceId(adid: string) {
  Analytics.technicalEvent('setAdidToOtherServices', adid);
  Analytics.setUserProperties({ adid });
}

function onDeferredDeeplink(url: string) {
  Analytics.technicalEvent('adjust_deferred_deeplink_received', getUrlScheme(url));
  try {
    handleDeferredDeeplink?.(url);
  } catch (error) {
    reportError(error);
  }
}

function scheduleDelayEnd() {
  setTimeout(() => {
    Analytics.technicalEvent('adjust_end_first_session_delay_failsafe');
    try {
      attributionClient.endFirstSessionDelay();
    } catch {
      // The delay had already ended.
    }
  }, MAX_SESSION_DELAY_MS);
}

/** Finds out which ad campaign led to the install. Disabled without an API key. */
export const AttributionService = {
  init(apiKey: string, facebookAppId?: string, onDeferredLink?: DeferredDeeplinkHandler): void {
    ADJUST_API_KEY = apiKey;
    FACEBOOK_APP_ID = facebookAppId;
    handleDeferredDeeplink = onDeferredLink;
  },

  start(installId: string): void {
    if (!ADJUST_API_KEY) return;
    if (isIOS()) Analytics.technicalEvent('adjust_first_session_delay_enabled');

    attributionClient.start({
      apiKey: ADJUST_API_KEY,
      isSandbox: IS_TESTING_OR_DEV_VERSION,
      installId,
      facebookAppId: FACEBOOK_APP_ID,
      isFirstSessionDelayed: isIOS(),
      onAttribution: () => Analytics.technicalEvent('setAttributionCallback'),
      onDeferredDeeplink: handleDeferredDeeplink && onDeferredDeeplink,
      onSessionTracked(deviceId) {
        Analytics.technicalEvent('setSessionTrackingSucceededCallback');
        if (deviceId) setDeviceId(deviceId);
      },
    });
    if (isIOS()) scheduleDelayEnd();

    attributionClient
      .getDeviceId()
      .then(deviceId => {
        Analytics.technicalEvent('getAdid');
        if (deviceId) setDeviceId(deviceId);
      })
      .catch(error => reportError(error));
  },
};
