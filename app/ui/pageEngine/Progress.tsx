import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTheme } from '@/app/ui/theme';

interface ProgressProps {
  /** From 0 to 1. */
  progress: number;
  isOnDarkPage?: boolean;
}

export function Progress({ progress, isOnDarkPage = false }: ProgressProps) {
  const colors = useTheme();
  const clampedProgress = Math.min(Math.max(progress, 0), 1);
  const animatedProgress = useSharedValue(clampedProgress);
  const fillStyle = useAnimatedStyle(() => ({ width: `${100 * animatedProgress.get()}%` }));

  useEffect(() => {
    animatedProgress.set(withTiming(clampedProgress, { duration: 300 }));
  }, [clampedProgress, animatedProgress]);

  return (
    <View aria-hidden style={[styles.track, isOnDarkPage && styles.trackOnDarkPage]}>
      <Animated.View
        style={[
          styles.fill,
          { backgroundColor: isOnDarkPage ? colors.card : colors.dark },
          fillStyle,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    width: '60%',
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  trackOnDarkPage: { backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  fill: { height: 4, borderRadius: 2 },
});
