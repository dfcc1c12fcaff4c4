import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export function useManualEntryStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    layout: { flex: 1, backgroundColor: colors.card },
    name: { marginBottom: 40 },
    label: { ...Typography.Body17Semibold, color: colors.text },
    heading: {
      ...Typography.Subheadline15Semibold,
      color: colors.textQuiet,
      marginTop: 24,
      marginBottom: 16,
    },
  });
}
