/*
 * Turns the selected flag into a progress between 0 and 1 and derives animated background, border
 * and text colours from it. Both styles read the same progress, so they change in step.
 */
import {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
  type WithTimingConfig,
} from 'react-native-reanimated';

/** Colours for the unselected and the selected state. */
export type ColorPair = readonly [off: string, on: string];

interface ToggleStyleOptions {
  selected: boolean;
  background: ColorPair;
  text: ColorPair;
  border?: ColorPair;
  timing?: WithTimingConfig;
}

export function useToggleAnimation({
  selected,
  background,
  text,
  border,
  timing = { duration: 200 },
}: ToggleStyleOptions) {
  // A change of `selected` midway animates from the current progress, so quick toggling doesn't
  // jump.
  const progress = useDerivedValue(() => withTiming(selected ? 1 : 0, timing));

  // The border grows with the progress: it is 1 wide halfway and 2 when selected. Without `border`
  // it stays at 0.
  return {
    backgroundStyle: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(progress.get(), [0, 1], [...background]),
      borderWidth: border ? 2 * progress.get() : 0,
      borderColor: border ? interpolateColor(progress.get(), [0, 1], [...border]) : 'transparent',
    })),
    textStyle: useAnimatedStyle(() => ({
      color: interpolateColor(progress.get(), [0, 1], [...text]),
    })),
  };
}
