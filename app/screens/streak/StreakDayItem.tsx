import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Press } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { type Colors, Typography, useTheme } from '@/app/ui/theme';
import { StreakDayItemVariant } from './weekAround';

interface StreakDayItemProps {
  variant: StreakDayItemVariant;
  value: string;
  onGiftPress: () => void;
}

const { CheckmarkCircleGreen, CheckmarkCircleDisabled, Present } = Icons.px24;

const getLooks = (colors: Colors) => ({
  past: {
    text: colors.textQuiet,
    ground: colors.card,
    border: colors.card,
    icon: <CheckmarkCircleGreen />,
  },
  currentAchieved: {
    text: colors.text,
    ground: colors.goodPale,
    border: colors.good,
    icon: <CheckmarkCircleGreen />,
  },
  currentNotAchieved: {
    text: colors.text,
    ground: colors.card,
    border: colors.line,
    icon: <CheckmarkCircleDisabled />,
  },
  future: {
    text: colors.textQuiet,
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
export function StreakDayItem({ variant, value, onGiftPress }: StreakDayItemProps) {
  const { t } = useTranslation();
  const { text, ground, border, icon } = getLooks(useTheme())[variant];

  const tile = (
    <View style={[styles.tile, { backgroundColor: ground, borderColor: border }]}>
      <Text numberOfLines={1} style={[styles.label, { color: text }]}>
        {value}
      </Text>
      {icon}
    </View>
  );

  return variant === StreakDayItemVariant.gift ? (
    <Press
      accessibilityLabel={`${value}, ${t('streak.yourReward')}`}
      onPress={onGiftPress}
      placeStyle={styles.place}
    >
      {tile}
    </Press>
  ) : (
    <View style={styles.place}>{tile}</View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, maxWidth: 48 },
  tile: {
    height: 68,
    borderWidth: 1,
    borderRadius: 14,
    paddingVertical: 8,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  // Within its own box, an accent on a capital isn't cut off.
  label: { ...Typography.Caption10CapsSemibold, textAlign: 'center', paddingTop: 2 },
});
