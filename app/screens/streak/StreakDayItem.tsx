import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Press } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { type ThemePalette, Typography, useTheme } from '@/app/ui/theme';
import { StreakDayItemVariant } from './weekAround';

interface StreakDayItemProps {
  variant: StreakDayItemVariant;
  value: string;
  onGiftPress: () => void;
}

const { CheckmarkCircleGreen, CheckmarkCircleDisabled, Present } = Icons.px24;

const getLooks = ({ C2, C3, C5, C10, C11, C13, C35, C47 }: ThemePalette) => ({
  past: { text: C5, ground: C2, border: C2, icon: <CheckmarkCircleGreen /> },
  currentAchieved: { text: C3, ground: C35, border: C10, icon: <CheckmarkCircleGreen /> },
  currentNotAchieved: { text: C3, ground: C2, border: C11, icon: <CheckmarkCircleDisabled /> },
  future: { text: C5, ground: C2, border: C2, icon: <CheckmarkCircleDisabled /> },
  gift: { text: C13, ground: '#FFF5B4', border: '#FFD770', icon: <Present fill={C47} /> },
});

/** A day of the week around today, ticked when it belongs to the streak. */
export function StreakDayItem({ variant, value, onGiftPress }: StreakDayItemProps) {
  const { t } = useTranslation();
  const { text, ground, border, icon } = getLooks(useTheme())[variant];
  const isPale = variant === StreakDayItemVariant.past || variant === StreakDayItemVariant.future;

  const tile = (
    <View style={[styles.tile, { backgroundColor: ground, borderColor: border }]}>
      <Text numberOfLines={1} style={[styles.label, { color: text }, isPale && styles.pale]}>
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
  pale: { opacity: 0.8 },
});
