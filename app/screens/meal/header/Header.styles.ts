import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

const SHADOW_RADIUS = 12;
/** Smaller than the radius: more padding would reveal the next line of a truncated name. */
const SHADOW_PADDING_BOTTOM = 4;

export function useHeaderStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 253 },
    texts: {
      position: 'absolute',
      left: 0,
      right: 0,
      // The meal screen's sheet covers the lowest 55 points.
      bottom: 79,
      alignItems: 'center',
      gap: 8,
    },
    healthiness: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      paddingVertical: 6,
      paddingHorizontal: 12,
      borderRadius: 999,
      backgroundColor: 'rgba(34, 34, 34, 0.56)',
    },
    healthinessText: { ...Typography.Footnote13Semibold, color: colors.onDark },
    name: {
      ...Typography.Title28Bold,
      color: colors.onDark,
      textAlign: 'center',
      // Long names extend above the gradient.
      textShadowColor: 'rgba(0, 0, 0, 0.48)',
      textShadowRadius: SHADOW_RADIUS,
      // Space for the shadow, which is clipped at the text's bounds.
      paddingHorizontal: 16,
      paddingTop: SHADOW_RADIUS,
      marginTop: -SHADOW_RADIUS,
      paddingBottom: SHADOW_PADDING_BOTTOM,
      marginBottom: -SHADOW_PADDING_BOTTOM,
    },
  });
}
