import { Image } from 'expo-image';
import { StatusBar } from 'expo-status-bar';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Camera } from '@/platform/camera/Camera';
import { PressableScale } from '@/app/ui/buttons';
import { CameraUnavailable, CameraPermissionDenied } from '@/app/ui/camera/CameraUnavailable';
import { ShutterBlink } from '@/app/ui/camera/ShutterBlink';
import { useCameraPermission } from '@/app/ui/camera/useCameraPermission';
import { useCameraController } from '@/app/ui/camera/useCameraController';
import { usePhotoTipsSheet } from '@/app/ui/camera/usePhotoTipsSheet';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { type SheetHandle } from '@/app/ui/sheets';
import { useTheme } from '@/app/ui/theme';
import { CameraButton } from './CameraButton';
import { GoodWeightPhotoModal } from './GoodWeightPhotoModal';
import { type CapturedPhoto, usePhotoCapture } from './usePhotoCapture';

const BAR_HEIGHT = 68;

export function WeightCam({ route, navigation }: ScreenProps<typeof NavigatorScreens.WeightCam>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const examplesSheet = useRef<SheetHandle>(null);
  const [position, setPosition] = useState<'back' | 'front'>('back');
  const [photo, setPhoto] = useState<CapturedPhoto>();
  const { hasPermission, isPermissionDenied } = useCameraPermission({
    onCancelPermission: navigation.goBack,
  });
  const camera = useCameraController({ hasPermission, paused: !!photo });
  const onApplied = route.params.setAppliedPhotoPath;
  const capture = usePhotoCapture({ camera, photo, setPhoto, onApplied });
  usePhotoTipsSheet(examplesSheet, 'goodWeightPhotoModalWasShown');

  function openExamples() {
    AnalyticsEvents.Camera.shown('Photo Examples');
    void examplesSheet.current?.open();
  }

  return (
    <View style={[styles.screen, { paddingTop: top + BAR_HEIGHT, backgroundColor: colors.black }]}>
      <StatusBar style="light" />
      <View style={styles.image}>
        <Camera {...camera.viewProps} position={position} style={StyleSheet.absoluteFill} />
        {isPermissionDenied && <CameraPermissionDenied />}
        {!camera.isAvailable && <CameraUnavailable advice={t('accessibility.galleryButtonHint')} />}
        {photo ? (
          <Image source={{ uri: photo.uri }} contentFit="cover" style={StyleSheet.absoluteFill} />
        ) : (
          <View style={styles.grid}>
            <Icons.CameraGrid width="100%" height="100%" />
          </View>
        )}
      </View>
      <ShutterBlink isTakingPhoto={capture.isTakingPhoto} />
      {!photo && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={[styles.bar, { top: top + 16 }]}>
          <CameraButton
            Icon={Icons.px24.Cross}
            accessibilityLabel={t('accessibility.closeButtonLabel')}
            size={36}
            onPress={capture.close}
          />
          <Icons.ShareLogo />
          <CameraButton
            Icon={Icons.px24.Info}
            accessibilityLabel={t('photoWeightExampleModal.goodExample')}
            size={36}
            onPress={openExamples}
          />
        </Animated.View>
      )}
      <Animated.View
        key={photo ? 'photo' : 'camera'}
        entering={FadeIn}
        exiting={FadeOut}
        style={[styles.bar, { bottom: bottom + 40 }]}
      >
        {photo ? (
          <>
            <CameraButton
              Icon={Icons.px32.RetakePhoto}
              accessibilityLabel={t('tryAgain')}
              size={48}
              disabled={capture.isApplying}
              onPress={() => setPhoto(undefined)}
            />
            <CameraButton
              Icon={Icons.px32.Checkmark}
              accessibilityLabel={t('done')}
              size={48}
              isLoading={capture.isApplying}
              disabled={capture.isApplying}
              onPress={() => void capture.apply()}
            />
          </>
        ) : (
          <>
            <CameraButton
              Icon={Icons.px32.Gallery}
              accessibilityLabel={t('accessibility.galleryButtonLabel')}
              size={48}
              onPress={() => void capture.pick()}
            />
            <PressableScale
              accessibilityLabel={t('accessibility.takePhotoButtonLabel')}
              disabled={!camera.isRunning}
              onPress={() => void capture.take()}
              style={!camera.isRunning && styles.disabled}
            >
              <Icons.SnapButton />
            </PressableScale>
            <CameraButton
              Icon={Icons.px32.Flip}
              accessibilityLabel={t('accessibility.switchCameraLabel')}
              size={48}
              onPress={() => setPosition(position === 'back' ? 'front' : 'back')}
            />
          </>
        )}
      </Animated.View>
      <GoodWeightPhotoModal ref={examplesSheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  image: { aspectRatio: 3 / 4, alignItems: 'center', justifyContent: 'center' },
  grid: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  bar: {
    position: 'absolute',
    start: 24,
    end: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  disabled: { opacity: 0.4 },
});
