import {
  getAnalytics,
  setAnalyticsCollectionEnabled,
  setConsent,
} from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';

/** Does nothing in builds without Firebase's configuration files. */
export async function applyFirebaseConsent(granted: boolean): Promise<void> {
  if (getApps().length === 0) return;
  const analytics = getAnalytics();
  await setAnalyticsCollectionEnabled(analytics, granted);
  await setConsent(analytics, {
    analytics_storage: granted,
    ad_storage: granted,
    ad_user_data: granted,
    ad_personalization: granted,
  });
}
