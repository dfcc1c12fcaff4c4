import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export function useHeaderStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    texts: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      paddingTop: 120,
      // The meal screen's sheet covers the lowest 55 points.
      paddingBottom: 79,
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
      paddingHorizontal: 16,
    },
  });
}
