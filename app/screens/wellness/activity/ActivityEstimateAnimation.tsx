import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { Icons } from '@/app/ui/icons';
import { circle, useTheme, withAlpha } from '@/app/ui/theme';

const ROUND_MS = 1600;
const SIZE = 228;
/** On lower windows the figure makes room for what stands below it. */
const ROOMY_HEIGHT = 700;
const FIGURE_SIZE = 93;
/** How large the figure's circle is while it waits. */
const WAITING = 0.35;

/** A ring that spreads and fades, half a round after the one before. */
function Ripple({ time, phase }: { time: SharedValue<number>; phase: number }) {
  const colors = useTheme();
  const style = useAnimatedStyle(() => {
    const age = (time.get() + phase) % 1;
    return { opacity: 0.4 * (1 - age), transform: [{ scale: 0.4 + 0.6 * age }] };
  });

  return <Animated.View style={[styles.ripple, { backgroundColor: colors.success }, style]} />;
}

/** A figure that waits among ripples, and steps forward when the estimate is there. */
export function ActivityEstimateAnimation({ isDone }: { isDone: boolean }) {
  const colors = useTheme();
  const scale = useWindowDimensions().height < ROOMY_HEIGHT ? 0.5 : 1;
  const time = useSharedValue(0);
  const done = useSharedValue(0);

  useEffect(() => {
    time.set(withRepeat(withTiming(1, { duration: ROUND_MS, easing: Easing.linear }), -1));
  }, [time]);
  useEffect(() => done.set(withSpring(isDone ? 1 : 0, { damping: 14 })), [done, isDone]);

  const ripplesStyle = useAnimatedStyle(() => ({ opacity: 1 - Math.min(done.get(), 1) }));
  const groundStyle = useAnimatedStyle(() => ({ transform: [{ scale: done.get() }] }));
  const figureStyle = useAnimatedStyle(() => ({
    transform: [{ scale: WAITING + (1 - WAITING) * done.get() }],
  }));

  return (
    <View
      aria-hidden
      style={[styles.stage, { margin: ((scale - 1) * SIZE) / 2, transform: [{ scale }] }]}
    >
      <Animated.View style={[styles.ripples, ripplesStyle]}>
        <Ripple time={time} phase={0} />
        <Ripple time={time} phase={0.5} />
      </Animated.View>
      <Animated.View
        style={[styles.ground, { backgroundColor: withAlpha(colors.success, 0.16) }, groundStyle]}
      />
      <Animated.View style={[styles.figure, { backgroundColor: colors.success }, figureStyle]}>
        <Icons.px32.FigureOther width={FIGURE_SIZE} height={FIGURE_SIZE} fill={colors.onDark} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  ripples: { position: 'absolute', width: 105, height: 105 },
  ripple: { ...StyleSheet.absoluteFill, borderRadius: 999 },
  ground: { position: 'absolute', width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  figure: circle(140),
});
