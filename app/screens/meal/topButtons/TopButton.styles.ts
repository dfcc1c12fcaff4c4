import { StyleSheet } from 'react-native';
import { Typography } from '@/app/ui/theme';

export const useTopButtonStyles = (lightTheme: boolean) =>
  StyleSheet.create({
    button: {
      // Large text takes a second line.
      minHeight: 40,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      paddingHorizontal: 8,
      borderRadius: 20,
    },
    withText: { paddingHorizontal: 16 },
    panel: {
      ...StyleSheet.absoluteFill,
      borderRadius: 20,
      borderWidth: 0.5,
      borderColor: 'rgba(230, 230, 230, 0.08)',
      overflow: 'hidden',
    },
    tint: { backgroundColor: lightTheme ? '#FFFFFF' : 'rgba(34, 34, 34, 0.56)' },
    text: { ...Typography.Subheadline15Semibold, flexShrink: 1, textAlign: 'center' },
  });
