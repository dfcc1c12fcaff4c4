import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export function useStreakViewStyles(currentStreak: number) {
  const theme = useTheme();

  return StyleSheet.create({
    view: { flex: 1, alignSelf: 'stretch', alignItems: 'center' },
    above: { flex: 1 },
    // The screen's buttons lie over its end.
    below: { flex: 4, minHeight: 152 },
    pictureRow: {
      alignSelf: 'stretch',
      flexShrink: 1,
      height: 190,
      marginVertical: 20,
      flexDirection: 'row',
      // The stars on either side lean towards the number.
      direction: 'ltr',
      alignItems: 'center',
      justifyContent: 'center',
    },
    stars: { width: 64, height: '100%', flexShrink: 1 },
    number: {
      flexDirection: 'row',
      marginHorizontal: currentStreak < 10 ? 20 : 12,
      transform: [{ rotate: currentStreak % 2 ? '8deg' : '-8deg' }],
    },
    title: { ...Typography.LargeTitle34Bold, color: theme.C3, textAlign: 'center' },
    description: {
      ...Typography.Title20Semibold,
      color: theme.C7,
      textAlign: 'center',
      marginTop: 8,
    },
    // What a short phone has too little of.
    spare: { flexShrink: 1, height: 48 },
    week: {
      alignSelf: 'stretch',
      flexDirection: 'row',
      justifyContent: 'center',
      gap: 2,
      marginVertical: 8,
    },
  });
}
