import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Images } from '@/app/assets/images';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { StreakChallenge } from '@/app/state/userProperties/enums';
import { Icons } from '@/app/ui/icons';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useStreaks } from '@/app/ui/achievements/useStreaks';
import { DAYS_IN_WEEK } from './streakWeek';

/** Points to the gift. Shown only once per user, which is stored as `newYearOneDay`. */
export function ChallengeTooltip() {
  const { t } = useTranslation();
  const colors = useTheme();
  const dispatch = useAppDispatch();
  const { currentStreak } = useStreaks();
  const { shownStreaksTooltips } = useAppSelector(Selectors.UserProperties.getState);
  const [previouslyShown] = useState(shownStreaksTooltips);
  const [isVisible] = useState(
    currentStreak < DAYS_IN_WEEK && !previouslyShown.includes(StreakChallenge.newYearOneDay),
  );

  useEffect(() => {
    if (!isVisible) return;
    const shown = [...previouslyShown, StreakChallenge.newYearOneDay];
    dispatch(Actions.UserProperties.update({ shownStreaksTooltips: shown }));
  }, [dispatch, isVisible, previouslyShown]);

  if (!isVisible) return null;

  return (
    <Animated.View
      entering={FadeIn}
      pointerEvents="none"
      style={[styles.tooltip, { backgroundColor: colors.darkSoft }]}
    >
      <Image source={Images.streak.tooltip} tintColor={colors.darkSoft} style={styles.pointer} />
      <Icons.px24.Eyes fill={colors.onDark} />
      <AutoSizeText style={[Typography.Subheadline15Semibold, { color: colors.onDark }]}>
        {t('streak.takeALook')}
      </AutoSizeText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  tooltip: {
    position: 'absolute',
    end: -12,
    bottom: -56,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 14,
  },
  pointer: { position: 'absolute', top: -8, end: 16, width: 21, height: 11 },
});
