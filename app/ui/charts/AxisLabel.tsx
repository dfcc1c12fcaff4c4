import { StyleSheet, Text, type TextProps } from 'react-native';
import { Typography } from '@/app/ui/theme';

const SIZE = 11;
/** More, and neighbours would touch. What a point says in large text, its tooltip does. */
const LARGEST = 1.2;

export const AxisLabel = ({ style, ...props }: TextProps) => (
  <Text
    {...props}
    numberOfLines={1}
    maxFontSizeMultiplier={LARGEST}
    style={[styles.label, style]}
  />
);

const { fontSize = SIZE } = Typography.Rounded11Medium;

const styles = StyleSheet.create({
  label: {
    ...Typography.Rounded11Medium,
    fontSize: Math.min(fontSize, SIZE * LARGEST),
    lineHeight: 14,
  },
});
