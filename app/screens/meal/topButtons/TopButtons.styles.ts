import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export function useTopButtonsStyles(isCardLayout: boolean) {
  const { top } = useSafeAreaInsets();

  return StyleSheet.create({
    bar: {
      position: 'absolute',
      top,
      left: 16,
      right: 16,
      height: isCardLayout ? 60 : 56,
      paddingTop: isCardLayout ? 12 : 8,
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: 8,
    },
    /** As wide on both sides, so that the time stands in the middle. */
    side: { flex: 1, flexBasis: 40, alignItems: 'flex-start', minWidth: 40 },
    end: { alignItems: 'flex-end' },
    time: { flexShrink: 1 },
  });
}
