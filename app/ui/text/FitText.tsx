import { AutoSizeText, type AutoSizeTextProps } from './AutoSizeText';

/** One line of text that becomes smaller where it has too little room. */
export const FitText = (props: Omit<AutoSizeTextProps, 'reservedWidth' | 'charWidth'>) => (
  <AutoSizeText {...props} numberOfLines={1} adjustsFontSizeToFit />
);
