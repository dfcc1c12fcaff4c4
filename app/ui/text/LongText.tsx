import { StyleSheet, Text, useWindowDimensions } from 'react-native';
import { hyphenate } from './hyphenate';
import { type SizedTextProps } from './SizedText';
import { useTextSize } from './useTextSize';

export interface LongTextProps extends Omit<SizedTextProps, 'beside' | 'letter'> {
  children?: string;
  /** How wide its lines are; without it nearly the window. */
  room?: number;
}

/** Of its size, and a little more than usual. */
const LETTER_WIDTH = 0.62;
const CAPITAL_WIDTH = 0.74;

const MARGINS = 64;

/** A text that wraps, and whose words end a line with a hyphen where they are too long for one. */
export function LongText({ children, room, largest, style, ...props }: LongTextProps) {
  const { width, fontScale } = useWindowDimensions();
  const sized = useTextSize({ largest })(style);
  const { fontSize = 14, textTransform } = StyleSheet.flatten(sized) ?? {};
  const letterWidth = textTransform === 'uppercase' ? CAPITAL_WIDTH : LETTER_WIDTH;
  const letters = (room ?? width - MARGINS) / (fontSize * letterWidth * fontScale);

  return (
    // Otherwise Android passes over the places where a word may part.
    <Text {...props} android_hyphenationFrequency="normal" style={sized}>
      {hyphenate(children, letters)}
    </Text>
  );
}
