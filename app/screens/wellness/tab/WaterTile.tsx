import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { VolumeUtils } from '@/app/state/body/VolumeUtils';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { PressableScale, RoundButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { HyphenatedText } from '@/app/ui/text';
import { circle, Typography, useTheme, withAlpha } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';

/** Text width between the badge and the button on the narrowest phones. */
const TITLE_WIDTH = 132;

interface WaterTileProps {
  day: string;
  onPress: () => void;
  onAddPress: () => void;
}

export function WaterTile({ day, onPress, onAddPress }: WaterTileProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const { totalVolume, volumeGoal } = useAppSelector(state =>
    Selectors.Water.selectByDay(state, day),
  );
  const title = t('wellness.waterIntake.title');
  const amount = VolumeUtils.volumeToDisplay(totalVolume, isMetric);
  const goal = VolumeUtils.getVolume(t, volumeGoal, isMetric);

  return (
    <View>
      <PressableScale
        accessibilityLabel={joinLabel(title, `${amount} / ${goal}`)}
        scaleValue={0.95}
        withHaptic
        onPress={onPress}
        style={[styles.tile, { backgroundColor: colors.background }]}
      >
        <View style={[styles.badge, { backgroundColor: withAlpha(colors.water, 0.12) }]}>
          <Icons.px24.Drop fill={colors.water} />
        </View>
        <View style={styles.texts}>
          <HyphenatedText
            availableWidth={TITLE_WIDTH}
            style={[styles.title, { color: colors.textSecondary }]}
          >
            {title}
          </HyphenatedText>
          <Text style={[styles.value, { color: colors.text }]}>
            {amount}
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
  // Positioned over the tile instead of inside it: screen readers can't reach nested buttons.
  add: { position: 'absolute', end: 16, top: 0, bottom: 0, justifyContent: 'center' },
});
