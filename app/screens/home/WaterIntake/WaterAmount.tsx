/*
 * Shows a volume of water as animated digits. Metric volumes are a single count; otherwise a point
 * and a second count for the tenths follow. The row is forced to run from left to right, so the
 * parts keep their order in right-to-left languages.
 */
import { Text, View } from 'react-native';
import { leftToRight, Typography, useTheme } from '@/app/ui/theme';
import { AnimatedCount } from '../AnimatedCount/AnimatedCount';
import { useWaterIntakeStyles } from './WaterIntake.styles';

interface WaterAmountProps {
  /** Rounded, in the user's unit. */
  volume: number;
  isMetric: boolean;
}

/** Animated number. Fluid ounces have one decimal place. */
export function WaterAmount({ volume, isMetric }: WaterAmountProps) {
  const colors = useTheme();
  const styles = useWaterIntakeStyles();
  // Shared by both counts, so the whole number and the decimal look like one.
  const countProps = {
    fontSize: 40,
    textHeight: 48,
    color: colors.textStrong,
    androidFadeColor: colors.card,
    textStyle: Typography.HugeTitle40Bold,
  };

  // 12.5 is split into 12 and 125 % 10 = 5. This relies on a rounded volume: 12.96 would give 12
  // and 130 % 10 = 0, as the carry doesn't reach the whole number.
  return (
    <View style={[styles.number, leftToRight]}>
      <AnimatedCount {...countProps} value={Math.floor(volume)} maxDigits={5} groupThousands />
      {!isMetric && (
        <>
          <Text allowFontScaling={false} style={styles.decimalPoint}>
            .
          </Text>
          <AnimatedCount {...countProps} value={Math.round(volume * 10) % 10} maxDigits={1} />
        </>
      )}
    </View>
  );
}
