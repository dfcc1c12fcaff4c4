import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography, useTheme } from '@/app/ui/theme';

export function useSpeechToTextLanguageModalStyles() {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    content: {
      alignItems: 'center',
      paddingTop: 24,
      paddingHorizontal: 16,
      paddingBottom: bottom + 16,
    },
    image: { width: 104, height: 104, marginBottom: 24 },
    title: { ...Typography.Title28Bold, color: colors.text, textAlign: 'center', marginBottom: 8 },
    description: {
      ...Typography.Callout16Regular,
      color: colors.textSecondary,
      textAlign: 'center',
    },
    row: {
      height: 64,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: 16,
      borderRadius: 20,
      backgroundColor: colors.background,
    },
    container: { alignSelf: 'stretch', marginTop: 32, marginBottom: 24 },
    language: { ...Typography.Body17Semibold, color: colors.text },
  });
}
