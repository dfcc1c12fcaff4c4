import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography, useTheme } from '@/app/ui/theme';

export function useGoalModalStyles() {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    content: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: bottom + 16 },
    title: {
      ...Typography.Title22Bold,
      color: colors.textStrong,
      textAlign: 'center',
      marginTop: 12,
      marginHorizontal: 12,
    },
    subtitle: {
      ...Typography.Callout16Regular,
      color: colors.textSecondary,
      textAlign: 'center',
      marginTop: 8,
      marginHorizontal: 12,
    },
    card: {
      alignSelf: 'stretch',
      marginTop: 24,
      marginBottom: 24,
      paddingHorizontal: 20,
      paddingVertical: 8,
      borderRadius: 24,
      backgroundColor: colors.backgroundHome,
    },
    // The value wraps below its label if there isn't enough space.
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: 12,
      paddingVertical: 12,
    },
    label: { ...Typography.Callout16Medium, color: colors.textStrong, flexShrink: 1 },
    value: { ...Typography.Callout16Semibold, color: colors.textStrong, marginStart: 'auto' },
    increase: { color: colors.textSuccess },
    total: Typography.Body17Bold,
    arrow: { fontSize: 14 },
    divider: { height: 1, backgroundColor: colors.border, marginVertical: 4 },
  });
}
