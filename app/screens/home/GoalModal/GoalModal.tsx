import { type Ref, useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { ActionButton } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { Sheet, type SheetHandle } from '@/app/ui/sheets';
import { useBidiIsolate } from '@/app/ui/text/useBidiIsolate';
import { useGoalModalStyles } from './GoalModal.styles';

interface GoalModalProps {
  ref: Ref<SheetHandle>;
  selectedDate: string;
}

/** Explains how the goal of the day is calculated. */
export function GoalModal({ ref, selectedDate }: GoalModalProps) {
  const { t } = useTranslation();
  const styles = useGoalModalStyles();
  const sheet = useRef<SheetHandle>(null);
  const title = t('goalModal.title');

  useImperativeHandle(ref, () => ({
    async open() {
      Haptics.tap();
      await sheet.current?.open();
    },
    close() {
      Haptics.tap();
      sheet.current?.close();
    },
  }));

  return (
    <Sheet ref={sheet} accessibilityLabel={title}>
      <View style={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{t('goalModal.subtitle')}</Text>
        <GoalCard selectedDate={selectedDate} />
        <ActionButton title={t('goalModal.gotIt')} onPress={() => sheet.current?.close()} />
      </View>
    </Sheet>
  );
}

function GoalCard({ selectedDate }: { selectedDate: string }) {
  const { t } = useTranslation();
  const styles = useGoalModalStyles();
  const { calorieNorm, addBurnedCalories } = useAppSelector(Selectors.UserProperties.getState);
  const cheatMealBonus = useAppSelector(state =>
    Selectors.Global.selectCheatMealBonus(state, selectedDate),
  );
  const burnedThatDay = useAppSelector(Selectors.Global.selectBurnedCaloriesByDate(selectedDate));
  const burned = addBurnedCalories ? burnedThatDay : 0;
  const total = calorieNorm + cheatMealBonus + burned;

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.label}>{t('goalModal.labelBaseGoal')}</Text>
        <Text style={styles.value}>{t('goalModal.totalValue', { value: calorieNorm })}</Text>
      </View>
      {cheatMealBonus !== 0 && (
        <GoalAdjustment label={t('goalModal.labelCheatMeal')} kcal={cheatMealBonus} />
      )}
      {burned > 0 && <GoalAdjustment label={t('goalModal.labelBurnedCalories')} kcal={burned} />}
      <View style={styles.divider} />
      <View style={styles.row}>
        <Text style={[styles.label, styles.total]}>{t('goalModal.totalLabel')}</Text>
        <Text style={[styles.value, styles.total]}>
          {numberToStringWithSpaces(total)}
          <Text style={[styles.arrow, total > calorieNorm && styles.increase]}>
            {total < calorieNorm ? '↓' : '↑'}
          </Text>
          {` ${t('kCalories')}`}
        </Text>
      </View>
    </View>
  );
}

function GoalAdjustment({ label, kcal }: { label: string; kcal: number }) {
  const { t } = useTranslation();
  const isolate = useBidiIsolate();
  const styles = useGoalModalStyles();
  const isIncrease = kcal > 0;
  const value = `${isIncrease ? '+' : '−'}${numberToStringWithSpaces(Math.abs(kcal))}`;

  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, isIncrease && styles.increase]}>
        {t('goalModal.totalValue', { value: isolate(value) })}
      </Text>
    </View>
  );
}
