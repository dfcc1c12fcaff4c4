import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

interface PrepTimeBadgeProps {
  minutes: number;
  /** `overlay` has a dark background, for use over an image. */
  variant?: 'overlay' | 'inline';
}

export function PrepTimeBadge({ minutes, variant = 'overlay' }: PrepTimeBadgeProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const isOverlay = variant === 'overlay';
  const color = isOverlay ? colors.onDark : colors.text;
  const size = isOverlay ? 16 : 14;

  return (
    <View style={[styles.badge, isOverlay && styles.overlay]}>
      <Icons.px16.Clock width={size} height={size} fill={color} />
      <Text style={[styles.text, { color }]}>{t('mealPlan.prepTime', { count: minutes })}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  overlay: {
    borderRadius: 999,
    paddingVertical: 6,
    paddingHorizontal: 12,
    backgroundColor: 'rgba(34, 34, 34, 0.48)',
  },
  text: Typography.Footnote13Semibold,
});
