import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme';

const SIZE = 109;
const LOOP_MS = 2400;

const STARS = [
  { start: 8, top: 24, size: 76, phase: 0 },
  { start: 70, top: 4, size: 34, phase: 0.33 },
  { start: 74, top: 74, size: 26, phase: 0.66 },
];

interface StarProps {
  star: (typeof STARS)[number];
  progress: SharedValue<number>;
}

function Star({ star: { start, top, size, phase }, progress }: StarProps) {
  const colors = useTheme();
  const style = useAnimatedStyle(() => {
    const shine = (Math.cos((progress.get() - phase) * 2 * Math.PI) + 1) / 2;
    return {
      opacity: 0.4 + 0.6 * shine,
      transform: [{ scale: 0.64 + 0.36 * shine }, { rotate: `${(1 - shine) * 24}deg` }],
    };
  });

  return (
    <Animated.View style={[styles.star, { start, top }, style]}>
      <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
        <Path
          d="M12 0.5C13.2 7.6 16.4 10.8 23.5 12 16.4 13.2 13.2 16.4 12 23.5 10.8 16.4 7.6 13.2 0.5 12 7.6 10.8 10.8 7.6 12 0.5Z"
          fill={colors.brand}
          stroke={colors.brand}
          strokeLinejoin="round"
        />
      </Svg>
    </Animated.View>
  );
}

export function IngredientAnalyzingAnimation() {
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withRepeat(withTiming(1, { duration: LOOP_MS, easing: Easing.linear }), -1));
  }, [progress]);

  return (
    <View aria-hidden style={styles.stage}>
      {STARS.map(star => (
        <Star key={star.size} star={star} progress={progress} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { width: SIZE, height: SIZE },
  star: { position: 'absolute' },
});
