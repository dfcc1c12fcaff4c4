import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';
import { useIsLargeText } from '@/app/ui/text';
import { useIsWideLayout } from '@/app/ui/text/useIsWideLayout';

export function useCalorieSummaryStyles(isOverGoal: boolean) {
  const colors = useTheme();
  const isRoomy = useIsWideLayout();
  const isLargeText = useIsLargeText();

  return StyleSheet.create({
    summary: {
      alignItems: 'flex-start',
      paddingTop: 8,
      paddingHorizontal: 24,
      paddingBottom: 12,
      // The mascot beside it takes presses.
      pointerEvents: 'box-none',
    },
    line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    lineText: { ...Typography.Subheadline15Semibold, color: colors.textSecondary },
    countRow: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      gap: 6,
      marginTop: 4,
      // The lines above and below take presses on it.
      pointerEvents: 'none',
    },
    unit: {
      ...(isRoomy ? Typography.Title22Bold : Typography.Body17Bold),
      color: isOverGoal ? colors.textDanger : colors.textStrong,
    },
    // As far down as the mascot beside it.
    goal: { marginTop: isLargeText ? 8 : 48 },
  });
}
