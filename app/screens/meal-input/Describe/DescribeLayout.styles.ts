import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';
import { rootFontScale } from '@/platform/device/rootFontScale';
import { useIsShortWindow } from '../useIsShortWindow';

const SIDE_MARGIN = 16;

export function useDescribeLayoutStyles() {
  const colors = useTheme();
  const isShortWindow = useIsShortWindow();
  const lineHeight = 32 * rootFontScale;
  const text = { ...Typography.Title24Medium, lineHeight, textAlign: 'center' } as const;

  return StyleSheet.create({
    layout: { flex: 1, backgroundColor: colors.card },
    // Shrinks first when the keyboard opens.
    topSpace: { height: 92, minHeight: 24, flexShrink: 1 },
    title: {
      ...Typography.Headline17Semibold,
      fontSize: 13,
      lineHeight: 18,
      color: colors.text,
      textAlign: 'center',
      marginBottom: 16,
      // In a short window, the title is next to the close button.
      marginHorizontal: isShortWindow ? 56 : SIDE_MARGIN,
    },
    // Keeps its height, so that the text doesn't move when the user starts typing.
    hidden: { opacity: 0 },
    container: { flex: 1, minHeight: 96, overflow: 'hidden' },
    hints: {
      position: 'absolute',
      top: 0,
      start: SIDE_MARGIN,
      end: SIDE_MARGIN,
      gap: 6,
      pointerEvents: 'none',
    },
    hint: { ...text, color: colors.textSecondary },
    tapToType: { ...Typography.Caption12Regular, color: colors.textSecondary, textAlign: 'center' },
    field: {
      ...text,
      flex: 1,
      padding: 0,
      paddingHorizontal: SIDE_MARGIN,
      color: colors.text,
      textAlignVertical: 'top',
    },
    transcript: { ...text, color: colors.text, paddingHorizontal: SIDE_MARGIN },
    microphone: { alignItems: 'center', paddingBottom: isShortWindow ? 8 : 32 },
    continue: { margin: SIDE_MARGIN },
  });
}
