import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '@/app/ui/theme';

const TIMING = { duration: 150 };

/** Briefly covers the preview with black when a photo is taken. */
export function ShutterBlink({ isTakingPhoto }: { isTakingPhoto: boolean }) {
  const colors = useTheme();
  const opacity = useSharedValue(0);

  useEffect(() => {
    if (isTakingPhoto) opacity.set(withSequence(withTiming(1, TIMING), withTiming(0, TIMING)));
  }, [isTakingPhoto, opacity]);
  const blinkStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.View
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, { backgroundColor: colors.black }, blinkStyle]}
    />
  );
}
