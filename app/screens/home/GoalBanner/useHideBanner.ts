import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const HIDING = { duration: 240, easing: Easing.in(Easing.quad) };

/** Lets the banner shrink away before it is forgotten. */
export function useHideBanner() {
  const shown = useSharedValue(1);

  return {
    container: useAnimatedStyle(() => ({
      opacity: shown.get(),
      transform: [{ scale: 0.92 + 0.08 * shown.get() }],
    })),
    hide(callback: () => void) {
      shown.set(
        withTiming(0, HIDING, () => {
          scheduleOnRN(callback);
        }),
      );
    },
  };
}
