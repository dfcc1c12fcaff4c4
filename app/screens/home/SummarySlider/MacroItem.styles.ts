/*
 * Styles one nutrient with its name, bar and amount, either as an equal column in a row or, with
 * large text, as a full-width block.
 */
import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';
import { useIsWideLayout } from '@/app/ui/text/useIsWideLayout';
import { useIsLargeText } from '@/app/ui/text';

export function useMacroItemStyles() {
  const colors = useTheme();
  const isWideLayout = useIsWideLayout();
  const isLargeText = useIsLargeText();

  // A minimum width of 0 lets the columns shrink below the width of their texts and stay equal.
  // The negative margins of wide give a text 12 more on each side, half of the 24 gap between
  // columns in the slider, so neighbouring texts can meet but not overlap.
  return StyleSheet.create({
    item: isLargeText ? { gap: 8 } : { flex: 1, minWidth: 0, gap: 8 },
    /** With large text, the amount is beside or below the name. */
    line: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      columnGap: 12,
    },
    title: {
      ...Typography.Subheadline15Semibold,
      color: colors.textSecondary,
      textAlign: 'center',
    },
    track: { height: 8, borderRadius: 4, backgroundColor: colors.track, overflow: 'hidden' },
    fill: { height: 8, borderRadius: 4 },
    /** Lets texts extend beyond the bar. */
    wide: { marginHorizontal: -12 },
    amount: {
      ...(isWideLayout ? Typography.Callout16Bold : Typography.Footnote13Semibold),
      color: colors.textStrong,
      textAlign: 'center',
    },
    goal: { color: colors.textSecondary },
  });
}
