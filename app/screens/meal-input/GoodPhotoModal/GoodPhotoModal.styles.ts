import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography, useTheme } from '@/app/ui/theme';

export function useGoodPhotoModalStyles() {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    content: {
      alignItems: 'center',
      paddingTop: 16,
      paddingHorizontal: 16,
      paddingBottom: bottom + 16,
    },
    title: { ...Typography.Title28Bold, color: colors.text, textAlign: 'center', marginBottom: 8 },
    description: { ...Typography.Callout16Regular, color: colors.textQuiet, textAlign: 'center' },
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
    caption: { ...Typography.Callout16Medium, color: colors.text, textAlign: 'center' },
  });
}
