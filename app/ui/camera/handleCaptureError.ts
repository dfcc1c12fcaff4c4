import { type TFunction } from 'i18next';
import { showAlert } from '@/platform/alerts/alert';
import { reportError } from '@/platform/errors/errors';

/** The camera was closed while it took the photo: nobody waits for it any more. */
const HARMLESS = ['Camera is closed', 'Camera unmounted', 'Failed to submit capture request'];

interface Circumstances {
  t: TFunction;
  onClose: () => void;
  /** What the camera was doing. */
  camera: Record<string, unknown>;
}

/** Says what the person can do about a photo that wasn't taken, and reports the rest. */
export function handleCaptureError(error: unknown, { t, onClose, camera }: Circumstances) {
  const message = error instanceof Error ? error.message : String(error);
  if (message.includes('space')) {
    showAlert(t('alertErrorTakePhoto.title'), t('alertErrorTakePhoto.description'), [
      { text: t('alertErrorTakePhoto.ok'), onPress: onClose },
    ]);
  } else if (message.includes('Camera is not ready')) {
    reportError(new Error('Bug669: CameraNotReady'), 'error', { camera: { message, ...camera } });
  } else if (!HARMLESS.some(text => message.includes(text))) {
    reportError(error);
  }
}
