import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import { useAnimatedStyle } from 'react-native-reanimated';

/** Moves a box up with the keyboard, which first covers what lies below the box. */
export function useKeyboardAvoidingStyle(heightBelow = 0) {
  const { height } = useReanimatedKeyboardAnimation();
  return useAnimatedStyle(() => ({ paddingBottom: Math.max(0, -height.get() - heightBelow) }));
}
