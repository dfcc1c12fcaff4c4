import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/app/ui/theme';

export function useMealInputEntryStyles(isTestLayout: boolean) {
  const theme = useTheme();
  const { top, bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    screen: {
      flex: 1,
      paddingTop: top,
      paddingBottom: bottom + (isTestLayout ? 8 : 24),
      gap: 16,
      backgroundColor: theme.C8,
    },
    content: { flex: 1, borderRadius: 32, overflow: 'hidden' },
  });
}
