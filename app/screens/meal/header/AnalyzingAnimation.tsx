import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Animated, {
  Easing,
  FadeIn,
  FadeOut,
  useDerivedValue,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Images } from '@/app/assets/images';
import { circle } from '@/app/ui/theme';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { OrbitingFood } from './OrbitingFood';
import { Sparkle } from './Sparkle';

const FOODS = Object.values(Images.foods);
const STEP_MS = 1100;
/** Share of each step in which the foods move. They pause for the rest. */
const MOVING_SHARE = 0.6;

const SPARKLES = [
  { x: -78, y: -52, size: 26, delay: 0.55 },
  { x: 84, y: -70, size: 20, delay: 0.65 },
  { x: 70, y: 40, size: 14, delay: 0.75 },
  { x: -66, y: 46, size: 12, delay: 0.7 },
];

/** Darkens a photo behind the foods. */
const SHADE = ['rgba(0, 0, 0, 0.48)', 'rgba(0, 0, 0, 0.64)'] as const;

/** Heights between the status bar and the sheet, which covers the rest of the photo. */
const HEIGHT = 341;
const CARD_LAYOUT_HEIGHT = 291;

/** Loading animation of foods on a ring. The one in front sparkles. */
export function AnalyzingAnimation({ isOverPhoto }: { isOverPhoto: boolean }) {
  const { top } = useSafeAreaInsets();
  const height = useIsCardLayout() ? CARD_LAYOUT_HEIGHT : HEIGHT;
  const elapsedSteps = useSharedValue(0);

  useEffect(() => {
    elapsedSteps.set(
      withRepeat(
        withTiming(FOODS.length, { duration: STEP_MS * FOODS.length, easing: Easing.linear }),
        -1,
      ),
    );
  }, [elapsedSteps]);

  const rotation = useDerivedValue(() => {
    const step = Math.floor(elapsedSteps.get());
    const progress = Math.min((elapsedSteps.get() - step) / MOVING_SHARE, 1);
    // Smoothstep easing.
    return step + progress * progress * (3 - 2 * progress);
  });

  return (
    <Animated.View
      aria-hidden
      entering={FadeIn}
      exiting={FadeOut}
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
    >
      {isOverPhoto && <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />}
      <View style={[styles.stage, { marginTop: top, height }]}>
        <View style={styles.glow} />
        {FOODS.map((image, index) => (
          <OrbitingFood
            key={image}
            image={image}
            position={index / FOODS.length}
            count={FOODS.length}
            rotation={rotation}
          />
        ))}
        {SPARKLES.map(sparkle => (
          <Sparkle key={sparkle.size} {...sparkle} elapsedSteps={elapsedSteps} />
        ))}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  stage: { alignItems: 'center', justifyContent: 'center' },
  glow: { ...circle(196), position: 'absolute', backgroundColor: 'rgba(255, 255, 255, 0.16)' },
});
