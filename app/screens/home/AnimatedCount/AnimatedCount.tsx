import { Fragment, useEffect } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { leftToRight } from '@/app/ui/theme';
import { AnimatedDigit } from './AnimatedDigit';

interface AnimatedCountProps {
  value: number;
  maxDigits?: number;
  fontSize?: number;
  color?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Height of the line, and of each digit in it. */
  textHeight?: number;
  /** Background color into which moving digits fade on Android. Other platforms use a mask. */
  androidFadeColor?: string;
  groupThousands?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Relative to the font size. */
const DIGIT_WIDTH = 0.61;

const isAnimatable = (value: number, maxDigits: number) =>
  Number.isInteger(value) && value <= 10 ** maxDigits - 1;

/** Rolling number. Hidden from screen readers: the parent needs a label with the number. */
export function AnimatedCount({
  value,
  maxDigits = 4,
  fontSize = 17,
  color = '#000000',
  textStyle,
  textHeight = Math.ceil(fontSize * 1.3),
  androidFadeColor = '#FFFFFF',
  groupThousands = false,
  style,
}: AnimatedCountProps) {
  const count = useSharedValue(value);
  const digitsCount = Math.max(1, Math.round(maxDigits));
  const isAnimated = isAnimatable(value, digitsCount);
  const baseStyle = [{ color }, textStyle, { fontSize, lineHeight: textHeight }];

  useEffect(() => {
    if (isAnimated) count.set(value);
  }, [isAnimated, count, value]);

  if (!isAnimated) {
    return (
      <Text allowFontScaling={false} numberOfLines={1} style={baseStyle}>
        {Number.isFinite(value) ? value : 0}
      </Text>
    );
  }

  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[styles.row, leftToRight, style]}
    >
      {Array.from({ length: digitsCount }, (_, index) => (
        <Fragment key={index}>
          {groupThousands && index > 0 && index % 3 === 0 && Math.abs(value) >= 10 ** index && (
            <Text allowFontScaling={false} style={baseStyle}>
              {' '}
            </Text>
          )}
          <AnimatedDigit
            index={index}
            count={count}
            height={textHeight}
            width={Math.ceil(fontSize * DIGIT_WIDTH)}
            color={color}
            fontSize={fontSize}
            textStyle={textStyle}
            fadeColor={androidFadeColor}
          />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // The first child is the last digit.
  row: { flexDirection: 'row-reverse' },
});
