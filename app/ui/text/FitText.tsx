import { SizedText, type SizedTextProps } from './SizedText';

/** One line of text that becomes smaller where it has too little room. */
export const FitText = (props: Omit<SizedTextProps, 'beside' | 'letter'>) => (
  <SizedText {...props} numberOfLines={1} adjustsFontSizeToFit />
);
