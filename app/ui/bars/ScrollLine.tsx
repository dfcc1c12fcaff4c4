import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useTheme } from '@/app/ui/theme';

const FADE_DISTANCE = 16;

/** Bottom border of a bar that fades in when the page scrolls. */
export function ScrollLine({ translationY }: { translationY?: SharedValue<number> }) {
  const colors = useTheme();
  const lineStyle = useAnimatedStyle(() => ({
    opacity: Math.min(Math.max((translationY?.get() ?? 0) / FADE_DISTANCE, 0), 1),
  }));

  return <Animated.View style={[styles.line, { backgroundColor: colors.border }, lineStyle]} />;
}

const styles = StyleSheet.create({
  line: { position: 'absolute', start: 0, end: 0, bottom: 0, height: StyleSheet.hairlineWidth },
});
