import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography, useTheme } from '@/app/ui/theme';

export function useGoalModalStyles() {
  const theme = useTheme();
  const { bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    content: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: bottom + 16 },
    title: {
      ...Typography.Title22Bold,
      color: theme.R2_01,
      textAlign: 'center',
      marginTop: 12,
      marginHorizontal: 12,
    },
    subtitle: {
      ...Typography.Callout16Regular,
      color: theme.R2_02,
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
      backgroundColor: theme.R1_02,
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
      paddingVertical: 12,
    },
    label: { ...Typography.Callout16Medium, color: theme.R2_01, flexShrink: 1 },
    value: { ...Typography.Callout16Semibold, color: theme.R2_01 },
    addition: { color: theme.C10 },
    total: { ...Typography.Body17Bold, color: theme.R2_01 },
    arrow: { fontSize: 14, color: theme.C10 },
    divider: { height: 1, backgroundColor: theme.R7_02, marginVertical: 4 },
  });
}
