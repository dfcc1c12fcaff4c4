import { useEffect } from 'react';
import {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

/** Lets a button swell for a moment every few seconds. */
export function useAttention(isEnabled: boolean) {
  const scale = useSharedValue(1);

  useEffect(() => {
    if (!isEnabled) return;
    const swell = withSequence(withTiming(1.05), withTiming(1));
    scale.set(withRepeat(withDelay(2000, swell), -1));
    return () => {
      cancelAnimation(scale);
      scale.set(1);
    };
  }, [isEnabled, scale]);

  return useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
}
