import { CodeGenerator, type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

const { mergeContents } = CodeGenerator;

/**
 * OneSignal handles all pressed notifications, even without an API key. This restores the delegate
 * of expo-notifications, which handles the app's reminders.
 */
const withExpoNotificationsDelegate: ConfigPlugin = config =>
  withAppDelegate(config, delegate => {
    const imported = mergeContents({
      src: delegate.modResults.contents,
      newSrc: 'internal import ExpoNotifications\nimport UserNotifications',
      tag: 'reminders-import',
      anchor: /^import React$/m,
      offset: 1,
      comment: '//',
    });
    delegate.modResults.contents = mergeContents({
      src: imported.contents,
      newSrc: '    UNUserNotificationCenter.current().delegate = NotificationCenterManager.shared',
      tag: 'reminders',
      anchor: /let delegate = ReactNativeDelegate\(\)/,
      offset: 0,
      comment: '//',
    }).contents;
    return delegate;
  });

export default withExpoNotificationsDelegate;
