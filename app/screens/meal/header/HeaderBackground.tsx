import { LinearGradient } from 'expo-linear-gradient';
import { useDeferredValue } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Images } from '@/app/assets/images';
import { useMealState } from '@/app/state/meals/MealSession';
import { MealPhoto } from '@/app/ui/images/MealPhoto';
import { AnalyzingAnimation } from './AnalyzingAnimation';

const GRADIENT = ['#E0702F', '#FFB060', '#FFD08C'] as const;
/** Makes the white buttons and the status bar readable. */
const TOP_SHADE = ['rgba(0, 0, 0, 0.32)', 'rgba(0, 0, 0, 0)'] as const;

/** Background behind a photo. Without a photo, it shows an apple. */
export const MealPhotoPlaceholder = ({ withApple }: { withApple: boolean }) => (
  <LinearGradient colors={GRADIENT} style={StyleSheet.absoluteFill}>
    {withApple && (
      <Image source={Images.meal.appleLarge} resizeMode="contain" style={styles.apple} />
    )}
  </LinearGradient>
);

interface HeaderBackgroundProps {
  isAnalyzing: boolean;
  /** URI of the captured photo, until it is stored. */
  preview?: string;
}

export function HeaderBackground({ isAnalyzing, preview }: HeaderBackgroundProps) {
  const { photo, photoThumb } = useMealState();
  const hasPhoto = !!(photo ?? preview);
  // Deferred: removing a view is slow in browsers, so the result comes first.
  const isAnimationVisible = useDeferredValue(isAnalyzing);

  return (
    <>
      <MealPhotoPlaceholder withApple={!isAnimationVisible && !hasPhoto} />
      {hasPhoto && (
        <>
          <MealPhoto
            isLarge
            path={photo}
            thumbPath={photoThumb}
            preview={preview}
            style={StyleSheet.absoluteFill}
          />
          <LinearGradient colors={TOP_SHADE} style={styles.topShade} />
        </>
      )}
      {isAnimationVisible && <AnalyzingAnimation isOverPhoto={hasPhoto} />}
    </>
  );
}

const styles = StyleSheet.create({
  topShade: { position: 'absolute', left: 0, right: 0, top: 0, height: 140 },
  /** Between the buttons and the name of the dish. */
  apple: { position: 'absolute', bottom: '37%', width: '100%', height: '46%' },
});
