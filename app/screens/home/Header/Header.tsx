import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Images } from '@/app/assets/images';
import { IconButton, PressableScale, ScalablePress } from '@/app/ui/buttons';
import { FitText } from '@/app/ui/text';
import { useAnnounceOnChange } from '@/app/ui/text/useAnnounceOnChange';
import { withHapticTap } from '@/app/ui/gestures/Haptics';
import { HomeIcons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { getStreakTitleKey, useStreaks } from '@/app/ui/achievements/useStreaks';
import { useDateNames } from '@/app/locales/dates/useDateNames';
import { useHeaderStyles } from './Header.styles';
import { TodayPill } from './TodayPill';

interface HeaderProps {
  selectedDate: string;
  onCalendarPress: () => void;
  onTodayPress: () => void;
  onProfilePress: () => void;
  onStreakPress: () => void;
}

const HIT_SLOP = 6;
const DATE_HIT_SLOP = 8;

export function Header({ selectedDate, ...handlers }: HeaderProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useHeaderStyles();
  const { getDateWithWeekday, getLabelledDate } = useDateNames();
  const { currentStreak } = useStreaks();
  const isToday = useTodayDate() === selectedDate;
  const title = isToday
    ? getLabelledDate(t('today'), selectedDate)
    : getDateWithWeekday(selectedDate);

  useAnnounceOnChange(selectedDate, title);

  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View style={styles.slot}>
          <ScalablePress style={styles.profile}>
            <IconButton
              Icon={HomeIcons.Profile}
              accessibilityLabel={t('accessibility.profileButtonLabel')}
              accessibilityHint={t('accessibility.profileButtonHint')}
              fillColor={colors.textStrong}
              hitSlop={HIT_SLOP}
              onPress={withHapticTap(handlers.onProfilePress)}
              style={styles.profile}
            />
          </ScalablePress>
        </View>
        <View role="heading" style={styles.date}>
          <PressableScale
            accessibilityLabel={title}
            accessibilityHint={t('accessibility.calendarHint')}
            hitSlop={DATE_HIT_SLOP}
            withHaptic
            onPress={handlers.onCalendarPress}
            style={styles.dateButton}
          >
            <HomeIcons.Calendar />
            <FitText style={styles.title}>{title}</FitText>
          </PressableScale>
        </View>
        <PressableScale
          accessibilityLabel={`${currentStreak} ${t(getStreakTitleKey(currentStreak))}`}
          accessibilityHint={t('accessibility.streakButtonHint')}
          hitSlop={HIT_SLOP}
          withHaptic
          onPress={handlers.onStreakPress}
          style={styles.streak}
          containerStyle={styles.slot}
        >
          <Image source={Images.home.star} style={styles.star} />
          <FitText style={styles.streakCount}>{currentStreak}</FitText>
        </PressableScale>
      </View>
      <TodayPill
        isVisible={!isToday}
        hitSlop={HIT_SLOP}
        onPress={withHapticTap(handlers.onTodayPress)}
      />
    </View>
  );
}
