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

const ENTRANCE_MS = 300;
const FADE_OUT_MS = 700;
/** Time between the end of the fade-out and the unmount. */
const UNMOUNT_DELAY_MS = 100;
const VISIBLE_MS = TOAST_LIFETIME_DURATION - ENTRANCE_MS - FADE_OUT_MS - UNMOUNT_DELAY_MS;

export function useToastAnimation(restingTop: number) {
  const scale = useSharedValue(0.7);
  const opacity = useSharedValue(0);
  const height = useSharedValue(0);
  const top = useDerivedValue(() => withTiming(opacity.get() > 0 ? restingTop : 0));

  useEffect(() => {
    scale.set(withTiming(1, { duration: ENTRANCE_MS }));
    opacity.set(
      withSequence(
        // With reduced motion, the toast would disappear immediately.
        ReduceMotion.Never,
        withTiming(1, { duration: ENTRANCE_MS }),
        withDelay(VISIBLE_MS, withTiming(0, { duration: FADE_OUT_MS })),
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
      height.set(withTiming(nativeEvent.layout.height + 8, { duration: ENTRANCE_MS })),
  };
}
