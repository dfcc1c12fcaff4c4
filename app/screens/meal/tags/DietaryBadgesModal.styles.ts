import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography, useTheme } from '@/app/ui/theme';

export function useDietaryBadgesModalStyles() {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    content: {
      alignItems: 'center',
      paddingTop: 20,
      paddingHorizontal: 16,
      paddingBottom: bottom + 16,
    },
    picture: { width: 104, height: 104 },
    title: { ...Typography.Title22Bold, color: colors.text, textAlign: 'center', marginTop: 16 },
    description: {
      ...Typography.Body17Regular,
      color: colors.textQuiet,
      textAlign: 'center',
      marginTop: 8,
      marginHorizontal: 8,
    },
    button: { marginTop: 44 },
  });
}
