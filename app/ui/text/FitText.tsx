import { AutoSizeText, type SizedTextProps } from './AutoSizeText';

/** One line of text that becomes smaller where it has too little room. */
export const FitText = (props: Omit<SizedTextProps, 'reservedWidth' | 'charWidth'>) => (
  <AutoSizeText {...props} numberOfLines={1} adjustsFontSizeToFit />
);
