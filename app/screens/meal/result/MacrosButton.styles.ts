import { StyleSheet } from 'react-native';
import { rootFontScale } from '@/platform/device/rootFontScale';
import { Typography, useTheme } from '@/app/ui/theme';

export type MacrosButtonSize = 'default' | 'small';

const VARIANT_STYLES = {
  default: {
    height: 86,
    padding: 16,
    caption: Typography.Caption10CapsSemibold,
    value: Typography.Rounded28Semibold,
  },
  small: {
    height: 80,
    padding: 12,
    caption: Typography.Caption11CapsSemibold,
    value: Typography.Rounded22Semibold,
  },
};

export function useMacrosButtonStyles(size: MacrosButtonSize) {
  const colors = useTheme();
  const variantStyles = VARIANT_STYLES[size];

  return StyleSheet.create({
    tile: { flex: 1 },
    pressable: {
      flexGrow: 1,
      minHeight: variantStyles.height,
      // Aligns the values of a row, even if one caption needs two lines.
      justifyContent: 'flex-end',
      paddingVertical: 16,
      gap: 2,
      paddingStart: variantStyles.padding,
      paddingEnd: 8,
      borderRadius: 20,
      backgroundColor: colors.background,
    },
    // Arabic letters need more height below the baseline.
    caption: {
      ...variantStyles.caption,
      lineHeight: 18 * rootFontScale,
      color: colors.textSecondary,
    },
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 2,
      // Aligns the visible part of the icon with the caption.
      marginStart: size === 'small' ? -2 : 0,
    },
    value: { ...variantStyles.value, color: colors.text, flexShrink: 1 },
  });
}
