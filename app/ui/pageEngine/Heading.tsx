import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { RichText } from '@/app/ui/text';
import { useTheme } from '@/app/ui/theme';
import { useTitleFocus } from './useTitleFocus';

interface HeadingProps {
  /** Words in `<highlight>` get the `highlight` style. */
  text: string;
  style: TextStyle;
  highlight?: StyleProp<TextStyle>;
  /** Total horizontal space that the text can't use. */
  reservedWidth?: number;
}

/** Title of a page. Shrinks until its longest word fits. */
export function Heading({ text, style, highlight, reservedWidth }: HeadingProps) {
  const colors = useTheme();

  return (
    <RichText
      ref={useTitleFocus()}
      accessible
      accessibilityRole="header"
      reservedWidth={reservedWidth}
      text={text}
      tags={{ highlight }}
      style={[styles.heading, { color: colors.text }, style]}
    />
  );
}

const styles = StyleSheet.create({ heading: { alignSelf: 'stretch', textAlign: 'center' } });
