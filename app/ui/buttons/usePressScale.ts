import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const DURATION = { duration: 120 };

/** Scales a box down between the two callbacks. */
export function usePressScale(scaleValue: number) {
  const scale = useSharedValue(1);
  const scaleStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  return {
    scaleStyle,
    shrink: () => scale.set(withTiming(scaleValue, DURATION)),
    restore: () => scale.set(withTiming(1, DURATION)),
  };
}
