import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AutoSizeText, useFontScale } from '@/app/ui/text';
import { Typography } from '@/app/ui/theme';

/** Limited, since the number next to it doesn't scale. */
const MAX_FONT_SCALE = 1.4;

/** In Inter, the font of these texts, the baseline is 0.363 em below the middle of the line. */
const getSpaceBelowBaseline = ({ fontSize = 0, lineHeight = 0 }: TextStyle) =>
  lineHeight / 2 - 0.363 * fontSize;

/** Text after an `AnimatedCount` in `HugeTitle40Bold`, aligned to its baseline. */
export function AnimatedCountSuffix({
  children,
  style,
}: {
  children: string;
  style: StyleProp<TextStyle>;
}) {
  const scale = Math.min(useFontScale(), MAX_FONT_SCALE);
  const marginBottom =
    getSpaceBelowBaseline(Typography.HugeTitle40Bold) -
    scale * getSpaceBelowBaseline(StyleSheet.flatten(style));

  return (
    <AutoSizeText maxFontScale={MAX_FONT_SCALE} style={[style, { marginBottom }]}>
      {children}
    </AutoSizeText>
  );
}
