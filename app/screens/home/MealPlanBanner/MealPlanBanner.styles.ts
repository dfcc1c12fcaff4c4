import { StyleSheet } from 'react-native';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';
import { useIsWideLayout } from '@/app/ui/text/useIsWideLayout';
import { useIsLargeText } from '@/app/ui/text';

const MARGIN = 16;

export const useMealsRowSpacing = () =>
  useIsWideLayout()
    ? { margin: MARGIN, padding: 16, gap: 8 }
    : { margin: MARGIN, padding: 12, gap: 4 };

export function useMealPlanBannerStyles() {
  const colors = useTheme();
  const { padding, gap } = useMealsRowSpacing();
  const isLargeText = useIsLargeText();

  return StyleSheet.create({
    card: {
      marginTop: 16,
      marginHorizontal: MARGIN,
      borderRadius: 32,
      backgroundColor: colors.card,
      boxShadow: `0 8px 24px ${withAlpha(colors.shadow, 0.04)}`,
    },
    promo: {
      flexDirection: isLargeText ? 'column' : 'row',
      alignItems: 'center',
      gap: 8,
      padding: 8,
      paddingStart: isLargeText ? 8 : 24,
    },
    promoTexts: isLargeText
      ? { alignSelf: 'stretch', alignItems: 'flex-start', padding: 16, paddingBottom: 8 }
      : { flex: 1, alignItems: 'flex-start', paddingVertical: 12 },
    dates: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 4 },
    dateRange: { ...Typography.Subheadline15Semibold, flexShrink: 1, color: colors.textSecondary },
    promoTitle: { ...Typography.Body17Semibold, color: colors.textStrong },
    pill: {
      marginTop: 12,
      paddingHorizontal: 16,
      paddingVertical: 8,
      borderRadius: 20,
      backgroundColor: withAlpha(colors.success, 0.1),
    },
    pillText: { ...Typography.Subheadline15Semibold, color: colors.textSuccess },
    promoImage: { height: 134, aspectRatio: 128 / 134, borderRadius: 24 },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingStart: 24,
      paddingEnd: 12,
      paddingTop: 12,
    },
    title: { ...Typography.Subheadline15Semibold, color: colors.textSecondary, flexShrink: 1 },
    open: { width: 36, height: 36 },
    meals: {
      flexDirection: 'row',
      gap,
      paddingHorizontal: padding,
      paddingTop: 8,
      paddingBottom: 24,
    },
    complete: { alignItems: 'center', paddingHorizontal: 24, paddingBottom: 24 },
    checkmark: { width: 46, height: 46, marginBottom: 12 },
    completeText: {
      ...Typography.Subheadline15Regular,
      color: colors.textSecondary,
      textAlign: 'center',
      marginTop: 4,
    },
  });
}
