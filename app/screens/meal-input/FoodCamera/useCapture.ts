import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsCameraAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { type DetectedCode, type FlashMode } from '@/platform/camera/types';
import { handleCaptureError } from '@/app/ui/camera/handleCaptureError';
import { type CameraController } from '@/app/ui/camera/useCameraController';
import { usePickPhoto } from '@/app/ui/camera/usePickPhoto';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { isModalOpen } from '@/app/ui/overlay';
import { getValidatedBarcode } from './getValidatedBarcode';
import { type CameraCapture, type FoodCamProps } from './types';
import { useFailedBarcodeFilter } from './useFailedBarcodeFilter';

type CaptureOptions = Pick<
  FoodCamProps,
  'onPhotoTaken' | 'onPhotoProcessing' | 'onClosePress' | 'failedBarcode'
>;

/** Passes the first photo, image from the library or barcode to `onPhotoTaken`, and no others. */
export function useCapture(camera: CameraController, options: CaptureOptions) {
  const { t } = useTranslation();
  const [isTakingPhoto, setTaking] = useState(false);
  const [photo, setPhoto] = useState<string>();
  const isBusy = useRef(false);
  const shouldIgnoreBarcode = useFailedBarcodeFilter(options.failedBarcode, camera.isRunning);
  const pickPhoto = usePickPhoto();

  const reportProcessing = useEffectEvent((isProcessing: boolean) =>
    options.onPhotoProcessing?.(isProcessing),
  );
  useEffect(() => () => reportProcessing(false), []);

  /** Does nothing while another capture is running, or after one was returned. */
  async function runExclusive(capture: () => Promise<CameraCapture | undefined>) {
    if (isBusy.current) return;
    isBusy.current = true;
    options.onPhotoProcessing?.(true);
    const result = await capture();
    options.onPhotoProcessing?.(false);
    if (result) options.onPhotoTaken(result);
    else isBusy.current = false;
  }

  async function takePhoto(flash?: FlashMode): Promise<CameraCapture | undefined> {
    AnalyticsEvents.Camera.action(AnalyticsCameraAction.photoButtonClicked);
    setTaking(true);
    try {
      const photoUri = await camera.takePhoto(flash);
      if (!photoUri) throw new Error('Error: The file was not created.');
      setPhoto(photoUri);
      await camera.turnOff();
      return { photoUri };
    } catch (error) {
      handleCaptureError(error, { t, onClose: options.onClosePress, camera: camera.state });
      return undefined;
    } finally {
      setTaking(false);
    }
  }

  async function captureFromLibrary(): Promise<CameraCapture | undefined> {
    AnalyticsEvents.Camera.action(AnalyticsCameraAction.galleryOpened);
    await camera.turnOff();
    const photoUri = await pickPhoto();
    if (photoUri) {
      setPhoto(photoUri);
      return { photoUri };
    }
    camera.turnOn();
    return undefined;
  }

  return {
    isTakingPhoto,
    photo,
    async close() {
      await camera.turnOff();
      options.onClosePress();
    },
    takePhoto: (flash?: FlashMode) => camera.isRunning && runExclusive(() => takePhoto(flash)),
    pickFromLibrary: () => runExclusive(captureFromLibrary),
    handleCodes(codes: DetectedCode[]) {
      const [barcode] = codes.flatMap(
        code => getValidatedBarcode(code.format, code.rawValue) ?? [],
      );
      // Ignores barcodes while a sheet covers the camera.
      if (!barcode || !camera.isActive || isBusy.current || isModalOpen()) return;
      if (shouldIgnoreBarcode(barcode.value)) return;
      isBusy.current = true;
      Haptics.tap();
      void camera.turnOff();
      options.onPhotoTaken({ barcode });
    },
  };
}
