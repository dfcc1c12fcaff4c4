import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export function useLoggedFoodStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    card: {
      marginTop: 16,
      marginHorizontal: 16,
      borderRadius: 32,
      backgroundColor: colors.card,
      overflow: 'hidden',
    },
    title: {
      ...Typography.Subheadline15Semibold,
      color: colors.textSecondary,
      alignSelf: 'flex-start',
      marginTop: 20,
      marginHorizontal: 24,
    },
    list: { marginBottom: 4 },
    divider: {
      position: 'absolute',
      top: 0,
      start: 96,
      end: 0,
      height: StyleSheet.hairlineWidth,
      backgroundColor: colors.backgroundHome,
    },
    empty: { alignItems: 'center', paddingHorizontal: 24, paddingTop: 12, paddingBottom: 28 },
    emptyTitle: {
      ...Typography.Body17Semibold,
      color: colors.textStrong,
      textAlign: 'center',
      marginBottom: 4,
    },
    emptyText: {
      ...Typography.Subheadline15Regular,
      color: colors.textSecondary,
      textAlign: 'center',
    },
    emptyImage: { marginTop: 16 },
  });
}
