import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useIsLargeText } from '@/app/ui/text/useTextScale';
import { Typography, useTheme } from '@/app/ui/theme';
import { getStreakTitleKey, useStreaks } from '@/app/ui/achievements/useStreaks';
import { StreakDays } from './StreakDays';
import { StreakNumber } from './StreakNumber';

/** The current streak as a big number, with the week around today. */
export function StreakView({ description }: { description?: string }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const isLarge = useIsLargeText();
  const { currentStreak } = useStreaks();

  const title = t(getStreakTitleKey(currentStreak));

  return (
    <ScrollView
      style={styles.view}
      // Large texts scroll; others get less room around them on a short phone.
      contentContainerStyle={[styles.content, isLarge ? styles.growing : styles.fitting]}
      showsVerticalScrollIndicator={false}
    >
      <View style={styles.above} />
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.number}>
        <StreakNumber value={currentStreak} />
      </View>
      <Text
        accessibilityRole="header"
        accessibilityLabel={`${currentStreak} ${title}`}
        style={[styles.title, { color: colors.text }]}
      >
        {title}
      </Text>
      <Text style={[styles.description, { color: colors.textQuiet }]}>
        {description ?? t(currentStreak > 0 ? 'streak.description' : 'streak.descriptionForZero')}
      </Text>
      <View style={styles.spare} />
      <StreakDays />
      <View style={styles.below} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignSelf: 'stretch' },
  content: { alignItems: 'center', paddingHorizontal: 16 },
  growing: { flexGrow: 1 },
  fitting: { flex: 1 },
  above: { flex: 1 },
  // The screen's buttons lie over its end.
  below: { flex: 4, minHeight: 152 },
  number: { alignSelf: 'stretch', flexShrink: 1, marginVertical: 20 },
  title: { ...Typography.LargeTitle34Bold, textAlign: 'center' },
  description: { ...Typography.Title20Semibold, textAlign: 'center', marginTop: 8 },
  // What a short phone has too little of.
  spare: { flexShrink: 1, height: 48 },
});
