import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

/** Scroll offset at which the photo is pale, and the title on top of it is hidden. */
const FADED_OFFSET = 130;
const HIDDEN_OFFSET = 285;

/** The photo moves slower than the content and fades out. It grows when it is pulled down. */
export function useHeaderAnimation(translationY: SharedValue<number>) {
  return {
    photoStyle: useAnimatedStyle(() => {
      const y = translationY.get();
      return {
        opacity: interpolate(
          y,
          [30, FADED_OFFSET, HIDDEN_OFFSET],
          [1, 0.35, 0],
          Extrapolation.CLAMP,
        ),
        transform: [{ translateY: -Math.max(y, 0) / 2 }, { scale: 1 + Math.max(-y, 0) / 300 }],
      };
    }),
    // White text isn't readable over the faded photo.
    titleStyle: useAnimatedStyle(() => ({
      opacity: interpolate(translationY.get(), [30, FADED_OFFSET], [1, 0], Extrapolation.CLAMP),
    })),
  };
}
