import { Text, type TextProps } from 'react-native';
import { hyphenate } from './hyphenate';

/** A dish's name, whose long words may end a line with a hyphen. */
export const DishName = ({ children, ...props }: TextProps & { children?: string }) => (
  // Otherwise Android passes over the places where a word may part.
  <Text {...props} android_hyphenationFrequency="normal">
    {hyphenate(children)}
  </Text>
);
