import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { ReanimatedText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

interface MacroFooterProps {
  isInGrams: boolean;
  isTotalValid: boolean;
  /** Percent, or kilocalories for grams. */
  total: number;
  storedGoal: number;
}

/** What the three add up to, and whether that will do. */
export function MacroFooter({ isInGrams, isTotalValid, total, storedGoal }: MacroFooterProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const isNewGoal = isInGrams && total !== storedGoal;
  const goalLabel = isNewGoal ? 'updatedCalorieGoal' : 'calorieGoal';
  const note = isInGrams
    ? isNewGoal && t('nutritionGoalsModal.defaultGoal', { calorieNorm: storedGoal })
    : t('nutritionGoalsModal.mustEqual100');

  return (
    <View style={styles.footer}>
      <View style={styles.line}>
        <Text style={[styles.label, { color: colors.text }]}>
          {t(`nutritionGoalsModal.${isInGrams ? goalLabel : 'total'}`)}
        </Text>
        <Total
          key={isInGrams ? 'kcal' : 'percent'}
          value={total}
          unit={isInGrams ? ` ${t('nutritionGoalsModal.kcal')}` : '%'}
          isRight={isTotalValid}
        />
      </View>
      {!!note && <Text style={[styles.note, { color: colors.textSecondary }]}>{note}</Text>}
    </View>
  );
}

/** A number that runs to its new value. */
function Total({ value, unit, isRight }: { value: number; unit: string; isRight: boolean }) {
  const colors = useTheme();
  const running = useSharedValue(value);
  const text = useDerivedValue(
    () => `${numberToStringWithSpaces(Math.round(running.get()))}${unit}`,
  );

  useEffect(() => {
    running.set(withTiming(value, { duration: 200 }));
  }, [running, value]);

  return (
    <ReanimatedText
      text={text}
      style={[styles.label, { color: isRight ? colors.textSuccess : colors.textDanger }]}
    />
  );
}

const styles = StyleSheet.create({
  footer: {
    minHeight: 44,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 2,
    marginVertical: 16,
  },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
  label: Typography.Body17Semibold,
  note: { ...Typography.Footnote13Regular, textAlign: 'center' },
});
