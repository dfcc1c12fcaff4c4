import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { FitText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

/** Says that people eat more on that day. */
export function CheatMealLabel({ color }: { color: string }) {
  const { t } = useTranslation();
  return <Text style={[styles.caption, { color }]}>{t('cheatMeal')}</Text>;
}

/** The day's figure with its unit. */
export function TooltipValue({ children }: { children: string }) {
  const colors = useTheme();
  return <FitText style={[styles.figure, { color: colors.text }]}>{children}</FitText>;
}

const styles = StyleSheet.create({
  caption: Typography.Caption11CapsSemibold,
  // Room for what Arabic letters reach below the line.
  figure: { ...Typography.Rounded20Semibold, paddingBottom: 6, marginBottom: -6 },
});
