import { type TFunction } from 'i18next';
import { showAlert } from '@/platform/alerts/alert';
import { reportError } from '@/platform/errors/errors';

/** Errors caused by closing the camera while it takes a photo. */
const IGNORED_MESSAGES = [
  'Camera is closed',
  'Camera unmounted',
  'Failed to submit capture request',
];

interface CaptureErrorContext {
  t: TFunction;
  onClose: () => void;
  /** Camera state for the error report. */
  camera: Record<string, unknown>;
}

/** Tells the user when storage is full. Reports other errors, except harmless ones. */
export function handleCaptureError(error: unknown, { t, onClose, camera }: CaptureErrorContext) {
  const message = error instanceof Error ? error.message : String(error);
  if (message.includes('space')) {
    showAlert(t('alertErrorTakePhoto.title'), t('alertErrorTakePhoto.description'), [
      { text: t('alertErrorTakePhoto.ok'), onPress: onClose },
    ]);
  } else if (message.includes('Camera is not ready')) {
    // Keep the name, which identifies this error in existing reports.
    reportError(new Error('Bug669: CameraNotReady'), 'error', { camera: { message, ...camera } });
  } else if (!IGNORED_MESSAGES.some(text => message.includes(text))) {
    reportError(error);
  }
}
