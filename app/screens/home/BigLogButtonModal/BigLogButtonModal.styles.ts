import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export function useBigLogButtonModalStyles() {
  const theme = useTheme();

  return StyleSheet.create({
    content: { alignItems: 'center' },
    title: {
      ...Typography.Title28Bold,
      color: theme.C3,
      textAlign: 'center',
      marginTop: 26,
      marginBottom: 8,
      marginHorizontal: 16,
    },
    description: {
      ...Typography.Callout16Regular,
      color: theme.C5,
      textAlign: 'center',
      marginBottom: 32,
      marginHorizontal: 16,
    },
    picture: { width: '100%', aspectRatio: 381 / 143 },
  });
}
