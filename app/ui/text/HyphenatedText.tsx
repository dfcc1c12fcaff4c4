import { StyleSheet, Text, useWindowDimensions } from 'react-native';
import { IS_PLAIN_TEXT_LABELLED } from '@/platform/device/textLabel';
import { hyphenate } from './hyphenate';
import { type AutoSizeTextProps } from './AutoSizeText';
import { useAutoSizeStyle } from './useAutoSizeStyle';

export interface HyphenatedTextProps extends Omit<
  AutoSizeTextProps,
  'reservedWidth' | 'charWidth'
> {
  children?: string;
  /** Available width. Defaults to the window's width minus the usual margins. */
  availableWidth?: number;
}

/** Average character width in ems, slightly overestimated. */
function getCharWidth(text: string, isUppercase: boolean) {
  // Scripts such as Arabic have no uppercase.
  const hasUppercase = text.toUpperCase() !== text.toLowerCase();
  return isUppercase && hasUppercase ? 0.74 : 0.62;
}

const MARGINS = 64;

/** Text whose long words are hyphenated, or shrunk where that isn't possible. */
export function HyphenatedText({
  children = '',
  availableWidth,
  maxFontScale,
  style,
  ...props
}: HyphenatedTextProps) {
  const { width, fontScale } = useWindowDimensions();
  const lineWidth = availableWidth ?? width - MARGINS;
  const { fontSize = 14, textTransform } =
    StyleSheet.flatten(useAutoSizeStyle({ maxFontScale })(style)) ?? {};
  const charWidth = getCharWidth(children, textTransform === 'uppercase');
  const text = hyphenate(children, lineWidth / (fontSize * charWidth * fontScale));
  // Shrinks words that can't be hyphenated, such as Arabic ones.
  const autoSize = useAutoSizeStyle({ maxFontScale, charWidth, availableWidth: lineWidth });

  // Screen readers would read a word with soft hyphens in fragments.
  const label = children.replaceAll('\u00ad', '');
  const hasLabel = text !== label && (IS_PLAIN_TEXT_LABELLED || !!props.accessibilityRole);

  return (
    <Text
      accessibilityLabel={hasLabel ? label : undefined}
      {...props}
      // Required for Android to break words at soft hyphens.
      android_hyphenationFrequency="normal"
      style={autoSize(style, text)}
    >
      {text}
    </Text>
  );
}
