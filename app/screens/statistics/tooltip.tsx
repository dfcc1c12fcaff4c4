import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { FitText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

export function CheatMealLabel({ color }: { color: string }) {
  const { t } = useTranslation();
  return <Text style={[styles.caption, { color }]}>{t('cheatMeal')}</Text>;
}

export function TooltipValue({ children }: { children: string }) {
  const colors = useTheme();
  return <FitText style={[styles.value, { color: colors.text }]}>{children}</FitText>;
}

const styles = StyleSheet.create({
  caption: Typography.Caption11CapsSemibold,
  // Leaves space for Arabic descenders.
  value: { ...Typography.Rounded20Semibold, paddingBottom: 6, marginBottom: -6 },
});
