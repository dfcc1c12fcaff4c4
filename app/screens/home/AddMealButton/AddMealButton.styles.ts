/*
 * Provides the sizes and styles of the floating add-meal button. The styles are built in a hook
 * because they depend on the theme and the bottom safe area inset.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';

/**
 * These three sizes are also added to the measured label width to get the compact button width, so
 * the layout has to keep using them.
 */
export const PLUS_SIZE = 20;
export const GAP = 4;
export const PADDING = 24;

export function useAddMealButtonStyles() {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();

  // The row lets touches beside the button through to the content behind it. The overlay's bottom
  // of -72 cancels the row's offset of 72, so the fade reaches down to the safe area inset.
  return StyleSheet.create({
    row: {
      position: 'absolute',
      start: 0,
      end: 0,
      bottom: bottom + 72,
      alignItems: 'center',
      pointerEvents: 'box-none',
    },
    // Fades out large text behind the button, which would be partly covered.
    gradientOverlay: {
      position: 'absolute',
      start: 0,
      end: 0,
      top: -40,
      bottom: -72,
      pointerEvents: 'none',
    },
    button: {
      height: 62,
      borderRadius: 31,
      backgroundColor: colors.darkStrong,
      boxShadow: `0 8px 24px ${withAlpha(colors.shadow, 0.24)}`,
    },
    pressable: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    content: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: GAP,
      paddingHorizontal: PADDING,
    },
    label: { ...Typography.Body17Bold, flexShrink: 1, color: colors.onDark },
  });
}
