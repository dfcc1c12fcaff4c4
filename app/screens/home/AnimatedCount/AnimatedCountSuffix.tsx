import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AutoSizeText, useFontScale } from '@/app/ui/text';
import { Typography } from '@/app/ui/theme';

/** Limited, since the number next to it doesn't scale. */
const MAX_FONT_SCALE = 1.4;

/** Returns the distance between the baseline and the bottom of a line. */
const getBaseline = ({ fontSize = 0, lineHeight = 0 }: TextStyle) =>
  lineHeight / 2 - 0.363 * fontSize;

/** Text after an `AnimatedCount`, aligned to its baseline at any font size. */
export function AnimatedCountSuffix({
  children,
  style,
}: {
  children: string;
  style: StyleProp<TextStyle>;
}) {
  const scale = Math.min(useFontScale(), MAX_FONT_SCALE);
  const marginBottom =
    getBaseline(Typography.HugeTitle40Bold) - scale * getBaseline(StyleSheet.flatten(style));

  return (
    <AutoSizeText maxFontScale={MAX_FONT_SCALE} style={[style, { marginBottom }]}>
      {children}
    </AutoSizeText>
  );
}
