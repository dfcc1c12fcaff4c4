import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export function useMealEditFormStyles() {
  const { C3, C5, C11 } = useTheme();

  return StyleSheet.create({
    hint: {
      ...Typography.Subheadline15Regular,
      color: C5,
    },
    line: {
      height: StyleSheet.hairlineWidth,
      marginVertical: 8,
      marginTop: 24,
      backgroundColor: C11,
    },
    label: { ...Typography.Body17Semibold, color: C3, marginTop: 16, marginBottom: 4 },
    heading: {
      ...Typography.Subheadline15Semibold,
      color: C5,
      marginTop: 24,
      marginBottom: 8,
    },
  });
}
