import { useEffect } from 'react';
import {
  cancelAnimation,
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

interface ActionButtonAnimationOptions {
  background: string;
  disabledBackground: string;
  disabled: boolean;
  isPressed: boolean;
  isTextAnimated: boolean;
}

export function useActionButtonAnimation({
  background,
  disabledBackground,
  disabled,
  isPressed,
  isTextAnimated,
}: ActionButtonAnimationOptions) {
  const disabledProgress = useDerivedValue(() => withTiming(disabled ? 1 : 0, { duration: 200 }));
  const contentOpacity = useDerivedValue(() => withTiming(isPressed ? 0.64 : 1, { duration: 120 }));
  const pulse = useSharedValue(0);

  useEffect(() => {
    if (!isTextAnimated) return;
    pulse.set(0);
    pulse.set(withRepeat(withTiming(1, { duration: 300 }), -1, true));
    return () => cancelAnimation(pulse);
  }, [isTextAnimated, pulse]);

  const surfaceStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      disabledProgress.get(),
      [0, 1],
      [background, disabledBackground],
    ),
  }));
  const contentStyle = useAnimatedStyle(() => ({
    opacity: contentOpacity.get(),
    transform: [{ scale: 1 - 0.1 * pulse.get() }],
  }));

  return { surfaceStyle, contentStyle };
}
