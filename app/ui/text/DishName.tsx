import { LongText, type LongTextProps } from './LongText';
import { useTitleCase } from './titleCase';

/** A dish's name, written alike everywhere. */
export function DishName({ style, ...props }: LongTextProps) {
  return <LongText {...props} style={[{ textTransform: useTitleCase() }, style]} />;
}
