import { HyphenatedText, type LongTextProps } from './HyphenatedText';
import { useTitleCase } from './titleCase';

/** A dish's name, written alike everywhere. */
export function DishName({ style, ...props }: LongTextProps) {
  return <HyphenatedText {...props} style={[{ textTransform: useTitleCase() }, style]} />;
}
