import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography, useTheme } from '@/app/ui/theme';

export function useIngredientAnalyzingStyles() {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    box: { flex: 1, alignItems: 'center', paddingBottom: bottom + 16 },
    middle: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 40 },
    title: {
      ...Typography.Title24Medium,
      color: colors.text,
      textAlign: 'center',
      marginHorizontal: 40,
    },
    note: {
      marginHorizontal: 24,
      paddingVertical: 8,
      paddingHorizontal: 16,
      borderRadius: 999,
      backgroundColor: colors.ground,
    },
    noteText: {
      ...Typography.Footnote13Regular,
      color: colors.textQuiet,
      textAlign: 'center',
    },
  });
}
