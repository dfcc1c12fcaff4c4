import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { LongText } from '@/app/ui/text/LongText';
import { useLimitedScale } from '@/app/ui/text/useTextScale';
import { Typography, useTheme } from '@/app/ui/theme';
import { getStreakTitleKey, useStreaks } from '@/app/ui/achievements/useStreaks';
import { FittingScroll } from './FittingScroll';
import { StreakDays } from './StreakDays';
import { StreakNumber } from './StreakNumber';

/** The current streak as a big number, with the week around today. */
export function StreakView({ description }: { description?: string }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const limit = useLimitedScale();
  const { currentStreak } = useStreaks();

  const title = t(getStreakTitleKey(currentStreak));

  return (
    <FittingScroll>
      <View style={styles.above} />
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.number}>
        <StreakNumber value={currentStreak} />
      </View>
      <LongText
        accessibilityRole="header"
        accessibilityLabel={`${currentStreak} ${title}`}
        style={[limit(styles.title), { color: colors.text }]}
      >
        {title}
      </LongText>
      <Text style={[styles.description, { color: colors.textQuiet }]}>
        {description ?? t(currentStreak > 0 ? 'streak.description' : 'streak.descriptionForZero')}
      </Text>
      <View style={styles.spare} />
      <View style={styles.days}>
        <StreakDays />
      </View>
      <View style={styles.below} />
    </FittingScroll>
  );
}

const styles = StyleSheet.create({
  above: { flex: 1 },
  // The screen's buttons lie over its end.
  below: { flex: 4, minHeight: 152 },
  number: { alignSelf: 'stretch', flexShrink: 1, marginVertical: 20, marginHorizontal: 16 },
  title: { ...Typography.LargeTitle34Bold, textAlign: 'center', marginHorizontal: 16 },
  description: {
    ...Typography.Title20Semibold,
    textAlign: 'center',
    marginTop: 8,
    marginHorizontal: 16,
  },
  days: { alignSelf: 'stretch', paddingHorizontal: 16 },
  // What a short phone has too little of.
  spare: { flexShrink: 1, height: 48 },
});
