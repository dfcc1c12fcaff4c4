import { Text, type TextProps } from 'react-native';
import { hyphenate } from './hyphenate';
import { useTitleCase } from './titleCase';
import { useTextScale } from './useTextScale';

/** A dish's name, written alike everywhere. Its long words may end a line with a hyphen. */
export function DishName({ children, style, ...props }: TextProps & { children?: string }) {
  const textTransform = useTitleCase();

  return (
    // Otherwise Android passes over the places where a word may part.
    <Text {...props} android_hyphenationFrequency="normal" style={[{ textTransform }, style]}>
      {hyphenate(children, useTextScale())}
    </Text>
  );
}
