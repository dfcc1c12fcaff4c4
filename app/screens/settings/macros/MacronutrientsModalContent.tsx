import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getDietShares, getMacronutrients } from '@/app/state/formulas/nutritionFormulas';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { type DietShares } from '@/app/state/userProperties/types';
import { ActionButton, CloseButton } from '@/app/ui/buttons';
import { SegmentedControl } from '@/app/ui/fields';
import { FitText } from '@/app/ui/text';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { Typography, useTheme } from '@/app/ui/theme';
import { MacroFooter } from './MacroFooter';
import {
  getMaxGrams,
  getPercentRange,
  getShares,
  getTotalKcal,
  getTotalPercent,
  createSplit,
  switchToGrams,
  setGrams,
  setPercent,
} from './macroSplit';
import { generateItems, KCAL_PER_GRAM, MACRO_KEYS, MIN_GRAMS } from './macroUnits';
import { MacroWheels } from './MacroWheels';

interface MacronutrientsModalContentProps {
  onSave: (split: DietShares, goal: number) => void;
  onClose: () => void;
}

/** Editing percentages keeps the calorie goal. Editing grams changes it. */
export function MacronutrientsModalContent({ onSave, onClose }: MacronutrientsModalContentProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const profile = useAppSelector(Selectors.UserProperties.getState);
  const minKcal = useAppSelector(Selectors.Global.selectMinDCI);
  const { dietType, calorieNorm, customDietValues } = profile;
  const [isInGrams, setInGrams] = useState(false);
  const [split, setSplit] = useState(() =>
    createSplit(calorieNorm, getMacronutrients(dietType, calorieNorm, customDietValues)),
  );
  const { goal, grams, percents } = split;
  const maxGrams = getMaxGrams(goal);
  const totalPercent = getTotalPercent(split);
  const totalKcal = getTotalKcal(split);
  const isTotalValid = isInGrams ? totalKcal === goal : totalPercent === 100;

  function handleModeSwitch(index: number) {
    Haptics.tap();
    const toGrams = index === 1;
    if (toGrams && !isInGrams) setSplit(current => switchToGrams(current, minKcal));
    setInGrams(toGrams);
  }

  const wheels = MACRO_KEYS.map(key =>
    isInGrams
      ? { key, value: grams[key], items: generateItems(MIN_GRAMS[key], maxGrams[key]) }
      : { key, value: percents[key], items: generateItems(...getPercentRange(goal, key)) },
  );

  return (
    <View style={[styles.content, { paddingBottom: bottom + 16 }]}>
      <FitText accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
        {t('nutritionGoalsModal.title')}
      </FitText>
      <SegmentedControl items={['%', t('grams')]} onSelectionChange={handleModeSwitch} />
      <View style={styles.header}>
        {MACRO_KEYS.map(key => (
          <View key={key} style={styles.cell}>
            <FitText style={[styles.macro, { color: colors.text }]}>{t(key)}</FitText>
            <Text style={[styles.amount, { color: colors.textSecondary }]}>
              {isInGrams ? `${percents[key]}%` : t('gram', { count: grams[key] })}
              {' • '}
              {t('kcal', { count: grams[key] * KCAL_PER_GRAM[key] })}
            </Text>
          </View>
        ))}
      </View>
      <MacroWheels
        key={isInGrams ? 'grams' : 'percents'}
        wheels={wheels}
        unit={isInGrams ? t('nutritionGoalsModal.metricGram') : '%'}
        onValueChange={(key, value) =>
          setSplit(current =>
            isInGrams ? setGrams(current, key, value, minKcal) : setPercent(current, key, value),
          )
        }
      />
      <MacroFooter
        isInGrams={isInGrams}
        isTotalValid={isTotalValid}
        total={isInGrams ? totalKcal : totalPercent}
        storedGoal={calorieNorm}
      />
      <ActionButton
        title={t('nutritionGoalsModal.save')}
        disabled={!isTotalValid}
        onPress={() =>
          onSave(getShares(split, getDietShares(dietType, customDietValues)), split.goal)
        }
      />
      <CloseButton onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 52, paddingHorizontal: 16 },
  title: {
    ...Typography.Title28Bold,
    textAlign: 'center',
    paddingBottom: 16,
    marginTop: -8,
    paddingTop: 8,
  },
  header: { flexDirection: 'row', marginTop: 20, marginBottom: 8 },
  cell: { flex: 1, gap: 2, paddingHorizontal: 2 },
  macro: { ...Typography.Subheadline15Semibold, textAlign: 'center' },
  amount: { ...Typography.Caption11Regular, textAlign: 'center' },
});
