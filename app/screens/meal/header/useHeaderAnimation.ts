import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';

/** Lets the photo fall behind the content and pale as it scrolls, and grow when it is pulled down. */
export function useHeaderAnimation(translationY: SharedValue<number>) {
  const opacity = useDerivedValue(() =>
    interpolate(translationY.get(), [30, 200], [1, 0], Extrapolation.CLAMP),
  );

  return {
    photoStyle: useAnimatedStyle(() => {
      const y = translationY.get();
      return {
        opacity: opacity.get(),
        transform: [{ translateY: -Math.max(y, 0) / 2 }, { scale: 1 + Math.max(-y, 0) / 300 }],
      };
    }),
    // The texts scroll with the content, and would leave their shade without the photo.
    titleStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })),
  };
}
