import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AutoSizeText, useFontScale } from '@/app/ui/text';
import { Typography } from '@/app/ui/theme';

/** The number beside it doesn't grow at all. */
const LARGEST = 1.4;

/** How high a line's letters stand above its end: fonts sit a little below the middle. */
const getBaseline = ({ fontSize = 0, lineHeight = 0 }: TextStyle) =>
  lineHeight / 2 - 0.363 * fontSize;

/** What follows a large rolling number, and stands on the same line whatever the size of texts. */
export function AnimatedCountSuffix({
  children,
  style,
}: {
  children: string;
  style: StyleProp<TextStyle>;
}) {
  const scale = Math.min(useFontScale(), LARGEST);
  const marginBottom =
    getBaseline(Typography.HugeTitle40Bold) - scale * getBaseline(StyleSheet.flatten(style));

  return (
    <AutoSizeText maxFontScale={LARGEST} style={[style, { marginBottom }]}>
      {children}
    </AutoSizeText>
  );
}
