import { useTranslation } from 'react-i18next';
import { Image, Text, View } from 'react-native';
import { Pictures } from '@/app/assets/pictures';
import { useFormatDate } from '@/app/ui/useFormatDate';
import { useTodayDate } from '@/app/ui/useTodayDate';
import { getStreakTitleKey, useStreaks } from '@/app/ui/useStreaks';
import { BigFigure } from './BigFigure';
import { StreakDayItem } from './StreakDayItem';
import { useStreakViewStyles } from './StreakView.styles';
import { getStreakDayVariant, getWeekDatesFromFirstStreakDay } from './weekAround';

/** The current streak as a big number, with the week around today. */
export function StreakView({ description }: { description?: string }) {
  const { t } = useTranslation();
  const formatDate = useFormatDate();
  const today = useTodayDate();
  const { currentStreak, streakDates } = useStreaks();
  const styles = useStreakViewStyles(currentStreak);
  const week = getWeekDatesFromFirstStreakDay(streakDates[0] ?? today, today);

  return (
    <View style={styles.view}>
      <View style={styles.above} />
      <View style={styles.pictureRow}>
        <Image source={Pictures.streak.starsRight} resizeMode="contain" style={styles.stars} />
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={String(currentStreak)}
          style={styles.number}
        >
          {[...String(currentStreak)].map((digit, index) => (
            <BigFigure key={index} value={digit} />
          ))}
        </View>
        <Image source={Pictures.streak.starsLeft} resizeMode="contain" style={styles.stars} />
      </View>
      <Text accessibilityRole="header" style={styles.title}>
        {t(getStreakTitleKey(currentStreak))}
      </Text>
      <Text style={styles.description}>
        {description ?? t(currentStreak > 0 ? 'streak.description' : 'streak.descriptionForZero')}
      </Text>
      <View style={styles.spare} />
      <View style={styles.week}>
        {week.map(day => (
          <StreakDayItem
            key={day}
            value={formatDate(day, 'ddd')}
            variant={getStreakDayVariant(day, streakDates, today)}
          />
        ))}
      </View>
      <View style={styles.below} />
    </View>
  );
}
