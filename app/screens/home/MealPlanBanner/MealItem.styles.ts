import { StyleSheet } from 'react-native';
import { circle, Typography, useTheme } from '@/app/ui/theme';
import { useIsWideLayout } from '@/app/ui/text/useIsWideLayout';

export function useMealItemStyles(isLogged: boolean, nameFontSize: number) {
  const colors = useTheme();
  const size = useIsWideLayout() ? 64 : 56;

  return StyleSheet.create({
    container: { flex: 1 },
    item: { alignItems: 'center' },
    image: { width: size, height: size, borderRadius: size / 2, opacity: isLogged ? 0.4 : 1 },
    badge: {
      ...circle(24),
      position: 'absolute',
      bottom: -2,
      end: -2,
      backgroundColor: isLogged ? undefined : colors.darkStrong,
    },
    checkmarkBackground: { ...circle(18), position: 'absolute', backgroundColor: colors.card },
    slot: {
      ...Typography.Subheadline15Semibold,
      fontSize: nameFontSize,
      color: isLogged ? colors.textSecondary : colors.textStrong,
      marginTop: 8,
    },
    kcal: { ...Typography.Caption11Medium, color: colors.textSecondary },
  });
}
