/*
 * Draws a full background circle and a second one on top whose visible part follows a shared
 * value. The progress is read inside animated props, so the ring moves without rendering the
 * component again.
 */
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme';

const SIZE = 109;
const STROKE_WIDTH = 0.075 * SIZE;
/**
 * A stroke is centred on its path, so half of its width is taken off on each side to stay within
 * the SVG.
 */
const RADIUS = (SIZE - STROKE_WIDTH) / 2;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
const RING_PROPS = {
  cx: SIZE / 2,
  cy: SIZE / 2,
  r: RADIUS,
  fill: 'none',
  strokeWidth: STROKE_WIDTH,
};

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** Fills clockwise while `progress` goes from 0 to 100. */
export function ProgressRing({ progress }: { progress: SharedValue<number> }) {
  const colors = useTheme();
  const animatedProps = useAnimatedProps(() => {
    // Clamped, because an offset outside the range would shift the dash past its start or end.
    const fraction = Math.min(Math.max(progress.get() / 100, 0), 1);
    // The dash is as long as the circle, and the offset hides its end: at 25, three quarters of
    // about 317 are hidden.
    return { strokeDashoffset: CIRCUMFERENCE * (1 - fraction) };
  });

  // Circles start at three o'clock, so the animated one is rotated by -90 degrees to start at the
  // top.
  return (
    <Svg aria-hidden width={SIZE} height={SIZE}>
      <Circle {...RING_PROPS} stroke={colors.fill} />
      <AnimatedCircle
        {...RING_PROPS}
        animatedProps={animatedProps}
        stroke={colors.highlight}
        strokeDasharray={[CIRCUMFERENCE, CIRCUMFERENCE]}
        strokeDashoffset={CIRCUMFERENCE}
        transform={`rotate(-90 ${SIZE / 2} ${SIZE / 2})`}
      />
    </Svg>
  );
}
