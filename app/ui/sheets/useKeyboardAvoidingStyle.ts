import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import { useAnimatedStyle } from 'react-native-reanimated';

/** Keeps a view above the keyboard. `heightBelow` is its distance from the window's bottom. */
export function useKeyboardAvoidingStyle(heightBelow = 0) {
  const { height } = useReanimatedKeyboardAnimation();
  return useAnimatedStyle(() => ({ paddingBottom: Math.max(0, -height.get() - heightBelow) }));
}
