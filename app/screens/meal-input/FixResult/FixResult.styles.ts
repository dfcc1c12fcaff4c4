import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '@/platform/os';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { Typography, useTheme } from '@/app/ui/theme';

export function useFixResultStyles() {
  const { C1, C2, C3, C5 } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isRightToLeft = useIsRightToLeft();

  return StyleSheet.create({
    sheet: {
      flex: 1,
      paddingTop: 24,
      paddingHorizontal: 16,
      paddingBottom: bottom + 16,
      backgroundColor: C2,
      ...(isAndroid() && {
        borderTopStartRadius: 32,
        borderTopEndRadius: 32,
        overflow: 'hidden',
      }),
    },
    scroll: { flex: 1 },
    photo: { width: 64, height: 64, borderRadius: 14, alignSelf: 'center', marginBottom: 12 },
    title: {
      ...Typography.Body17Semibold,
      color: C3,
      textAlign: 'center',
      marginBottom: 20,
    },
    besideClose: { marginHorizontal: 44 },
    field: {
      ...Typography.Subheadline15Regular,
      height: 132,
      padding: 16,
      borderRadius: 20,
      backgroundColor: C1,
      color: C3,
      textAlign: isRightToLeft ? 'right' : 'left',
      textAlignVertical: 'top',
    },
    description: {
      ...Typography.Footnote13Regular,
      color: C5,
      textAlign: 'center',
      marginTop: 6,
      marginBottom: 28,
    },
    close: { position: 'absolute', top: 16, end: 16 },
    closeButton: { width: 36, height: 36, borderRadius: 18, backgroundColor: C1 },
  });
}
