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
let wereSettingsOffered = false;

export function useCameraPermission({
  onCancelPermission,
  needRequest = true,
}: CameraPermissionOptions = {}) {
  const { t } = useTranslation();
  const { subscribe, isGranted, isRefused } = cameraPermissionState;
  const hasPermission = useSyncExternalStore(subscribe, isGranted);
  const wasRefused = useSyncExternalStore(subscribe, isRefused);

  const offerSettings = () =>
    alertAsync(t('cameraPermission.title'), t('cameraPermission.description'), [
      ...(openAppSettings
        ? [{ text: t('cameraPermission.inSettings'), onPress: openAppSettings }]
        : []),
      { text: t('cameraPermission.cancel'), style: 'cancel', onPress: onCancelPermission },
    ]);

  async function ask(signal: AbortSignal, isAskedFor = true) {
    let answer = await cameraPermissionState.check();
    if (signal.aborted) return false;
    if (answer === 'denied') {
      action('Camera', 'Show');
      answer = await cameraPermissionState.request();
      if (signal.aborted) return false;
      action('Camera', 'Action', answer === 'granted' ? 'Allow' : 'Deny');
    }
    if (
      (answer === 'blocked' || answer === 'unavailable') &&
      (isAskedFor || !wereSettingsOffered)
    ) {
      wereSettingsOffered = true;
      await offerSettings();
    }
    return answer === 'granted';
  }

  const askAtOnce = useEffectEvent(async (signal: AbortSignal) => {
    await ask(signal, false);
  });

  useEffect(() => {
    if (!needRequest) return;
    const { cancel, promise } = PresentationQueue.enqueue({ ...TASK, run: askAtOnce });
    promise.catch(error => reportError(error));
    return cancel;
  }, [needRequest]);

  return {
    hasPermission,
    wasRefused,
    requestPermission: async () =>
      (await PresentationQueue.run({ ...TASK, run: signal => ask(signal) })) ?? false,
  };
}
