import { Image } from 'expo-image';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useCameraPermission } from '@/app/ui/camera/useCameraPermission';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { Camera } from '@/platform/camera/Camera';
import { type FlashMode } from '@/platform/camera/types';
import { useInertProps } from '@/platform/device/useInertProps';
import { reportError } from '@/platform/errors/errors';
import { AdaptiveBarcodeFrame } from './AdaptiveBarcodeFrame';
import { CameraButtons } from './CameraButtons';
import { CameraHint } from './CameraHint';
import { CameraUnavailable, CameraPermissionDenied } from '@/app/ui/camera/CameraUnavailable';
import { CameraGradientOverlay } from './CameraGradientOverlay';
import { CameraTopBar, FlashButton, InfoButton } from './CameraTopBar';
import { FocusLayer } from './FocusLayer';
import { ShutterBlink } from '@/app/ui/camera/ShutterBlink';
import { type FoodCamProps } from './types';
import { useCapture } from './useCapture';
import { useLatestPhoto } from './useLatestPhoto';
import { useCameraController } from '@/app/ui/camera/useCameraController';

export function FoodCam(props: FoodCamProps) {
  const { paused, needPermission = true, isBarcodeMode = false } = props;
  const { t } = useTranslation();
  const isCardLayout = useIsCardLayout();
  const { hasPermission, isPermissionDenied } = useCameraPermission({
    needRequest: needPermission,
  });
  const camera = useCameraController({ hasPermission, paused });
  const capture = useCapture(camera, props);
  const { latestPhoto, requestLatestPhoto } = useLatestPhoto(isCardLayout);
  const [flash, setFlash] = useState<FlashMode>('off');
  const hasFlash = isCardLayout && !!camera.features?.hasFlash;
  const canFocus = isCardLayout && camera.isRunning && !!camera.features?.canFocus;
  const canScanBarcodes = !isCardLayout || isBarcodeMode;

  function openGallery() {
    requestLatestPhoto();
    void capture.pickFromLibrary();
  }

  const leadingButton = isCardLayout
    ? hasFlash && <FlashButton mode={flash} onChange={setFlash} />
    : hasPermission && <InfoButton onPress={props.onInfoPress} />;

  return (
    <View {...useInertProps(!!paused)} style={styles.view}>
      <Camera
        {...camera.viewProps}
        flash={hasFlash ? flash : undefined}
        onCodes={canScanBarcodes ? capture.handleCodes : undefined}
        onError={reportError}
        style={StyleSheet.absoluteFill}
      />
      <ShutterBlink isTakingPhoto={capture.isTakingPhoto} />
      {capture.photo && (
        <Image source={{ uri: capture.photo }} contentFit="cover" style={StyleSheet.absoluteFill} />
      )}
      {hasPermission && camera.isAvailable && <CameraGradientOverlay />}
      {camera.isAvailable && !isPermissionDenied && (
        <AdaptiveBarcodeFrame isCameraMode={!isBarcodeMode} />
      )}
      {isPermissionDenied && needPermission && <CameraPermissionDenied />}
      {!camera.isAvailable && (
        <CameraUnavailable
          advice={isBarcodeMode ? undefined : t('accessibility.galleryButtonHint')}
        />
      )}
      {canFocus && <FocusLayer onFocus={point => camera.focus(point)?.catch(reportError)} />}
      <View style={styles.top}>
        <CameraTopBar leadingButton={leadingButton} onClosePress={capture.close} />
        {!isCardLayout && hasPermission && camera.isAvailable && <CameraHint />}
      </View>
      {!isBarcodeMode && (
        <CameraButtons
          latestPhoto={isCardLayout ? (capture.photo ?? latestPhoto) : undefined}
          hasCamera={camera.isAvailable && !isPermissionDenied}
          canTakePhoto={camera.isRunning}
          onTakePhoto={() => void capture.takePhoto(hasFlash ? flash : undefined)}
          onOpenGallery={openGallery}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  top: { position: 'absolute', top: 0, start: 0, end: 0, pointerEvents: 'box-none' },
});
