import {
  Easing,
  Extrapolation,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '@/app/ui/theme';

interface MacroInputState {
  isFocused: boolean;
  hasError: boolean;
  isEmpty: boolean;
  editable: boolean;
}

/** Animates the input's box on focus, on errors and when its value is set from outside. */
export function useMacroInputAnimation({
  isFocused,
  hasError,
  isEmpty,
  editable,
}: MacroInputState) {
  const colors = useTheme();
  const focus = useDerivedValue(() => withTiming(isFocused ? 1 : 0, { duration: 150 }));
  const error = useDerivedValue(() =>
    withTiming(hasError ? 1 : 0, { duration: 150, easing: Easing.linear }),
  );
  const sweep = useSharedValue(0);
  const opacity = isEmpty ? 0 : editable ? 1 : 0.66;

  return {
    boxStyle: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(
        error.get() > 0 ? 2 : focus.get(),
        [0, 1, 2],
        [colors.field, colors.background, colors.fieldInvalid],
      ),
      borderColor: interpolateColor(error.get(), [0, 1], [colors.border, colors.error]),
    })),
    contentStyle: useAnimatedStyle(() => ({ opacity: withTiming(opacity, { duration: 100 }) })),
    sweepStyle: useAnimatedStyle(() => ({
      top: interpolate(sweep.get(), [0, 1], [50, -100], Extrapolation.CLAMP),
    })),
    /** Highlights the box with a gradient that moves across it. */
    playSweep() {
      sweep.set(0);
      sweep.set(withTiming(1, { duration: 450, easing: Easing.out(Easing.quad) }));
    },
  };
}
