import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography, useTheme } from '@/app/ui/theme';

export function useGoodPhotoModalStyles() {
  const { C3, C5 } = useTheme();
  const { bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    content: {
      alignItems: 'center',
      paddingTop: 16,
      paddingHorizontal: 16,
      paddingBottom: bottom + 16,
    },
    title: { ...Typography.Title28Bold, color: C3, textAlign: 'center', marginBottom: 8 },
    description: { ...Typography.Callout16Regular, color: C5, textAlign: 'center' },
    examples: {
      alignSelf: 'stretch',
      flexDirection: 'row',
      gap: 16,
      marginTop: 32,
      marginBottom: 64,
    },
    example: { flex: 1, alignItems: 'center' },
    picture: { width: '100%', aspectRatio: 1, borderRadius: 24 },
    badge: { width: 32, height: 32, marginTop: -16, marginBottom: 8 },
    caption: { ...Typography.Callout16Medium, color: C3, textAlign: 'center' },
  });
}
