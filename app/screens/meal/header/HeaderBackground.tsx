import { LinearGradient } from 'expo-linear-gradient';
import { useDeferredValue } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Pictures } from '@/app/assets/pictures';
import { useMealState } from '@/app/state/meals/MealSession';
import { MealPhoto } from '@/app/ui/pictures/MealPhoto';
import { AnalyzingAnimation } from './AnalyzingAnimation';

const GROUND = ['#E0702F', '#FFB060', '#FFD08C'] as const;
/** Under the buttons and the clock, which are white. */
const TOP_SHADE = ['rgba(0, 0, 0, 0.32)', 'rgba(0, 0, 0, 0)'] as const;

/** What lies under a meal's photo, and stands in for it with an apple. */
export const MealPhotoPlaceholder = ({ withApple }: { withApple: boolean }) => (
  <LinearGradient colors={GROUND} style={StyleSheet.absoluteFill}>
    {withApple && (
      <Image source={Pictures.meal.appleLarge} resizeMode="contain" style={styles.apple} />
    )}
  </LinearGradient>
);

interface HeaderBackgroundProps {
  isAnalyzing: boolean;
  /** The photo as it was taken. */
  preview?: string;
}

/** The meal's photo; while it is recognised, with food moving over it. */
export function HeaderBackground({ isAnalyzing, preview }: HeaderBackgroundProps) {
  const { photo } = useMealState();
  const hasPhoto = !!(photo ?? preview);
  // The food leaves once the result stands: a browser lays out the page for each view that leaves.
  const isMoving = useDeferredValue(isAnalyzing);

  return (
    <>
      <MealPhotoPlaceholder withApple={!isMoving && !hasPhoto} />
      {hasPhoto && (
        <>
          <MealPhoto isLarge path={photo} preview={preview} style={StyleSheet.absoluteFill} />
          <LinearGradient colors={TOP_SHADE} style={styles.topShade} />
        </>
      )}
      {isMoving && <AnalyzingAnimation isOverPhoto={hasPhoto} />}
    </>
  );
}

const styles = StyleSheet.create({
  topShade: { position: 'absolute', left: 0, right: 0, top: 0, height: 140 },
  /** Between the buttons and the dish's name. */
  apple: { position: 'absolute', bottom: '37%', width: '100%', height: '46%' },
});
