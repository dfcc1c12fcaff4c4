import { StyleSheet, View } from 'react-native';
import { rootFontScale } from '@/platform/device/rootFontScale';
import { FitText } from '@/app/ui/text';
import { type IconComponent } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

interface MacrosTileProps {
  title: string;
  text: string;
  Icon?: IconComponent;
  iconFill?: string;
  size?: 'default' | 'small';
}

const VARIANT_STYLES = {
  default: {
    height: 86,
    title: Typography.Caption10CapsSemibold,
    text: Typography.Rounded28Semibold,
    endPadding: 0,
  },
  small: {
    height: 76,
    title: Typography.Caption11CapsSemibold,
    text: Typography.Rounded22Semibold,
    // Compensates for the empty space inside the icon.
    endPadding: 10,
  },
};

function useMacrosTileStyles(size: 'default' | 'small') {
  const colors = useTheme();
  const variantStyles = VARIANT_STYLES[size];

  return StyleSheet.create({
    tile: {
      flex: 1,
      height: variantStyles.height,
      alignItems: 'center',
      paddingTop: 12,
      paddingHorizontal: 8,
      borderRadius: 24,
      borderWidth: 0.5,
      borderColor: colors.border,
      backgroundColor: colors.field,
    },
    // Leaves space for Arabic descenders.
    title: { ...variantStyles.title, lineHeight: 16 * rootFontScale, color: colors.textSecondary },
    valueRow: {
      flex: 1,
      maxWidth: '100%',
      paddingEnd: variantStyles.endPadding,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 2,
    },
    text: { ...variantStyles.text, color: colors.text, flexShrink: 1 },
  });
}

/** A nutrition value on the shared image of a meal. */
export function MacrosTile({ title, text, Icon, iconFill, size = 'default' }: MacrosTileProps) {
  const styles = useMacrosTileStyles(size);

  return (
    <View style={styles.tile}>
      <FitText style={styles.title}>{title}</FitText>
      <View style={styles.valueRow}>
        {Icon && <Icon fill={iconFill} />}
        <FitText style={styles.text}>{text}</FitText>
      </View>
    </View>
  );
}
