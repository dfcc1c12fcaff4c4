import { useTranslation } from 'react-i18next';
import { type LayoutChangeEvent, Pressable, Text, View } from 'react-native';
import { VolumeUtils } from '@/app/state/body/VolumeUtils';
import { useAddWater } from '@/app/screens/wellness';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { withHapticTap } from '@/app/ui/gestures/Haptics';
import { HomeIcons } from '@/app/ui/icons';
import { BaseModal } from '@/app/ui/sheets';
import { useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { AnimatedCountSuffix } from '../AnimatedCount/AnimatedCountSuffix';
import { useWaterIntakeStyles } from './WaterIntake.styles';
import { WaterAmount } from './WaterAmount';

interface WaterIntakeProps {
  day: string;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

export function WaterIntake({ day, onPress, onLayout }: WaterIntakeProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const styles = useWaterIntakeStyles();
  const { modal, addWater } = useAddWater(day);
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const { totalVolume, volumeGoal } = useAppSelector(state =>
    Selectors.Water.selectByDay(state, day),
  );
  const title = t('wellness.waterIntake.title');
  const intake = VolumeUtils.getVolume(t, totalVolume, isMetric);
  const goal = VolumeUtils.getVolume(t, volumeGoal, isMetric);

  return (
    <View onLayout={onLayout} style={styles.card}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={joinLabel(title, `${intake} / ${goal}`)}
        onPress={withHapticTap(onPress)}
        style={styles.pressArea}
      >
        <View style={styles.titleRow}>
          <Text style={styles.title}>{title}</Text>
          <HomeIcons.ArrowRightMini />
        </View>
        <View style={styles.amountRow}>
          <WaterAmount volume={VolumeUtils.getNumber(totalVolume, isMetric)} isMetric={isMetric} />
          <AnimatedCountSuffix style={styles.goal}>{`/ ${goal}`}</AnimatedCountSuffix>
        </View>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        onPress={addWater}
        style={({ pressed }) => [styles.add, pressed && styles.pressed]}
      >
        <HomeIcons.Plus fill={colors.textWater} />
        <Text style={styles.addText}>{t('wellness.waterIntake.modal.title')}</Text>
      </Pressable>
      <BaseModal ref={modal} closeOnBackdropPress />
    </View>
  );
}
