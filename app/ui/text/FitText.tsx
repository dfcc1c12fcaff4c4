import { Text, type TextProps } from 'react-native';

/** One line of text that becomes smaller where it has too little room. */
export const FitText = (props: TextProps) => (
  <Text {...props} numberOfLines={1} adjustsFontSizeToFit />
);
