import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { RichText } from '@/app/ui/text';
import { useTheme } from '@/app/ui/theme';
import { useTitleFocus } from './useTitleFocus';

interface HeadingProps {
  /** May hold words in `<highlight>`. */
  text: string;
  style: TextStyle;
  highlight?: StyleProp<TextStyle>;
  /** What is free beside it, on both sides together. */
  reservedWidth?: number;
}

/** The title of a flow's page. However large its letters, its words stay whole. */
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
