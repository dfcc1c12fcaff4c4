import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

interface SparkleProps {
  /** Offset from the center. */
  x: number;
  y: number;
  size: number;
  /** Start within each step, from 0 to 1. */
  delay: number;
  elapsedSteps: SharedValue<number>;
}

/** Fraction of each step in which the star is visible. */
const FLASH_SHARE = 0.45;

/** Star that flashes once in every step, in which the ring of foods rotates by one food. */
export function Sparkle({ x, y, size, delay, elapsedSteps }: SparkleProps) {
  const style = useAnimatedStyle(() => {
    // The second remainder makes negative values positive.
    const elapsed = (((elapsedSteps.get() - delay) % 1) + 1) % 1;
    const shine = elapsed < FLASH_SHARE ? Math.sin((elapsed / FLASH_SHARE) * Math.PI) : 0;
    return {
      opacity: shine,
      transform: [
        { translateX: x },
        { translateY: y },
        { scale: shine },
        { rotate: `${elapsed * 60}deg` },
      ],
    };
  });

  return (
    <Animated.View style={[styles.star, style]}>
      <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
        <Path
          d="M12 0C13 8 16 11 24 12 16 13 13 16 12 24 11 16 8 13 0 12 8 11 11 8 12 0Z"
          fill="#FFFFFF"
        />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ star: { position: 'absolute', zIndex: 20 } });
