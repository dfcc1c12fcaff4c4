import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { RichText } from '@/app/ui/text/RichText/RichText';
import { withoutTags } from '@/app/ui/text/RichText/runs';
import { useWordFit } from '@/app/ui/text/useWordFit';
import { useTheme } from '@/app/ui/theme';
import { useTitleFocus } from './useTitleFocus';

interface HeadingProps {
  /** May hold words in `<highlight>`. */
  text: string;
  style: TextStyle;
  highlight?: StyleProp<TextStyle>;
  /** What is free beside it, on both sides together. */
  margins?: number;
}

/** The title of a flow's page. However large its letters, its words stay whole. */
export function Heading({ text, style, highlight, margins }: HeadingProps) {
  const colors = useTheme();
  const fitting = useWordFit(style, withoutTags(text), margins);

  return (
    <RichText
      ref={useTitleFocus()}
      accessible
      accessibilityRole="header"
      text={text}
      tags={{ highlight }}
      style={[styles.heading, { color: colors.text }, fitting]}
    />
  );
}

const styles = StyleSheet.create({ heading: { alignSelf: 'stretch', textAlign: 'center' } });
