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
      // A caption on two lines leaves the figures side by side.
      justifyContent: 'flex-end',
      paddingVertical: 16,
      gap: 2,
      paddingStart: variantStyles.padding,
      paddingEnd: 8,
      borderRadius: 20,
      backgroundColor: colors.background,
    },
    // Arabic letters reach farther down than capitals.
    caption: {
      ...variantStyles.caption,
      lineHeight: 18 * rootFontScale,
      color: colors.textSecondary,
    },
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 2,
      // The icon's drawing, not its box, begins where the caption does.
      marginStart: size === 'small' ? -2 : 0,
    },
    value: { ...variantStyles.value, color: colors.text, flexShrink: 1 },
  });
}
