import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

/** Lets the photo fall behind the content and pale as it scrolls, and grow when it is pulled down. */
export function useHeaderAnimation(translationY: SharedValue<number>) {
  return useAnimatedStyle(() => {
    const y = translationY.get();
    return {
      opacity: interpolate(y, [30, 200], [1, 0], Extrapolation.CLAMP),
      transform: [{ translateY: -Math.max(y, 0) / 2 }, { scale: 1 + Math.max(-y, 0) / 300 }],
    };
  });
}
