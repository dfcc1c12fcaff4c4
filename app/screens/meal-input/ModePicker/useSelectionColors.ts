import {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '@/app/ui/theme';

const GREY = 'rgb(82, 82, 82)';
const FAINT = 'rgba(255, 255, 255, 0.48)';

/** Fades a chip's colours as it is selected or left. */
export function useSelectionColors(selected: boolean, isLarge: boolean) {
  const theme = useTheme();
  const backgrounds = [theme.C8, isLarge ? theme.C2 : GREY];
  const titles = [FAINT, isLarge ? theme.C3 : theme.C9];
  const progress = useDerivedValue(() => withTiming(selected ? 1 : 0, { duration: 200 }));

  return {
    chipStyle: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(progress.get(), [0, 1], backgrounds),
    })),
    titleStyle: useAnimatedStyle(() => ({
      color: interpolateColor(progress.get(), [0, 1], titles),
    })),
  };
}
