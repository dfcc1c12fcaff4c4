import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Switch } from '@/app/ui/fields';
import { LongText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

interface CalculationRowProps {
  isCalculated: boolean;
  onChange: (isCalculated: boolean) => void;
}

/** Chooses between figures that follow the amount and figures that the person types. */
export function CalculationRow({ isCalculated, onChange }: CalculationRowProps) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <View style={[styles.row, { backgroundColor: colors.ground }]}>
      <View style={styles.texts}>
        <LongText style={[styles.title, { color: colors.text }]}>
          {t('mealEdit.dovuNutritionBreakdown')}
        </LongText>
        <Text style={[styles.hint, { color: colors.textQuiet }]}>
          {t(isCalculated ? 'mealEdit.turnOffManually' : 'mealEdit.turnOnManually')}
        </Text>
      </View>
      <Switch
        accessibilityLabel={t('mealEdit.dovuNutritionBreakdown')}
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
