import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Switch } from '@/app/ui/fields';
import { HyphenatedText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';

interface CalculationRowProps {
  isCalculated: boolean;
  onChange: (isCalculated: boolean) => void;
}

/** Switches between calculated and manually entered nutrition values. */
export function CalculationRow({ isCalculated, onChange }: CalculationRowProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const title = t('mealEdit.dovuNutritionBreakdown');
  const hint = t(isCalculated ? 'mealEdit.turnOffManually' : 'mealEdit.turnOnManually');

  return (
    <View style={[styles.row, { backgroundColor: colors.background }]}>
      {/* Hidden, since the label of the switch contains both texts. */}
      <View aria-hidden style={styles.texts}>
        <HyphenatedText style={[styles.title, { color: colors.text }]}>{title}</HyphenatedText>
        <Text style={[styles.hint, { color: colors.textSecondary }]}>{hint}</Text>
      </View>
      <Switch
        accessibilityLabel={joinLabel(title, hint)}
        selected={isCalculated}
        onPress={onChange}
        colors={{ activeBackground: colors.brand }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 16,
  },
  texts: { flex: 1, gap: 2 },
  title: Typography.Subheadline15Semibold,
  hint: Typography.Footnote13Regular,
});
