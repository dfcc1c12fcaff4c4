import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export function useFavoritesStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    layout: { flex: 1, backgroundColor: colors.card },
    bar: { height: 52, justifyContent: 'flex-end' },
    separator: { height: StyleSheet.hairlineWidth, backgroundColor: colors.border },
    title: {
      ...Typography.Title24Bold,
      color: colors.text,
      marginHorizontal: 16,
      marginBottom: 16,
    },
    filled: { paddingBottom: 129 },
    empty: { flexGrow: 1 },
    emptyState: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 68 },
    image: { width: 160, height: 160 },
    emptyTitle: {
      ...Typography.Body17Semibold,
      color: colors.textSecondary,
      textAlign: 'center',
      marginTop: 24,
      marginHorizontal: 32,
    },
    emptyText: {
      ...Typography.Subheadline15Regular,
      color: colors.textSecondary,
      textAlign: 'center',
      marginTop: 4,
      marginHorizontal: 32,
    },
  });
}
