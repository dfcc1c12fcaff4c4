import { type StyleProp, Text, type TextStyle } from 'react-native';
import { AutoSizeText, type AutoSizeTextProps } from '../AutoSizeText';
import { fillPlaceholders, parseTags } from './parseTags';

interface RichTextProps extends Omit<AutoSizeTextProps, 'children'> {
  /** Translation with paired tags, such as `Describe <bold>the duration</bold>`. */
  text: string;
  /** Style for each tag. */
  tags: Record<string, StyleProp<TextStyle>>;
  /** Values for placeholders that weren't filled by `t`. Tags in them aren't parsed. */
  values?: Record<string, string | number>;
}

/** Renders a translation whose tagged parts have their own style. */
export function RichText({ text, tags, values = {}, ...textProps }: RichTextProps) {
  return (
    <AutoSizeText {...textProps}>
      {parseTags(text).map(({ tag, text: content }, index) => (
        <Text key={index} style={tag && tags[tag]}>
          {fillPlaceholders(content, values)}
        </Text>
      ))}
    </AutoSizeText>
  );
}
