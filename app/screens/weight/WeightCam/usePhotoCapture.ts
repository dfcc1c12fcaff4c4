import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsCameraAction, AnalyticsWeightAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { PhotoStorage } from '@/framework/photos/PhotoStorage';
import { handleCaptureError } from '@/app/ui/camera/handleCaptureError';
import { type CameraController } from '@/app/ui/camera/useCameraController';
import { usePickPhoto } from '@/app/ui/camera/usePickPhoto';

export interface CapturedPhoto {
  uri: string;
  from: 'camera' | 'gallery';
}

interface CaptureOptions {
  camera: CameraController;
  photo?: CapturedPhoto;
  setPhoto: (photo: CapturedPhoto) => void;
  /** Called with the path of the stored photo. */
  onApplied: (path: string) => void;
}

/** Takes or picks one photo at a time, and saves it once the user confirms. */
export function usePhotoCapture({ camera, photo, setPhoto, onApplied }: CaptureOptions) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const pickPhoto = usePickPhoto();
  const isBusy = useRef(false);
  const [isTakingPhoto, setTaking] = useState(false);
  const [isApplying, setApplying] = useState(false);

  /** Go back only while this screen is focused; otherwise another screen would be popped. */
  const close = () => navigation.isFocused() && navigation.goBack();

  const runExclusive = (task: () => Promise<void>) => async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    await task();
    isBusy.current = false;
  };

  async function take() {
    AnalyticsEvents.Camera.action(AnalyticsCameraAction.photoButtonClicked);
    setTaking(true);
    try {
      const uri = await camera.takePhoto();
      if (!uri) throw new Error('Error: The file was not created.');
      setPhoto({ uri, from: 'camera' });
    } catch (error) {
      handleCaptureError(error, { t, onClose: close, camera: camera.state });
    }
    setTaking(false);
  }

  async function pick() {
    AnalyticsEvents.Weight.action(AnalyticsWeightAction.openGallery, { from: 'camera' });
    await camera.turnOff();
    const uri = await pickPhoto();
    if (uri) setPhoto({ uri, from: 'gallery' });
    camera.turnOn();
  }

  async function apply() {
    if (!photo || isBusy.current) return;
    // Never reset, so that a photo is applied only once.
    isBusy.current = true;
    setApplying(true);
    const stored = await PhotoStorage.ensurePhotoInAppStorage(photo.uri, 'weight');
    onApplied(stored?.photoPath ?? photo.uri);
    AnalyticsEvents.Weight.action(AnalyticsWeightAction.addPhoto, { from: photo.from });
    close();
  }

  return {
    isTakingPhoto,
    isApplying,
    close,
    take: runExclusive(take),
    pick: runExclusive(pick),
    apply,
  };
}
