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

const CYCLE_MS = 1600;
const SIZE = 228;
/** The animation is smaller in windows below this height. */
const SHORT_WINDOW_HEIGHT = 700;
const ICON_SIZE = 93;
/** Scale of the icon's circle while loading. */
const LOADING_SCALE = 0.35;

/** A ring that expands and fades out. `phase` offsets it within the animation cycle. */
function Ripple({ time, phase }: { time: SharedValue<number>; phase: number }) {
  const colors = useTheme();
  const style = useAnimatedStyle(() => {
    const progress = (time.get() + phase) % 1;
    return { opacity: 0.4 * (1 - progress), transform: [{ scale: 0.4 + 0.6 * progress }] };
  });

  return <Animated.View style={[styles.ripple, { backgroundColor: colors.success }, style]} />;
}

/** Shows ripples while an activity is being estimated, then enlarges the icon. */
export function ActivityEstimateAnimation({ isDone }: { isDone: boolean }) {
  const colors = useTheme();
  const scale = useWindowDimensions().height < SHORT_WINDOW_HEIGHT ? 0.5 : 1;
  const time = useSharedValue(0);
  const doneProgress = useSharedValue(0);

  useEffect(() => {
    time.set(withRepeat(withTiming(1, { duration: CYCLE_MS, easing: Easing.linear }), -1));
  }, [time]);
  useEffect(
    () => doneProgress.set(withSpring(isDone ? 1 : 0, { damping: 14 })),
    [doneProgress, isDone],
  );

  const ripplesStyle = useAnimatedStyle(() => ({ opacity: 1 - Math.min(doneProgress.get(), 1) }));
  const backgroundStyle = useAnimatedStyle(() => ({ transform: [{ scale: doneProgress.get() }] }));
  const iconStyle = useAnimatedStyle(() => ({
    transform: [{ scale: LOADING_SCALE + (1 - LOADING_SCALE) * doneProgress.get() }],
  }));

  return (
    <View
      aria-hidden
      // Scaling doesn't change the layout: the negative margin removes the empty space.
      style={[styles.container, { margin: ((scale - 1) * SIZE) / 2, transform: [{ scale }] }]}
    >
      <Animated.View style={[styles.ripples, ripplesStyle]}>
        <Ripple time={time} phase={0} />
        <Ripple time={time} phase={0.5} />
      </Animated.View>
      <Animated.View
        style={[
          styles.background,
          { backgroundColor: withAlpha(colors.success, 0.16) },
          backgroundStyle,
        ]}
      />
      <Animated.View style={[styles.icon, { backgroundColor: colors.success }, iconStyle]}>
        <Icons.px32.FigureOther width={ICON_SIZE} height={ICON_SIZE} fill={colors.onDark} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  ripples: { position: 'absolute', width: 105, height: 105 },
  ripple: { ...StyleSheet.absoluteFill, borderRadius: 999 },
  background: { position: 'absolute', width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  icon: circle(140),
});
