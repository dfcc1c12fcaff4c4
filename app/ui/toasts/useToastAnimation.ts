import { type LayoutChangeEvent } from 'react-native';
import {
  ReduceMotion,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useEffect } from 'react';

export const TOAST_LIFETIME_DURATION = 3000;

const ENTRANCE = 300;
const FADE = 700;
/** Time between the end of the fade-out and the unmount. */
const UNMOUNT_DELAY = 100;
const HOLD = TOAST_LIFETIME_DURATION - ENTRANCE - FADE - UNMOUNT_DELAY;

export function useToastAnimation(restingTop: number) {
  const scale = useSharedValue(0.7);
  const opacity = useSharedValue(0);
  const height = useSharedValue(0);
  const top = useDerivedValue(() => withTiming(opacity.get() > 0 ? restingTop : 0));

  useEffect(() => {
    scale.set(withTiming(1, { duration: ENTRANCE }));
    opacity.set(
      withSequence(
        // With reduced motion, the toast would disappear immediately.
        ReduceMotion.Never,
        withTiming(1, { duration: ENTRANCE }),
        withDelay(HOLD, withTiming(0, { duration: FADE })),
      ),
    );
  }, [scale, opacity]);

  return {
    containerStyle: useAnimatedStyle(() => ({ height: height.get() })),
    pillStyle: useAnimatedStyle(() => ({
      opacity: opacity.get(),
      transform: [{ translateY: top.get() }, { scale: scale.get() }],
    })),
    handleLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      height.set(withTiming(nativeEvent.layout.height + 8, { duration: ENTRANCE })),
  };
}
