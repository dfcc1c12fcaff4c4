import { type StyleProp, Text, type TextStyle } from 'react-native';
import { AutoSizeText, type AutoSizeTextProps } from '../AutoSizeText';
import { fillPlaceholders, parseTags } from './runs';

interface RichTextProps extends Omit<AutoSizeTextProps, 'children'> {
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
    <AutoSizeText {...textProps}>
      {parseTags(text).map(({ tag, text: words }, index) => (
        <Text key={index} style={tag && tags[tag]}>
          {fillPlaceholders(words, values)}
        </Text>
      ))}
    </AutoSizeText>
  );
}
