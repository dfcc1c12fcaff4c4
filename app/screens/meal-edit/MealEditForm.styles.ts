import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export function useMealEditFormStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    hint: {
      ...Typography.Subheadline15Regular,
      color: colors.textQuiet,
    },
    line: {
      height: StyleSheet.hairlineWidth,
      marginVertical: 8,
      marginTop: 24,
      backgroundColor: colors.line,
    },
    label: { ...Typography.Body17Semibold, color: colors.text, marginTop: 16, marginBottom: 4 },
    heading: {
      ...Typography.Subheadline15Semibold,
      color: colors.textQuiet,
      marginTop: 24,
      marginBottom: 8,
    },
  });
}
