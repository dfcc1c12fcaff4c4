import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { StreakChallenge } from '@/app/state/userProperties/enums';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useStreaks } from '@/app/ui/achievements/useStreaks';
import { ChallengeTooltip } from './ChallengeTooltip';
import { StreakDayItem } from './StreakDayItem';
import { DAYS_IN_WEEK, getStreakDayVariant, getWeekDatesFromFirstStreakDay } from './streakWeek';

/** `withGift` adds a gift until a seven-day streak is reached. Currently, no screen shows it. */
export function StreakDays({ withGift = false }: { withGift?: boolean }) {
  const formatDate = useFormatDate();
  const navigation = useNavigation();
  const { currentStreak, streakDates, today } = useStreaks();
  const { completedStreaksChallenges } = useAppSelector(Selectors.UserProperties.getState);
  const week = getWeekDatesFromFirstStreakDay(streakDates[0] ?? today, today);
  const hasGift =
    withGift &&
    currentStreak < DAYS_IN_WEEK &&
    !completedStreaksChallenges.includes(StreakChallenge.newYearSevenDays);

  return (
    <View style={styles.week}>
      {week.map((day, index) => (
        <StreakDayItem
          key={day}
          value={formatDate(day, 'ddd')}
          fullWeekday={formatDate(day, 'dddd')}
          variant={getStreakDayVariant(
            day,
            streakDates,
            today,
            hasGift && index === DAYS_IN_WEEK - 1,
          )}
          onGiftPress={() => navigation.navigate(NavigatorScreens.StreakCompleted)}
        />
      ))}
      {withGift && <ChallengeTooltip />}
    </View>
  );
}

const styles = StyleSheet.create({
  week: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 348,
    flexDirection: 'row',
    gap: 2,
    marginVertical: 8,
  },
});
