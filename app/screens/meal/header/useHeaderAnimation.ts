import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

/** By then the buttons over the photo are dark, and need it pale. */
const PALE_AT = 130;
const GONE_AT = 285;

/** Lets the photo fall behind the content and pale as it scrolls, and grow when it is pulled down. */
export function useHeaderAnimation(translationY: SharedValue<number>) {
  return {
    photoStyle: useAnimatedStyle(() => {
      const y = translationY.get();
      return {
        opacity: interpolate(y, [30, PALE_AT, GONE_AT], [1, 0.35, 0], Extrapolation.CLAMP),
        transform: [{ translateY: -Math.max(y, 0) / 2 }, { scale: 1 + Math.max(-y, 0) / 300 }],
      };
    }),
    // White letters can't be read over the pale photo.
    titleStyle: useAnimatedStyle(() => ({
      opacity: interpolate(translationY.get(), [30, PALE_AT], [1, 0], Extrapolation.CLAMP),
    })),
  };
}
