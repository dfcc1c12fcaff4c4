import { HyphenatedText, type HyphenatedTextProps } from './HyphenatedText';
import { useTitleCase } from './titleCase';

/** A dish's name, written alike everywhere. */
export function DishName({ style, ...props }: HyphenatedTextProps) {
  return <HyphenatedText {...props} style={[{ textTransform: useTitleCase() }, style]} />;
}
