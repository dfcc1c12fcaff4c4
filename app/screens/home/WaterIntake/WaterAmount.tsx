import { Text, View } from 'react-native';
import { leftToRight, Typography, useTheme } from '@/app/ui/theme';
import { AnimatedCount } from '../AnimatedCount/AnimatedCount';
import { useWaterIntakeStyles } from './WaterIntake.styles';

interface WaterAmountProps {
  /** In the person's unit, as rounded for it. */
  volume: number;
  isMetric: boolean;
}

/** The rolling number; fluid ounces with their tenths. */
export function WaterAmount({ volume, isMetric }: WaterAmountProps) {
  const colors = useTheme();
  const styles = useWaterIntakeStyles();
  const look = {
    fontSize: 40,
    textHeight: 48,
    color: colors.textStrong,
    androidFadeColor: colors.card,
    textStyle: Typography.HugeTitle40Bold,
  };

  return (
    <View style={[styles.number, leftToRight]}>
      <AnimatedCount {...look} value={Math.floor(volume)} maxDigits={5} groupThousands />
      {!isMetric && (
        <>
          <Text allowFontScaling={false} style={styles.point}>
            .
          </Text>
          <AnimatedCount {...look} value={Math.round(volume * 10) % 10} maxDigits={1} />
        </>
      )}
    </View>
  );
}
