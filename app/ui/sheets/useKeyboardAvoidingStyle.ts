import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import { useAnimatedStyle } from 'react-native-reanimated';

/** Moves a view up with the keyboard, which covers the `heightBelow` it first. */
export function useKeyboardAvoidingStyle(heightBelow = 0) {
  const { height } = useReanimatedKeyboardAnimation();
  return useAnimatedStyle(() => ({ paddingBottom: Math.max(0, -height.get() - heightBelow) }));
}
