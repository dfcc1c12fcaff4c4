import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export type MacrosButtonSize = 'default' | 'small';

const LOOKS = {
  default: {
    height: 86,
    padding: 16,
    caption: Typography.Caption10CapsSemibold,
    value: Typography.Rounded28Semibold,
    valueStart: 0,
  },
  small: {
    height: 80,
    padding: 12,
    caption: Typography.Caption11CapsSemibold,
    value: Typography.Rounded22Semibold,
    valueStart: -6,
  },
};

export function useMacrosButtonStyles(size: MacrosButtonSize) {
  const { C1, C3 } = useTheme();
  const look = LOOKS[size];

  return StyleSheet.create({
    tile: { flex: 1 },
    pressable: {
      height: look.height,
      justifyContent: 'center',
      gap: 6,
      paddingHorizontal: look.padding,
      borderRadius: 20,
      backgroundColor: C1,
    },
    caption: { ...look.caption, color: C3, opacity: 0.64 },
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 2,
      marginStart: look.valueStart,
    },
    value: { ...look.value, color: C3, flexShrink: 1 },
  });
}
