/*
 * Draws a pressable row with a trophy, a caption and the title of one badge, and leaves the
 * reaction to a press to its parent. The badge type serves only as a key into `BADGES`, which
 * supplies the translation key of the title.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { usePunctuation } from '@/app/locales/usePunctuation';
import { PressableScale } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';
import { BADGES, type BadgeType } from './badges';

export function BadgeCard({ badgeType, onPress }: { badgeType: BadgeType; onPress: () => void }) {
  const { t } = useTranslation();
  const { colon } = usePunctuation();
  const colors = useTheme();
  // Label and title are each used twice, as visible text and in the accessibility label, where the
  // colon from `usePunctuation` joins them. Sharing the variables keeps both versions the same.
  const label = t('newYearChallenge.lastBadge');
  const title = t(BADGES[badgeType].title);

  return (
    <PressableScale
      accessibilityLabel={`${label}${colon}${title}`}
      withHaptic
      onPress={onPress}
      style={[styles.card, { backgroundColor: colors.brandPale }]}
    >
      <Text style={styles.emoji}>🏆</Text>
      <View style={styles.texts}>
        <Text style={[styles.label, { color: colors.textSecondary }]}>{label}</Text>
        <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
      </View>
      <Icons.px24.ChevronRight fill={colors.muted} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, borderRadius: 24, padding: 16 },
  emoji: Typography.Title28Bold,
  texts: { flex: 1, gap: 2 },
  label: Typography.Caption11CapsSemibold,
  title: Typography.Body17Semibold,
});
