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
const ROUND_MS = 1800;

interface RingProps {
  radius: number;
  color: string;
  /** Visible fraction of the ring, 0 to 1. */
  share?: number;
}

function Ring({ radius, color, share = 1 }: RingProps) {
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
        strokeDasharray={share < 1 ? [length * share, length] : undefined}
      />
    </Svg>
  );
}

function TurningRing({ turns, ...ring }: RingProps & { turns: SharedValue<number> }) {
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${turns.get() * 360}deg` }] }));

  return (
    <Animated.View style={[StyleSheet.absoluteFill, turned]}>
      <Ring {...ring} />
    </Animated.View>
  );
}

/** Loading indicator: two arcs that rotate in opposite directions. */
export function LoadingRings({ color }: { color?: string }) {
  const colors = useTheme();
  const arcColor = color ?? colors.highlight;
  const forth = useSharedValue(0);
  const back = useSharedValue(0.4);

  useEffect(() => {
    const easing = Easing.inOut(Easing.quad);
    forth.set(withRepeat(withTiming(1, { duration: ROUND_MS, easing }), -1));
    back.set(withRepeat(withTiming(-0.6, { duration: ROUND_MS * 0.75, easing }), -1));
    return () => {
      cancelAnimation(forth);
      cancelAnimation(back);
    };
  }, [forth, back]);

  return (
    <View aria-hidden style={styles.box}>
      <Ring radius={46} color={colors.fill} />
      <TurningRing turns={forth} radius={46} color={arcColor} share={0.3} />
      <TurningRing turns={back} radius={29} color={arcColor} share={0.55} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: SIZE, height: SIZE } });
