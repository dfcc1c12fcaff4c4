/*
 * Asks for permission to show notifications and tracks the question and its answer, unless
 * permission was already authorized. Success resolves without a value; otherwise the promise
 * rejects, after an optional alert whose second button opens the settings.
 */
import { Analytics } from '@/framework/analytics/Analytics';
import { i18n } from '@/framework/i18n/i18n';
import { PBStringKeys } from '@/framework/i18n/PBStringKeys';
import { showAlert } from '@/platform/alerts/alert';
import { reportError } from '@/platform/errors/errors';
import { notificationScheduler } from '@/platform/notifications/notifications';

function showGoToSettings() {
  showAlert(
    i18n.t(PBStringKeys.checkNotificationTitle),
    i18n.t(PBStringKeys.checkNotification),
    [
      { text: i18n.t(PBStringKeys.cancel), style: 'cancel' },
      {
        text: i18n.t(PBStringKeys.inSettings),
        onPress: () => notificationScheduler.openSettings().catch(error => reportError(error)),
      },
    ],
    { cancelable: true },
  );
}

/** Rejects without permission. By default, an alert then offers to open the settings. */
export async function checkPermissionsAndRequestIfNeeded(showSettingsAlert = true): Promise<void> {
  const wasAuthorized = (await notificationScheduler.getPermission()) === 'authorized';
  if (!wasAuthorized) Analytics.notificationPermission('Show');

  // Also runs if already authorized, because its answer decides the outcome below.
  const answer = await notificationScheduler.requestPermission();
  if (!wasAuthorized) {
    Analytics.notificationPermission('Action', answer === 'authorized' ? 'Allow' : 'Deny');
  }
  if (answer === 'authorized' || answer === 'provisional') return;

  // The alert isn't awaited: the promise rejects while the user can still choose.
  if (showSettingsAlert) showGoToSettings();
  throw new Error('Notifications are not allowed');
}
