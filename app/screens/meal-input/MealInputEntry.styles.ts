import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/app/ui/theme';
import { CHIP_REACH } from './ModePicker/ModePickerToggleButton.styles';
import { useIsLowWindow } from './useIsLowWindow';

export function useMealInputEntryStyles(isCardLayout: boolean) {
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const isLow = useIsLowWindow();
  const below = isCardLayout ? 8 : 24;

  return StyleSheet.create({
    screen: {
      flex: 1,
      paddingTop: top,
      paddingBottom: bottom + (isLow ? 0 : below - CHIP_REACH),
      gap: isLow ? 0 : 16 - CHIP_REACH,
      backgroundColor: colors.black,
    },
    content: { flex: 1, borderRadius: 32, overflow: 'hidden' },
  });
}
