import { StyleSheet, Text, useWindowDimensions } from 'react-native';
import { IS_PLAIN_TEXT_LABELLED } from '@/platform/device/textLabel';
import { hyphenate } from './hyphenate';
import { type AutoSizeTextProps } from './AutoSizeText';
import { useAutoSizeStyle, WIDEST } from './useAutoSizeStyle';

export interface HyphenatedTextProps extends Omit<
  AutoSizeTextProps,
  'reservedWidth' | 'charWidth'
> {
  children?: string;
  /** How wide its lines are; without it nearly the window. */
  room?: number;
}

/** Of its size, and a little more than usual. */
function getLetterWidth(text: string, isUppercase: boolean) {
  // Arabic has none.
  const hasCapitals = text.toUpperCase() !== text.toLowerCase();
  return isUppercase && hasCapitals ? 0.74 : 0.62;
}

const MARGINS = 64;

/** A text that wraps, and whose words end a line with a hyphen where they are too long for one. */
export function HyphenatedText({
  children = '',
  room,
  maxFontScale,
  style,
  ...props
}: HyphenatedTextProps) {
  const { width, fontScale } = useWindowDimensions();
  const line = room ?? width - MARGINS;
  const { fontSize = 14, textTransform } =
    StyleSheet.flatten(useAutoSizeStyle({ maxFontScale })(style)) ?? {};
  const charWidth = getLetterWidth(children, textTransform === 'uppercase');
  const text = hyphenate(children, line / (fontSize * charWidth * fontScale));
  // What can't be parted, as Arabic words can't, becomes small enough for its line.
  const size = useAutoSizeStyle({
    maxFontScale,
    charWidth,
    reservedWidth: Math.min(width, WIDEST) - line,
  });

  // Screen readers would pronounce a word with soft hyphens in pieces.
  const hasLabel = text !== children && (IS_PLAIN_TEXT_LABELLED || !!props.accessibilityRole);

  return (
    <Text
      accessibilityLabel={hasLabel ? children : undefined}
      {...props}
      // Otherwise Android passes over the places where a word may part.
      android_hyphenationFrequency="normal"
      style={size(style, text)}
    >
      {text}
    </Text>
  );
}
