import { StyleSheet } from 'react-native';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';

const PADDING = 24;
const BUTTON_HEIGHT = 44;

export function useWaterIntakeStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    card: {
      marginTop: 16,
      marginHorizontal: 16,
      borderRadius: 32,
      backgroundColor: colors.card,
    },
    pressArea: { padding: PADDING, paddingBottom: 20 },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    title: { ...Typography.Subheadline15Semibold, color: colors.textSecondary },
    amountRow: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'flex-end',
      columnGap: 6,
      marginTop: 8,
    },
    number: { flexDirection: 'row' },
    // Sized like the digits, which ignore the browser's font size.
    decimalPoint: {
      ...Typography.HugeTitle40Bold,
      fontSize: 40,
      lineHeight: 48,
      color: colors.textStrong,
    },
    goal: { ...Typography.Title22Bold, color: colors.textSecondary },
    add: {
      marginHorizontal: PADDING,
      marginBottom: PADDING,
      minHeight: BUTTON_HEIGHT,
      paddingHorizontal: 12,
      borderRadius: BUTTON_HEIGHT / 2,
      backgroundColor: withAlpha(colors.water, 0.1),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
    },
    pressed: { opacity: 0.84 },
    addText: { ...Typography.Subheadline15Semibold, flexShrink: 1, color: colors.textWater },
  });
}
