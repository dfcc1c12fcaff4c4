import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export function useManualEntryStyles() {
  const { C2, C3, C7 } = useTheme();

  return StyleSheet.create({
    layout: { flex: 1, backgroundColor: C2 },
    name: { marginBottom: 40 },
    label: { ...Typography.Body17Semibold, color: C3 },
    heading: {
      ...Typography.Subheadline15Semibold,
      color: C7,
      marginTop: 24,
      marginBottom: 16,
    },
  });
}
