import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { type SharedValue } from 'react-native-reanimated';
import { deleteMeal } from '@/app/state/meals/deleteMeal';
import { type MealRecord } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { DishItemButton } from './DishItemButton';
import { DishItemButtonVariant, useRowLayout } from '@/app/ui/mealRow/DishItemButton.styles';
import { EmptyStateAnimatedImage } from './EmptyStateAnimatedImage';
import { useLoggedFoodStyles } from './LoggedFood.styles';
import { useVisibleRows } from './useVisibleRows';

interface LoggedFoodProps {
  day: string;
  /** Offset of the scroll view around the card. Only visible rows are rendered. */
  scrollOffset: SharedValue<number>;
  onMealPress: (mealId: string) => void;
  onLogAgain: (meal: MealRecord) => void;
}

const NO_MEALS: MealRecord[] = [];

export function LoggedFood({ day, scrollOffset, onMealPress, onLogAgain }: LoggedFoodProps) {
  const { t } = useTranslation();
  const styles = useLoggedFoodStyles();
  const meals = useAppSelector(
    state => Selectors.MealsDiary.selectById(state, day)?.meals ?? NO_MEALS,
  );
  const { height } = useRowLayout(DishItemButtonVariant.summary);
  const { start, end, handleLayout } = useVisibleRows(scrollOffset, height);
  const latestFirst = [...meals].reverse();
  // Replaces the rows that aren't rendered.
  const spacing = {
    paddingTop: Math.min(start, meals.length) * height,
    paddingBottom: Math.max(0, meals.length - end) * height,
  };

  return (
    <View onLayout={handleLayout} style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('main.loggedFood')}
      </Text>
      {meals.length > 0 ? (
        <View role="list" style={[styles.list, spacing]}>
          {latestFirst.slice(start, end).map(meal => (
            <MealRow
              key={meal.id}
              meal={meal}
              date={day}
              isFirst={meal === latestFirst[0]}
              onMealPress={onMealPress}
              onLogAgain={onLogAgain}
            />
          ))}
        </View>
      ) : (
        <EmptyState />
      )}
    </View>
  );
}

interface MealRowProps extends Pick<LoggedFoodProps, 'onMealPress' | 'onLogAgain'> {
  meal: MealRecord;
  date: string;
  isFirst: boolean;
}

// Memoized: the list re-renders on scroll, its rows must not.
const MealRow = memo(function MealRow({
  meal,
  date,
  isFirst,
  onMealPress,
  onLogAgain,
}: MealRowProps) {
  const styles = useLoggedFoodStyles();

  return (
    <View role="listitem">
      <DishItemButton
        item={meal}
        date={date}
        variant={DishItemButtonVariant.summary}
        onItemPress={onMealPress}
        onLogAgain={onLogAgain}
        onDelete={() => deleteMeal(meal.id, date)}
      />
      {!isFirst && <View style={styles.divider} />}
    </View>
  );
});

/** The text comes first: on most phones the add-meal button covers the lower half of the card. */
function EmptyState() {
  const { t } = useTranslation();
  const styles = useLoggedFoodStyles();

  return (
    <View style={styles.empty}>
      <Text style={styles.emptyTitle}>{t('dailyLog.looksLike')}</Text>
      <Text style={styles.emptyText}>{t('dailyLog.tapPlus')}</Text>
      <EmptyStateAnimatedImage style={styles.emptyImage} />
    </View>
  );
}
