/*
 * Builds the styles of a toggle button from the current theme and from whether its texts share the
 * row with an emoji. With an emoji the texts start next to it, without one they are centred.
 */
import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

/**
 * Shared by the tile and its background, so that their corners coincide.
 */
const RADIUS = 20;

/**
 * `ToggleButton` passes true for an empty emoji too, which aligns the title with the start
 * although no emoji is drawn.
 */
export function useToggleButtonStyles({ hasEmoji }: { hasEmoji: boolean }) {
  const colors = useTheme();
  const textAlign = hasEmoji ? 'auto' : 'center';

  return StyleSheet.create({
    tile: { alignSelf: 'stretch', marginBottom: 12, borderRadius: RADIUS, overflow: 'hidden' },
    background: { ...StyleSheet.absoluteFill, borderRadius: RADIUS },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: 16,
      paddingVertical: hasEmoji ? 20 : 22,
    },
    emoji: { ...Typography.Rounded17Semibold, lineHeight: 24, marginEnd: 12 },
    texts: { flex: 1 },
    // Keeps centred titles centred next to the checkmark.
    textsWithCheckmark: { marginEnd: 30, marginStart: hasEmoji ? 0 : 30 },
    title: { ...Typography.Callout16Medium, textAlign },
    bold: Typography.Callout16Semibold,
    constantColor: { color: colors.text },
    description: { ...Typography.Footnote13Regular, textAlign, opacity: 0.66 },
    label: { ...Typography.Rounded20Semibold, color: colors.textSuccess, marginStart: 8 },
    checkmark: { marginStart: -24, marginVertical: -2 },
  });
}
