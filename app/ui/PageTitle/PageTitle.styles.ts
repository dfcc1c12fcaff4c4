import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography, useTheme } from '@/app/ui/theme';

export function usePageTitleStyles() {
  const { C3, C11 } = useTheme();
  const { top } = useSafeAreaInsets();

  return StyleSheet.create({
    bar: { alignSelf: 'stretch', alignItems: 'center', paddingTop: top },
    title: {
      ...Typography.Body17Semibold,
      color: C3,
      textAlign: 'center',
      marginVertical: 11,
      marginHorizontal: 48,
    },
    back: { position: 'absolute', start: 16, bottom: 10 },
    separator: {
      position: 'absolute',
      start: 0,
      end: 0,
      bottom: 0,
      height: 0.33,
      backgroundColor: C11,
    },
  });
}
