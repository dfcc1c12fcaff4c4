import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { getStreakTitleKey, useStreaks } from '@/app/ui/achievements/useStreaks';
import { StreakScrollView } from './StreakScrollView';
import { StreakDays } from './StreakDays';
import { StreakNumber } from './StreakNumber';
import { StreakCaption } from './StreakCaption';

export function StreakView({ description }: { description?: string }) {
  const { t } = useTranslation();
  const { currentStreak } = useStreaks();

  const title = t(getStreakTitleKey(currentStreak));

  return (
    <StreakScrollView>
      <View style={styles.topSpacer} />
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.number}>
        <StreakNumber value={currentStreak} />
      </View>
      <StreakCaption
        title={title}
        label={`${currentStreak} ${title}`}
        description={
          description ?? t(currentStreak > 0 ? 'streak.description' : 'streak.descriptionForZero')
        }
      />
      <View style={styles.days}>
        <StreakDays />
      </View>
      <View style={styles.bottomSpacer} />
    </StreakScrollView>
  );
}

const styles = StyleSheet.create({
  topSpacer: { flex: 1 },
  // Leaves space for the buttons, which are positioned over the content.
  bottomSpacer: { flex: 4, minHeight: 152 },
  number: { alignSelf: 'stretch', flexShrink: 1, marginVertical: 20, marginHorizontal: 16 },
  days: { alignSelf: 'stretch', paddingHorizontal: 16 },
});
