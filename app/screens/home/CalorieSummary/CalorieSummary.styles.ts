import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';
import { useIsLargeText } from '@/app/ui/text';
import { useIsWideLayout } from '@/app/ui/text/useIsWideLayout';

export function useCalorieSummaryStyles(isOverGoal: boolean) {
  const colors = useTheme();
  const isWideLayout = useIsWideLayout();
  const isLargeText = useIsLargeText();

  return StyleSheet.create({
    summary: {
      alignItems: 'flex-start',
      paddingTop: 8,
      paddingHorizontal: 24,
      paddingBottom: 12,
      // Lets presses through to the mascot.
      pointerEvents: 'box-none',
    },
    line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    lineText: { ...Typography.Subheadline15Semibold, color: colors.textSecondary },
    countRow: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      gap: 6,
      marginTop: 4,
      // Lets presses through to the lines above and below, whose touch targets extend into it.
      pointerEvents: 'none',
    },
    unit: {
      ...(isWideLayout ? Typography.Title22Bold : Typography.Body17Bold),
      color: isOverGoal ? colors.textDanger : colors.textStrong,
    },
    // Aligned with the bottom of the mascot.
    goal: { marginTop: isLargeText ? 8 : 48 },
  });
}
