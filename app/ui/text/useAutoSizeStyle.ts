import { useContext } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions } from 'react-native';
import { rootFontScale } from '@/platform/device/rootFontScale';
import { UnscaledTextContext } from './useFontScale';

export interface AutoSizeOptions {
  /** Maximum font scale, for layouts with a fixed size. */
  maxFontScale?: number;
  /** Width in points that the text can't use. Its longest word shrinks to fit the rest. */
  reservedWidth?: number;
  /** Average character width in ems. The default suits titles. */
  charWidth?: number;
}

/**
 * Text without line break opportunities. Thai, Chinese, Japanese and Korean can break anywhere,
 * except in katakana, which is used for words such as “ヨーグルト” (yoghurt).
 */
const WORD = /[^\s\u00ad\-–—\u0e00-\u0e7f\u3000-\ud7af]+|[ァ-ヺー]+/g;

/** Smaller text is hard to read, so it wraps or is truncated instead of shrinking further. */
export const MIN_FONT_SIZE = 10;

/** Widths relative to a lowercase letter. */
const UPPERCASE_WIDTH = 1.2;
const KATAKANA_WIDTH = 1.65;

// Scripts without case, such as Arabic and Hebrew, don't count as uppercase.
const isUppercase = (word: string) => word === word.toUpperCase() && word !== word.toLowerCase();

function getLength(word: string) {
  if (/^[ァ-ヺー]/.test(word)) return word.length * KATAKANA_WIDTH;
  return word.length * (isUppercase(word) ? UPPERCASE_WIDTH : 1);
}

const getLongestWordLength = (text: string) =>
  Math.max(1, ...(text.match(WORD) ?? []).map(getLength));

/** Fits a text style to the available width, where `AutoSizeText` can't be used, as for inputs. */
export function useAutoSizeStyle({
  maxFontScale = Infinity,
  reservedWidth = 32,
  availableWidth,
  charWidth = 0.68,
}: AutoSizeOptions & { /** Replaces `reservedWidth`. */ availableWidth?: number }) {
  const { width, fontScale } = useWindowDimensions();
  // Both scales are applied anyway: `fontScale` by React Native, `rootFontScale` by `Typography`.
  const maxScale =
    (useContext(UnscaledTextContext) ? 1 : maxFontScale) / (fontScale * rootFontScale);
  const lineWidth = availableWidth ?? width - reservedWidth;

  return (style: StyleProp<TextStyle>, text = ''): StyleProp<TextStyle> => {
    const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
    if (!fontSize) return style;
    const scaledSize = fontScale * fontSize;
    const requiredWidth = scaledSize * charWidth * getLongestWordLength(text);
    const fittingScale = Math.min(maxScale, lineWidth / requiredWidth);
    const scale = Math.min(1, Math.max(fittingScale, MIN_FONT_SIZE / scaledSize));
    if (scale === 1) return style;
    return [style, { fontSize: scale * fontSize, lineHeight: lineHeight && scale * lineHeight }];
  };
}
