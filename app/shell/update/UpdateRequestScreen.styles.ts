import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography, useTheme } from '@/app/ui/theme';

export function useUpdateRequestStyles() {
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    screen: {
      flex: 1,
      backgroundColor: colors.background,
      paddingTop: top,
      paddingBottom: bottom + 10,
    },
    close: { position: 'absolute', top: top + 10, end: 16, zIndex: 1 },
    scroll: { flex: 1 },
    // The button covers the end of the content.
    content: { paddingBottom: 80 },
    image: { width: '100%', aspectRatio: 1.2, marginTop: 44 },
    texts: { marginTop: 24, paddingHorizontal: 16, gap: 8 },
    title: { ...Typography.Title28Bold, color: colors.text, textAlign: 'center' },
    description: {
      ...Typography.Callout16Regular,
      color: colors.textSecondary,
      textAlign: 'center',
    },
  });
}
