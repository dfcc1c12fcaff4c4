import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { deleteMeal } from '@/app/state/meals/deleteMeal';
import { type MealRecord } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { DishItemButton } from './DishItemButton';
import { DishItemButtonVariant } from '@/app/ui/mealRow/DishItemButton.styles';
import { EmptyStateAnimatedImage } from './EmptyStateAnimatedImage';
import { useLoggedFoodStyles } from './LoggedFood.styles';

interface LoggedFoodProps {
  day: string;
  onMealPress: (mealId: string) => void;
  onLogAgain: (meal: MealRecord) => void;
}

const NO_MEALS: MealRecord[] = [];

export function LoggedFood({ day, onMealPress, onLogAgain }: LoggedFoodProps) {
  const { t } = useTranslation();
  const styles = useLoggedFoodStyles();
  const meals = useAppSelector(
    state => Selectors.MealsDiary.selectById(state, day)?.meals ?? NO_MEALS,
  );
  const latestFirst = [...meals].reverse();

  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('main.loggedFood')}
      </Text>
      {meals.length > 0 ? (
        <View role="list" style={styles.list}>
          {latestFirst.map(meal => (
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

// Memoized, so that logging or deleting a meal doesn't render the other rows again.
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
