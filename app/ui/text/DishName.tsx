import { HyphenatedText, type HyphenatedTextProps } from './HyphenatedText';
import { useTitleCase } from './titleCase';

/** Name of a dish in the app's capitalization. */
export function DishName({ style, ...props }: HyphenatedTextProps) {
  return <HyphenatedText {...props} style={[{ textTransform: useTitleCase() }, style]} />;
}
