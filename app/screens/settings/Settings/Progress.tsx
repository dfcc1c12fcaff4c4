/*
 * Shows the achievements, a button to the statistics, and the best streak badge if the user has
 * earned one. The badge is worked out from the completed challenges in the store on each render,
 * and no copy of it is kept. Its presence also decides the look of the rest: the extra title, the
 * colour of the achievements and the text of the button. Pressing the card opens the modal through
 * a ref.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { StreakChallenge } from '@/app/state/userProperties/enums';
import { AchievementItemVariant, AchievementsSection } from '@/app/ui/achievements';
import { ActionButton, ActionButtonVariant } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { useTheme } from '@/app/ui/theme';
import { BadgeCard } from '../badge/BadgeCard';
import { BadgeModal, type BadgeModalHandle } from '../badge/BadgeModal';
import { BadgeType } from '../badge/badges';
import { GroupTitle } from '../rows/GroupTitle';

const { newYearOneDay, newYearSevenDays } = StreakChallenge;

/** Achievements, below the user's latest badge. Currently, the app awards no new badges. */
export function Progress() {
  const { t } = useTranslation();
  const colors = useTheme();
  const navigation = useNavigation();
  const badgeModal = useRef<BadgeModalHandle>(null);
  // The list is missing for users without a completed challenge, and the default lets the checks
  // below run on an empty one.
  const { completedStreaksChallenges: completed = [] } = useAppSelector(
    Selectors.UserProperties.getState,
  );
  // The longer challenge is checked first, so a user with both gets gold, whatever their order in
  // the list. With just newYearOneDay the result is silver, and with neither it is false, which
  // hides the card.
  const badgeType = completed.includes(newYearSevenDays)
    ? BadgeType.gold
    : completed.includes(newYearOneDay) && BadgeType.silver;

  return (
    <View style={styles.progress}>
      {badgeType && (
        <>
          <BadgeCard
            badgeType={badgeType}
            onPress={() => badgeModal.current?.open({ badgeType })}
          />
          <GroupTitle title={t('statistics.title')} />
        </>
      )}
      <AchievementsSection
        variant={badgeType ? AchievementItemVariant.gray : AchievementItemVariant.dark}
        style={styles.tiles}
      />
      <ActionButton
        Icon={Icons.px24.Statistic}
        iconColor={colors.text}
        title={t(badgeType ? 'settings.viewAll' : 'settings.viewStatistics')}
        variant={ActionButtonVariant.gray}
        onPress={() => navigation.navigate(NavigatorScreens.Statistics, { openedFrom: 'settings' })}
      />
      <BadgeModal ref={badgeModal} />
    </View>
  );
}

const styles = StyleSheet.create({
  progress: { gap: 8 },
  tiles: { marginHorizontal: 0 },
});
