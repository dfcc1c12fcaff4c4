import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';
import { useIsShortWindow } from '../useIsShortWindow';

const SIDE = 16;

export function useDescribeLayoutStyles() {
  const colors = useTheme();
  const isShortWindow = useIsShortWindow();
  const text = { ...Typography.Title24Medium, lineHeight: 32, textAlign: 'center' } as const;

  return StyleSheet.create({
    layout: { flex: 1, backgroundColor: colors.card },
    // Shrinks first when the keyboard opens.
    above: { height: 92, minHeight: 24, flexShrink: 1 },
    title: {
      ...Typography.Headline17Semibold,
      fontSize: 13,
      lineHeight: 18,
      color: colors.text,
      textAlign: 'center',
      marginBottom: 16,
      marginHorizontal: isShortWindow ? 56 : SIDE,
    },
    // Keeps its height, so that the text doesn't move when the user starts typing.
    gone: { opacity: 0 },
    container: { flex: 1, minHeight: 96, overflow: 'hidden' },
    invitation: {
      position: 'absolute',
      top: 0,
      start: SIDE,
      end: SIDE,
      gap: 6,
      pointerEvents: 'none',
    },
    hint: { ...text, color: colors.textSecondary },
    tapToType: { ...Typography.Caption12Regular, color: colors.textSecondary, textAlign: 'center' },
    field: {
      ...text,
      flex: 1,
      padding: 0,
      paddingHorizontal: SIDE,
      color: colors.text,
      textAlignVertical: 'top',
    },
    transcript: { ...text, color: colors.text, paddingHorizontal: SIDE },
    microphone: { alignItems: 'center', paddingBottom: isShortWindow ? 8 : 32 },
    continue: { margin: SIDE },
  });
}
