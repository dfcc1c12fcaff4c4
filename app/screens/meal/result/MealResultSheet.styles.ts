import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export function useMealResultSheetStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    handle: {
      alignSelf: 'center',
      width: 36,
      height: 5,
      marginTop: -8,
      borderRadius: 999,
      backgroundColor: colors.muted,
    },
    heading: { ...Typography.Title20Semibold, color: colors.text, marginTop: 20, marginBottom: 12 },
    ingredientsHeading: { marginTop: 28, marginBottom: 0 },
    tiles: { flexDirection: 'row', gap: 4, marginBottom: 4 },
    ingredient: { marginHorizontal: -16 },
    addContainer: { alignSelf: 'flex-start' },
    add: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 88 },
    addText: { ...Typography.Body17Semibold, color: colors.text },
    correction: { gap: 16, paddingTop: 8, paddingBottom: 16 },
    correctionText: {
      ...Typography.Footnote13Regular,
      color: colors.textSecondary,
      textAlign: 'center',
      paddingHorizontal: 48,
    },
  });
}
