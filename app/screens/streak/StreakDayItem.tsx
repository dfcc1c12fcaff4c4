import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PressableScale } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { FitText } from '@/app/ui/text';
import { type Colors, Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { StreakDayItemVariant } from './streakWeek';

interface StreakDayItemProps {
  variant: StreakDayItemVariant;
  value: string;
  /** The weekday in full. */
  name: string;
  onGiftPress: () => void;
}

const { CheckmarkCircleGreen, CheckmarkCircleDisabled, Present } = Icons.px24;

/** What a screen reader says after the day; of one to come there is nothing to say. */
const STATUS_LABEL_KEYS = {
  past: 'accessibility.dayLoggedLabel',
  currentAchieved: 'accessibility.dayLoggedLabel',
  currentNotAchieved: 'accessibility.dayNotLoggedLabel',
  future: undefined,
  gift: 'streak.yourReward',
} as const;

const getLooks = (colors: Colors) => ({
  past: {
    text: colors.textSecondary,
    ground: colors.card,
    border: colors.card,
    icon: <CheckmarkCircleGreen />,
  },
  currentAchieved: {
    text: colors.text,
    ground: colors.successLight,
    border: colors.success,
    icon: <CheckmarkCircleGreen />,
  },
  currentNotAchieved: {
    text: colors.text,
    ground: colors.card,
    border: colors.border,
    icon: <CheckmarkCircleDisabled />,
  },
  future: {
    text: colors.textSecondary,
    ground: colors.card,
    border: colors.card,
    icon: <CheckmarkCircleDisabled />,
  },
  gift: {
    text: colors.text,
    ground: '#FFF5B4',
    border: '#FFD770',
    icon: <Present fill={colors.gift} />,
  },
});

/** A day of the week around today, ticked when it belongs to the streak. */
export function StreakDayItem({ variant, value, name, onGiftPress }: StreakDayItemProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const { text, ground, border, icon } = getLooks(useTheme())[variant];

  const newsKey = STATUS_LABEL_KEYS[variant];
  const label = joinLabel(name, newsKey && t(newsKey));

  const tile = (
    <View style={[styles.tile, { backgroundColor: ground, borderColor: border }]}>
      <FitText maxFontScale={1.4} style={[styles.label, { color: text }]}>
        {value}
      </FitText>
      {icon}
    </View>
  );

  return variant === StreakDayItemVariant.gift ? (
    <PressableScale
      accessibilityLabel={label}
      onPress={onGiftPress}
      containerStyle={styles.container}
    >
      {tile}
    </PressableScale>
  ) : (
    <View accessible accessibilityRole="image" accessibilityLabel={label} style={styles.container}>
      {tile}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, maxWidth: 48 },
  tile: {
    height: 68,
    borderWidth: 1,
    borderRadius: 14,
    paddingVertical: 8,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  // Within its own box, an accent on a capital isn't cut off.
  label: {
    ...Typography.Caption10CapsSemibold,
    alignSelf: 'stretch',
    textAlign: 'center',
    paddingTop: 2,
  },
});
