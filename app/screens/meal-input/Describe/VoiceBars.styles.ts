import { StyleSheet } from 'react-native';
import { useTheme } from '@/app/ui/theme';

export function useVoiceBarsStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    row: {
      // As tall as loud words make the bars; in a low window they have to stay lower.
      height: 168,
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 2,
    },
    bar: { width: 26, maxHeight: '100%', borderRadius: 13, backgroundColor: colors.dark },
  });
}
