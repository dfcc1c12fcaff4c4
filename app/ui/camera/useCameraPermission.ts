import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { alertAsync } from '@/platform/alerts/alertAsync';
import { openAppSettings } from '@/platform/device/appSettings';
import { reportError } from '@/platform/errors/errors';
import { PresentationQueue } from '../presentation/PresentationQueue';
import { cameraPermissionState } from './cameraPermissionState';

interface CameraPermissionOptions {
  /** Called when the user dismisses the alert that offers the settings. */
  onCancelPermission?: () => void;
  /** Requests the permission on mount. If false, call `requestPermission`. */
  needRequest?: boolean;
}

const TASK = { id: 'native:camera-permission', type: 'native' } as const;

const { action } = AnalyticsEvents.Permissions;

/** The alert that offers the settings opens by itself only once per app start. */
let wasSettingsAlertShown = false;

export function useCameraPermission({
  onCancelPermission,
  needRequest = true,
}: CameraPermissionOptions = {}) {
  const { t } = useTranslation();
  const { subscribe, isGranted, isDenied } = cameraPermissionState;
  const hasPermission = useSyncExternalStore(subscribe, isGranted);
  const isPermissionDenied = useSyncExternalStore(subscribe, isDenied);

  const showSettingsAlert = () =>
    alertAsync(t('cameraPermission.title'), t('cameraPermission.description'), [
      ...(openAppSettings
        ? [{ text: t('cameraPermission.inSettings'), onPress: openAppSettings }]
        : []),
      { text: t('cameraPermission.cancel'), style: 'cancel', onPress: onCancelPermission },
    ]);

  async function request(signal: AbortSignal, isUserInitiated = true) {
    let permission = await cameraPermissionState.check();
    if (signal.aborted) return false;
    if (permission === 'denied') {
      action('Camera', 'Show');
      permission = await cameraPermissionState.request();
      if (signal.aborted) return false;
      action('Camera', 'Action', permission === 'granted' ? 'Allow' : 'Deny');
    }
    if (
      (permission === 'blocked' || permission === 'unavailable') &&
      (isUserInitiated || !wasSettingsAlertShown)
    ) {
      wasSettingsAlertShown = true;
      await showSettingsAlert();
    }
    return permission === 'granted';
  }

  const requestOnMount = useEffectEvent(async (signal: AbortSignal) => {
    await request(signal, false);
  });

  useEffect(() => {
    if (!needRequest) return;
    const { cancel, promise } = PresentationQueue.enqueue({ ...TASK, run: requestOnMount });
    promise.catch(error => reportError(error));
    return cancel;
  }, [needRequest]);

  return {
    hasPermission,
    isPermissionDenied,
    requestPermission: async () =>
      (await PresentationQueue.run({ ...TASK, run: signal => request(signal) })) ?? false,
  };
}
