import { type Ref } from 'react';
import { StyleSheet, Text, type TextProps, useWindowDimensions } from 'react-native';
import { hyphenate } from './hyphenate';

export interface LongTextProps extends TextProps {
  ref?: Ref<Text>;
  children?: string;
  /** How wide its lines are; without it nearly the window. */
  room?: number;
}

/** Of its size, and a little more than usual. */
const LETTER_WIDTH = 0.62;

const MARGINS = 64;

/** A text that wraps, and whose words end a line with a hyphen where they are too long for one. */
export function LongText({ children, room, style, ...props }: LongTextProps) {
  const { width, fontScale } = useWindowDimensions();
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};
  const letters = (room ?? width - MARGINS) / (fontSize * LETTER_WIDTH * fontScale);

  return (
    // Otherwise Android passes over the places where a word may part.
    <Text {...props} android_hyphenationFrequency="normal" style={style}>
      {hyphenate(children, letters)}
    </Text>
  );
}
