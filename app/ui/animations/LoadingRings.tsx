import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme';

const SIZE = 105;
const ROTATION_MS = 1800;

interface RingProps {
  radius: number;
  color: string;
  /** Visible fraction of the ring, 0 to 1. */
  fraction?: number;
}

function Ring({ radius, color, fraction = 1 }: RingProps) {
  const length = 2 * Math.PI * radius;

  return (
    <Svg aria-hidden width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
      <Circle
        cx={SIZE / 2}
        cy={SIZE / 2}
        r={radius}
        fill="none"
        stroke={color}
        strokeWidth={9}
        strokeLinecap="round"
        strokeDasharray={fraction < 1 ? [length * fraction, length] : undefined}
      />
    </Svg>
  );
}

function RotatingRing({ rotation, ...ring }: RingProps & { rotation: SharedValue<number> }) {
  const rotationStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${rotation.get() * 360}deg` }],
  }));

  return (
    <Animated.View style={[StyleSheet.absoluteFill, rotationStyle]}>
      <Ring {...ring} />
    </Animated.View>
  );
}

export function LoadingRings() {
  const colors = useTheme();
  const clockwise = useSharedValue(0);
  const counterclockwise = useSharedValue(0.4);

  useEffect(() => {
    const easing = Easing.inOut(Easing.quad);
    clockwise.set(withRepeat(withTiming(1, { duration: ROTATION_MS, easing }), -1));
    counterclockwise.set(
      withRepeat(withTiming(-0.6, { duration: ROTATION_MS * 0.75, easing }), -1),
    );
    return () => {
      cancelAnimation(clockwise);
      cancelAnimation(counterclockwise);
    };
  }, [clockwise, counterclockwise]);

  return (
    <View aria-hidden style={styles.box}>
      <Ring radius={46} color={colors.fill} />
      <RotatingRing rotation={clockwise} radius={46} color={colors.highlight} fraction={0.3} />
      <RotatingRing
        rotation={counterclockwise}
        radius={29}
        color={colors.highlight}
        fraction={0.55}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: SIZE, height: SIZE } });
