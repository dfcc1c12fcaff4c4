import { getAnalytics, logEvent } from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';

/** Does nothing in builds without Firebase's configuration files. */
export async function logFirebaseEvent(name: string, params: object): Promise<void> {
  if (getApps().length > 0) await logEvent(getAnalytics(), name, params);
}
