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
  /** Short name of the weekday. */
  value: string;
  fullWeekday: string;
  onGiftPress: () => void;
}

const { CheckmarkCircleGreen, CheckmarkCircleDisabled, Present } = Icons.px24;

const STATUS_LABEL_KEYS = {
  past: 'accessibility.dayLoggedLabel',
  currentAchieved: 'accessibility.dayLoggedLabel',
  currentNotAchieved: 'accessibility.dayNotLoggedLabel',
  future: undefined,
  gift: 'streak.yourReward',
} as const;

const getVariantStyles = (colors: Colors) => ({
  past: {
    text: colors.textSecondary,
    background: colors.card,
    border: colors.card,
    icon: <CheckmarkCircleGreen />,
  },
  currentAchieved: {
    text: colors.text,
    background: colors.successLight,
    border: colors.success,
    icon: <CheckmarkCircleGreen />,
  },
  currentNotAchieved: {
    text: colors.text,
    background: colors.card,
    border: colors.border,
    icon: <CheckmarkCircleDisabled />,
  },
  future: {
    text: colors.textSecondary,
    background: colors.card,
    border: colors.card,
    icon: <CheckmarkCircleDisabled />,
  },
  gift: {
    text: colors.text,
    background: '#FFF5B4',
    border: '#FFD770',
    icon: <Present fill={colors.gift} />,
  },
});

export function StreakDayItem({ variant, value, fullWeekday, onGiftPress }: StreakDayItemProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const { text, background, border, icon } = getVariantStyles(useTheme())[variant];

  const statusKey = STATUS_LABEL_KEYS[variant];
  const label = joinLabel(fullWeekday, statusKey && t(statusKey));

  const tile = (
    <View style={[styles.tile, { backgroundColor: background, borderColor: border }]}>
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
  // Stretched, so that accents on capital letters aren't clipped.
  label: {
    ...Typography.Caption10CapsSemibold,
    alignSelf: 'stretch',
    textAlign: 'center',
    paddingTop: 2,
  },
});
