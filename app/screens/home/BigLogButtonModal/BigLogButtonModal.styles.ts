import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export function useBigLogButtonModalStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    content: { alignItems: 'center' },
    title: {
      ...Typography.Title28Bold,
      color: colors.text,
      textAlign: 'center',
      marginTop: 26,
      marginBottom: 8,
      marginHorizontal: 16,
    },
    description: {
      ...Typography.Callout16Regular,
      color: colors.textQuiet,
      textAlign: 'center',
      marginBottom: 32,
      marginHorizontal: 16,
    },
    picture: { width: '100%', aspectRatio: 381 / 143 },
  });
}
