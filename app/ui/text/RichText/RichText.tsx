import { type Ref } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { fillPlaceholders, splitRuns } from './runs';

interface RichTextProps extends Omit<TextProps, 'children'> {
  ref?: Ref<Text>;
  /** A translated text with paired tags, as in `Describe <bold>the duration</bold>`. */
  text: string;
  /** How to draw the words of each tag. */
  tags: Record<string, StyleProp<TextStyle>>;
  /** Values for placeholders that the translation left open. Tags in them are shown as typed. */
  values?: Record<string, string | number>;
}

/** Draws a translated text whose tagged words have a style of their own. */
export function RichText({ text, tags, values = {}, ...textProps }: RichTextProps) {
  return (
    <Text {...textProps}>
      {splitRuns(text).map(({ tag, text: words }, at) => (
        <Text key={at} style={tag && tags[tag]}>
          {fillPlaceholders(words, values)}
        </Text>
      ))}
    </Text>
  );
}
