import { AutoSizeText, type AutoSizeTextProps } from './AutoSizeText';

/** Single line of text that shrinks to fit. */
export const FitText = (props: Omit<AutoSizeTextProps, 'reservedWidth' | 'charWidth'>) => (
  <AutoSizeText {...props} numberOfLines={1} adjustsFontSizeToFit />
);
