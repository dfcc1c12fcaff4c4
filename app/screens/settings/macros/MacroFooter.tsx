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
  /** In percent, or in kcal if the values are in grams. */
  total: number;
  storedGoal: number;
}

export function MacroFooter({ isInGrams, isTotalValid, total, storedGoal }: MacroFooterProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const isNewGoal = isInGrams && total !== storedGoal;
  const goalLabel = isNewGoal ? 'updatedCalorieGoal' : 'calorieGoal';
  const hint = isInGrams
    ? isNewGoal && t('nutritionGoalsModal.defaultGoal', { calorieNorm: storedGoal })
    : t('nutritionGoalsModal.mustEqual100');

  return (
    <View style={styles.footer}>
      <View style={styles.line}>
        <Text style={[styles.label, { color: colors.text }]}>
          {t(`nutritionGoalsModal.${isInGrams ? goalLabel : 'total'}`)}
        </Text>
        <AnimatedTotal
          key={isInGrams ? 'kcal' : 'percent'}
          value={total}
          unit={isInGrams ? ` ${t('nutritionGoalsModal.kcal')}` : '%'}
          isValid={isTotalValid}
        />
      </View>
      {!!hint && <Text style={[styles.hint, { color: colors.textSecondary }]}>{hint}</Text>}
    </View>
  );
}

function AnimatedTotal({
  value,
  unit,
  isValid,
}: {
  value: number;
  unit: string;
  isValid: boolean;
}) {
  const colors = useTheme();
  const animatedValue = useSharedValue(value);
  const text = useDerivedValue(
    () => `${numberToStringWithSpaces(Math.round(animatedValue.get()))}${unit}`,
  );

  useEffect(() => {
    animatedValue.set(withTiming(value, { duration: 200 }));
  }, [animatedValue, value]);

  return (
    <ReanimatedText
      text={text}
      style={[styles.label, { color: isValid ? colors.textSuccess : colors.textDanger }]}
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
  hint: { ...Typography.Footnote13Regular, textAlign: 'center' },
});
