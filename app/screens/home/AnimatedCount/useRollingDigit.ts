import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

const SPRING_CONFIG = { mass: 0.25, damping: 10, stiffness: 10 };
const WIDTH_ANIMATION = { duration: 300 };

interface RollingDigitOptions {
  count: SharedValue<number>;
  index: number;
  width: number;
  height: number;
}

export function useRollingDigit({ count, index, width, height }: RollingDigitOptions) {
  const isChanging = useSharedValue(false);
  const digit = useDerivedValue(
    () => Math.floor(Math.abs(Math.round(count.get())) / 10 ** index) % 10,
  );
  const isVisible = useDerivedValue(
    () => index === 0 || Math.abs(Math.round(count.get())) >= 10 ** index,
  );

  useAnimatedReaction(
    () => digit.get(),
    (current, previous) => {
      if (previous !== null && current !== previous) isChanging.set(true);
    },
  );

  return {
    columnStyle: useAnimatedStyle(() => ({
      opacity: withTiming(isVisible.get() ? 1 : 0),
      width: withTiming(isVisible.get() ? width : 0, WIDTH_ANIMATION),
    })),
    stripStyle: useAnimatedStyle(() => ({
      transform: [
        {
          translateY: withSpring(-height * digit.get(), SPRING_CONFIG, isFinished => {
            if (isFinished) isChanging.set(false);
          }),
        },
      ],
    })),
    fadeStyle: useAnimatedStyle(() => ({ opacity: withTiming(isChanging.get() ? 1 : 0) })),
  };
}
