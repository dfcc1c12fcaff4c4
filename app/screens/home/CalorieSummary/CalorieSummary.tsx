import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { usePunctuation } from '@/app/locales/usePunctuation';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { PressableScale } from '@/app/ui/buttons';
import { HomeIcons } from '@/app/ui/icons';
import { useAnnounceOnChange } from '@/app/ui/text/useAnnounceOnChange';
import { Typography, useTheme } from '@/app/ui/theme';
import { AnimatedCount } from '../AnimatedCount/AnimatedCount';
import { AnimatedCountSuffix } from '../AnimatedCount/AnimatedCountSuffix';
import { useDayGoal } from '../useDayGoal';
import { useCalorieSummaryStyles } from './CalorieSummary.styles';
import { type CalorieMode, getCalorieCount } from './getCalorieCount';
import { useDeferredCount } from './useDeferredCount';

/** Extends the lines to the minimum height of a touch target. */
const HIT_SLOP = 12;

interface CalorieSummaryProps {
  selectedDate: string;
  /** Whether today's goal differs from the usual one. A press explains why. */
  isGoalInfoVisible: boolean;
  /** Whether the streak screen is opening or open. The number changes after it has closed. */
  shouldDeferAnimation: boolean;
  onGoalPress: () => void;
}

/** Remaining calories of the day or, after a press, the eaten ones. */
export function CalorieSummary({
  selectedDate,
  isGoalInfoVisible,
  shouldDeferAnimation,
  onGoalPress,
}: CalorieSummaryProps) {
  const { t } = useTranslation();
  const { colon } = usePunctuation();
  const colors = useTheme();
  const [mode, setMode] = useState<CalorieMode>('remaining');
  const goal = useDayGoal(selectedDate);
  const eaten = useAppSelector(
    state => Selectors.MealsDiary.selectById(state, selectedDate)?.macrosTotal.kcal ?? 0,
  );
  const { labelKey, count, isOverGoal } = getCalorieCount(mode, eaten, goal);
  const displayedCount = useDeferredCount(count, shouldDeferAnimation);
  const styles = useCalorieSummaryStyles(isOverGoal);
  const label = t(labelKey);
  const countLabel = `${label}${colon}${t('kcal', { count })}`;
  const goalText = `${t('main.calorieSummary.goal', { value: goal })} ${t('kCalories')}`;
  // Skipped if the day or the mode has changed: both have their own announcement.
  useAnnounceOnChange(displayedCount, countLabel, `${selectedDate} ${mode}`);

  return (
    <View style={styles.summary}>
      <PressableScale
        accessibilityLabel={countLabel}
        hitSlop={HIT_SLOP}
        withHaptic
        onPress={() => setMode(mode === 'eaten' ? 'remaining' : 'eaten')}
        style={styles.line}
      >
        <Text style={styles.lineText}>{label}</Text>
        <HomeIcons.DoubleArrow />
      </PressableScale>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.countRow}>
        <AnimatedCount
          value={displayedCount}
          maxDigits={5}
          fontSize={40}
          textHeight={48}
          groupThousands
          color={isOverGoal ? colors.textDanger : colors.textStrong}
          textStyle={Typography.HugeTitle40Bold}
          androidFadeColor={colors.sky}
        />
        <AnimatedCountSuffix style={styles.unit}>{t('kCalories')}</AnimatedCountSuffix>
      </View>
      {isGoalInfoVisible ? (
        <PressableScale
          hitSlop={HIT_SLOP}
          onPress={onGoalPress}
          containerStyle={styles.goal}
          style={styles.line}
        >
          <Text style={styles.lineText}>{goalText}</Text>
          <HomeIcons.Info />
        </PressableScale>
      ) : (
        <Text style={[styles.lineText, styles.goal]}>{goalText}</Text>
      )}
    </View>
  );
}
