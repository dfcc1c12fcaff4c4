import { LogLevel, OneSignal, type UserChangedState } from 'react-native-onesignal';
import { type PushClient } from './push.types';

export const pushClient: PushClient = {
  start(appKey, onTap) {
    OneSignal.Debug.setLogLevel(__DEV__ ? LogLevel.Verbose : LogLevel.None);
    OneSignal.setConsentRequired(true);
    OneSignal.initialize(appKey);
    OneSignal.Notifications.addEventListener('click', onTap);
  },
  login: externalId => OneSignal.login(externalId),
  logout: () => OneSignal.logout(),
  giveConsent: () => OneSignal.setConsentGiven(true),
  optIn: () => OneSignal.User.pushSubscription.optIn(),
  optOut: () => OneSignal.User.pushSubscription.optOut(),
  getUserId: () => OneSignal.User.getOnesignalId(),
  addTag: (key, value) => OneSignal.User.addTag(key, value),
  onUserChange(listener) {
    const onChange = ({ current }: UserChangedState) => listener(current.externalId || undefined);
    OneSignal.User.addEventListener('change', onChange);
    return () => OneSignal.User.removeEventListener('change', onChange);
  },
};
