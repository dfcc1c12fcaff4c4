import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '@/platform/os';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { Typography, useTheme } from '@/app/ui/theme';

export function useFixResultStyles() {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isRightToLeft = useIsRightToLeft();

  return StyleSheet.create({
    sheet: {
      flex: 1,
      paddingTop: 24,
      paddingHorizontal: 16,
      paddingBottom: bottom + 16,
      backgroundColor: colors.card,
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
      color: colors.text,
      textAlign: 'center',
      marginBottom: 20,
    },
    besideCloseButton: { marginHorizontal: 44 },
    field: {
      // Safari on iPhones zooms in on inputs with a font size below 16.
      ...Typography.Callout16Regular,
      height: 132,
      padding: 16,
      borderRadius: 20,
      backgroundColor: colors.background,
      color: colors.text,
      textAlign: isRightToLeft ? 'right' : 'left',
      textAlignVertical: 'top',
    },
    description: {
      ...Typography.Footnote13Regular,
      color: colors.textSecondary,
      textAlign: 'center',
      marginTop: 6,
      marginBottom: 28,
    },
  });
}
