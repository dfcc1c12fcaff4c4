import { StyleSheet } from 'react-native';
import { Typography } from '@/app/ui/theme';

/** Room around a chip that takes presses for it. */
export const CHIP_REACH = 8;

export function useModePickerToggleButtonStyles(isLarge: boolean) {
  return StyleSheet.create({
    chip: {
      height: isLarge ? 40 : 28,
      marginHorizontal: 3,
      marginVertical: CHIP_REACH,
      borderRadius: 999,
    },
    pressable: {
      flex: 1,
      justifyContent: 'center',
      paddingHorizontal: isLarge ? 20 : 16,
    },
    title: isLarge ? Typography.Footnote13CapsSemibold : Typography.Caption11CapsBold,
  });
}
