import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { useStreaks } from '@/app/ui/achievements/useStreaks';
import { AchievementItem, AchievementItemVariant } from './AchievementItem';

export enum AchievementType {
  daysOfTracking = 'daysOfTracking',
  daysWithGoal = 'daysWithGoal',
  currentStreak = 'currentStreak',
  longestStreak = 'longestStreak',
}

interface AchievementsSectionProps {
  visibleItems?: readonly AchievementType[];
  /** Doesn't apply to the streak tiles, which are always white. */
  variant?: AchievementItemVariant;
  style?: StyleProp<ViewStyle>;
}

const DEFAULT_ITEMS = [AchievementType.daysOfTracking, AchievementType.daysWithGoal];

export function AchievementsSection({
  visibleItems = DEFAULT_ITEMS,
  variant = AchievementItemVariant.white,
  style,
}: AchievementsSectionProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { sumDatesWithProducts, currentStreak, longestStreak } = useStreaks();
  const daysWithGoal = useAppSelector(Selectors.MealsDiary.getSuccessfullyCompletedDaysCount);
  const { white } = AchievementItemVariant;
  const items = {
    daysOfTracking: { value: sumDatesWithProducts, variant },
    daysWithGoal: { value: daysWithGoal, variant, emoji: '🏆' },
    currentStreak: {
      value: currentStreak,
      variant: white,
      onPress: () => navigation.navigate(NavigatorScreens.StreaksDescription),
    },
    longestStreak: { value: longestStreak, variant: white },
  };

  return (
    <View style={[styles.section, style]}>
      {visibleItems.map(type => (
        <AchievementItem key={type} title={t(`statistics.${type}`)} {...items[type]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginHorizontal: 16 },
});
