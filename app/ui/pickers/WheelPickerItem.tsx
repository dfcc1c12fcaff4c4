import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { Typography, useTheme } from '@/app/ui/theme';

interface WheelPickerItemProps {
  title: string;
  index: number;
  position: SharedValue<number>;
  itemHeight: number;
  /** Rows between the selected one and the edge of the wheel. */
  reach: number;
  alignItems: 'center' | 'flex-start' | 'flex-end';
  textStyle?: StyleProp<TextStyle>;
}

/** One row of the drum. Remembered: all that moves in it moves on the UI thread. */
export const WheelPickerItem = memo(function WheelPickerItem({
  title,
  index,
  position,
  itemHeight,
  reach,
  alignItems,
  textStyle,
}: WheelPickerItemProps) {
  const colors = useTheme();

  const drumStyle = useAnimatedStyle(() => {
    const rows = index - position.get();
    const turn = Math.min(Math.max(rows / reach, -1), 1);
    const bulge = (Math.sin(Math.PI * turn) * itemHeight) / 5;
    return {
      opacity: interpolate(
        Math.abs(rows),
        [0, 0.6, 1, reach],
        [1, 0.75, 0.66, 0],
        Extrapolation.CLAMP,
      ),
      transform: [
        { perspective: 1000 },
        { translateY: rows * itemHeight + bulge },
        { rotateX: `${-turn * 70}deg` },
        { scale: 1 - 0.4 * Math.abs(turn) },
      ],
    };
  });

  return (
    <Animated.View style={[styles.row, { height: itemHeight, alignItems }, drumStyle]}>
      <Animated.Text
        numberOfLines={1}
        maxFontSizeMultiplier={LARGEST}
        style={[styles.title, { color: colors.text }, textStyle]}
      >
        {title}
      </Animated.Text>
    </Animated.View>
  );
});

/** A larger number would reach beyond its row. */
const LARGEST = 1.2;
const { fontSize = 28, lineHeight = 34 } = Typography.Rounded28Bold;

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, justifyContent: 'center' },
  title: {
    ...Typography.Rounded28Bold,
    fontSize: Math.min(fontSize, 28 * LARGEST),
    lineHeight: Math.min(lineHeight, 34 * LARGEST),
  },
});
