import { StyleSheet } from 'react-native';
import { circle, Typography, useTheme, withAlpha } from '@/app/ui/theme';

export function useGoalBannerStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    // Cancels the top padding of the `SummarySlider` below.
    banner: { marginHorizontal: 16, marginBottom: -5 },
    arrow: { alignItems: 'flex-start', marginStart: 22 },
    card: {
      minHeight: 72,
      borderRadius: 24,
      backgroundColor: colors.darkStrong,
      flexDirection: 'row',
      alignItems: 'center',
      paddingEnd: 14,
    },
    pressArea: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'stretch',
      gap: 12,
      paddingStart: 16,
      paddingEnd: 8,
      paddingVertical: 12,
    },
    finger: { width: 40, height: 40 },
    texts: { flex: 1, gap: 4 },
    title: { ...Typography.Subheadline15CapsBold, color: colors.onDark },
    link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
    linkText: { ...Typography.Caption12Medium, color: colors.brand },
    close: { ...circle(36), backgroundColor: withAlpha(colors.onDark, 0.1) },
  });
}
