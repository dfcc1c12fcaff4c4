import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GOAL_WATER } from '@/app/state/body/types';
import { VolumeUtils } from '@/app/state/body/VolumeUtils';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { PressableScale, RoundButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { HyphenatedText } from '@/app/ui/text';
import { circle, Typography, useTheme, withAlpha } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';

/** On the narrowest phones, between the badge and the button. */
const ROOM = 132;

interface WaterTileProps {
  day: string;
  onPress: () => void;
  onAddPress: () => void;
}

/** What was drunk today, against the day's goal. */
export function WaterTile({ day, onPress, onAddPress }: WaterTileProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const { totalVolume = 0, volumeGoal = GOAL_WATER } =
    useAppSelector(state => Selectors.Water.selectByDay(state, day)) ?? {};
  const title = t('wellness.waterIntake.title');
  const drunk = VolumeUtils.volumeToDisplay(totalVolume, isMetric);
  const goal = VolumeUtils.getVolume(t, volumeGoal, isMetric);

  return (
    <View>
      <PressableScale
        accessibilityLabel={joinLabel(title, `${drunk} / ${goal}`)}
        scaleValue={0.95}
        withHaptic
        onPress={onPress}
        style={[styles.tile, { backgroundColor: colors.background }]}
      >
        <View style={[styles.badge, { backgroundColor: withAlpha(colors.water, 0.12) }]}>
          <Icons.px24.Drop fill={colors.water} />
        </View>
        <View style={styles.texts}>
          <HyphenatedText room={ROOM} style={[styles.title, { color: colors.textSecondary }]}>
            {title}
          </HyphenatedText>
          <Text style={[styles.value, { color: colors.text }]}>
            {drunk}
            <Text style={{ color: colors.textSecondary }}>{` / ${goal}`}</Text>
          </Text>
        </View>
      </PressableScale>
      <RoundButton
        Icon={Icons.px24.Plus}
        accessibilityLabel={t('wellness.waterIntake.modal.title')}
        backgroundColor={colors.card}
        hitSlop={8}
        onPress={onAddPress}
        style={styles.add}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    minHeight: 80,
    borderRadius: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingStart: 16,
    paddingEnd: 64,
  },
  badge: circle(48),
  texts: { flex: 1, gap: 2 },
  title: { ...Typography.Footnote13CapsSemibold, textTransform: 'uppercase' },
  value: Typography.Rounded20Semibold,
  // Beside the tile, not in it: a button within a button is none to a screen reader.
  add: { position: 'absolute', end: 16, top: 0, bottom: 0, justifyContent: 'center' },
});
