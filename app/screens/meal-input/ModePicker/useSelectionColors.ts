import {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '@/app/ui/theme';

const GRAY = 'rgb(82, 82, 82)';
const FAINT = 'rgba(255, 255, 255, 0.48)';

export function useSelectionColors(selected: boolean, isLarge: boolean) {
  const colors = useTheme();
  const backgroundColors = [colors.black, isLarge ? colors.card : GRAY];
  const titleColors = [FAINT, isLarge ? colors.text : colors.onDark];
  const progress = useDerivedValue(() => withTiming(selected ? 1 : 0, { duration: 200 }));

  return {
    chipStyle: useAnimatedStyle(() => ({
      backgroundColor: interpolateColor(progress.get(), [0, 1], backgroundColors),
    })),
    titleStyle: useAnimatedStyle(() => ({
      color: interpolateColor(progress.get(), [0, 1], titleColors),
    })),
  };
}
