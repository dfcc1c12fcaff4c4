import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { EdgeFade } from './EdgeFade';
import { useRollingDigit } from './useRollingDigit';

interface AnimatedDigitProps {
  /** 0 for the ones, 1 for the tens, and so on. */
  index: number;
  count: SharedValue<number>;
  width: number;
  height: number;
  color: string;
  fontSize: number;
  textStyle?: StyleProp<TextStyle>;
  fadeColor: string;
}

const DIGITS = Array.from({ length: 10 }, (_, digit) => digit);

/** Strip of digits, one of them visible. Memoized: a new count moves it without a render. */
export const AnimatedDigit = memo(function AnimatedDigit({
  index,
  count,
  width,
  height,
  color,
  fontSize,
  textStyle,
  fadeColor,
}: AnimatedDigitProps) {
  const { columnStyle, stripStyle, fadeStyle } = useRollingDigit({ count, index, width, height });

  return (
    <Animated.View style={[styles.column, { height }, columnStyle]}>
      <EdgeFade width={width} height={height} color={fadeColor} bandStyle={fadeStyle}>
        <Animated.View style={[{ width }, stripStyle]}>
          {DIGITS.map(digit => (
            <Text
              key={digit}
              allowFontScaling={false}
              style={[{ color }, textStyle, styles.digit, { fontSize, height, lineHeight: height }]}
            >
              {digit}
            </Text>
          ))}
        </Animated.View>
      </EdgeFade>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  column: { overflow: 'hidden' },
  digit: { textAlign: 'center', includeFontPadding: false },
});
