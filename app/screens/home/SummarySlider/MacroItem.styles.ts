import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';
import { useIsRoomy } from '@/app/ui/text/useIsRoomy';
import { useIsLargeText } from '@/app/ui/text/useTextScale';

export function useMacroItemStyles() {
  const theme = useTheme();
  const isRoomy = useIsRoomy();
  const isLargeText = useIsLargeText();

  return StyleSheet.create({
    item: isLargeText ? { gap: 8 } : { flex: 1, minWidth: 0, gap: 8 },
    /** In large text the amount stands beside the name, or below it. */
    line: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      columnGap: 12,
    },
    title: { ...Typography.Subheadline15Semibold, color: theme.R2_02, textAlign: 'center' },
    track: { height: 8, borderRadius: 4, backgroundColor: theme.R1_05, overflow: 'hidden' },
    fill: { height: 8, borderRadius: 4 },
    /** Texts may reach beyond the bar. */
    wide: { marginHorizontal: -12 },
    amount: {
      ...(isRoomy ? Typography.Callout16Bold : Typography.Footnote13Semibold),
      color: theme.R2_01,
      textAlign: 'center',
    },
    goal: { color: theme.R2_04 },
  });
}
