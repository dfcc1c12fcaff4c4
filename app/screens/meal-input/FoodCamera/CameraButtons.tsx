import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { PressableScale } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { circle, useTheme } from '@/app/ui/theme';

interface CameraButtonsProps {
  latestPhoto?: string;
  hasCamera: boolean;
  /** Also false while the camera is starting, which doesn't dim the button. */
  canTakePhoto: boolean;
  onTakePhoto: () => void;
  onOpenGallery: () => void;
}

const GALLERY_SIZE = 48;

function GalleryButton({ latestPhoto, onPress }: { latestPhoto?: string; onPress: () => void }) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('accessibility.galleryButtonLabel')}
      accessibilityHint={t('accessibility.galleryButtonHint')}
      onPress={onPress}
      style={[styles.gallery, { backgroundColor: colors.backdrop }]}
    >
      {latestPhoto ? (
        <Image source={{ uri: latestPhoto }} contentFit="cover" style={styles.thumbnail} />
      ) : (
        <Icons.px32.Gallery fill={colors.onDark} />
      )}
    </Pressable>
  );
}

export function CameraButtons({
  latestPhoto,
  hasCamera,
  canTakePhoto,
  onTakePhoto,
  onOpenGallery,
}: CameraButtonsProps) {
  const { t } = useTranslation();

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.row}>
      <GalleryButton latestPhoto={latestPhoto} onPress={onOpenGallery} />
      <PressableScale
        accessibilityLabel={t('accessibility.takePhotoButtonLabel')}
        accessibilityHint={t('accessibility.takePhotoButtonHint')}
        disabled={!canTakePhoto}
        onPress={onTakePhoto}
        style={!hasCamera && styles.disabled}
      >
        <Icons.SnapButton />
      </PressableScale>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 24,
    start: 0,
    end: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  gallery: { ...circle(GALLERY_SIZE), position: 'absolute', start: 24, overflow: 'hidden' },
  thumbnail: StyleSheet.absoluteFill,
  disabled: { opacity: 0.4 },
});
