import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { FitText, AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

interface WheelPickerItemProps {
  title: string;
  index: number;
  position: SharedValue<number>;
  itemHeight: number;
  /** Number of rows between the selected one and the edge. */
  rowsPerSide: number;
  alignItems: 'center' | 'flex-start' | 'flex-end';
  textStyle?: StyleProp<TextStyle>;
  adjustsFontSizeToFit: boolean;
}

/** Memoized: the wheel's animation runs on the UI thread without re-rendering its rows. */
export const WheelPickerItem = memo(function WheelPickerItem({
  title,
  index,
  position,
  itemHeight,
  rowsPerSide,
  alignItems,
  textStyle,
  adjustsFontSizeToFit,
}: WheelPickerItemProps) {
  const colors = useTheme();
  // `FitText` measures its text, which is too slow for wheels of numbers, and these always fit.
  const Title = adjustsFontSizeToFit ? FitText : AutoSizeText;

  const drumStyle = useAnimatedStyle(() => {
    const rows = index - position.get();
    const rotation = Math.min(Math.max(rows / rowsPerSide, -1), 1);
    // Spreads the rows between the centre and the edges, as on a cylinder.
    const bulge = (Math.sin(Math.PI * rotation) * itemHeight) / 5;
    return {
      opacity: interpolate(
        Math.abs(rows),
        [0, 0.6, 1, rowsPerSide],
        [1, 0.75, 0.66, 0],
        Extrapolation.CLAMP,
      ),
      transform: [
        { perspective: 1000 },
        { translateY: rows * itemHeight + bulge },
        { rotateX: `${-rotation * 70}deg` },
        { scale: 1 - 0.4 * Math.abs(rotation) },
      ],
    };
  });

  return (
    <Animated.View
      style={[
        styles.row,
        { height: itemHeight, alignItems, transformOrigin: ORIGINS[alignItems] },
        drumStyle,
      ]}
    >
      <Title
        numberOfLines={1}
        maxFontScale={MAX_FONT_SCALE}
        style={[Typography.Rounded28Bold, { color: colors.text }, textStyle]}
      >
        {title}
      </Title>
    </Animated.View>
  );
});

/** Larger text would exceed the height of a row. */
export const MAX_FONT_SCALE = 1.2;

/** Keeps the text aligned while it scales. */
const ORIGINS = { center: 'center', 'flex-start': 'left', 'flex-end': 'right' };

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, justifyContent: 'center' },
});
