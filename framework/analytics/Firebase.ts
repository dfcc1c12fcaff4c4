import { RemoteConfig } from '@/framework/remoteConfig/RemoteConfig';
import { logFirebaseEvent } from '@/platform/analytics/firebaseAnalytics';
import { redactFields } from '@/platform/errors/redact';

export const Firebase = {
  RemoteConfig,
  Analytics: {
    logCustomEvent: (name: string, params: Record<string, unknown>) =>
      logFirebaseEvent(name, redactFields(params) as object),
  },
};
