import { useContext } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions } from 'react-native';
import { rootFontScale } from '@/platform/device/rootFontScale';
import { UnscaledTexts } from './useFontScale';

export interface SizeLimits {
  /** At most so many times its usual size, in a place that doesn't grow. */
  maxFontScale?: number;
  /** What the window has beside its lines, if more than a page's margins: in the rest no word breaks. */
  reservedWidth?: number;
  /** How wide its letters are on average, in font sizes: those of titles as a rule. */
  charWidth?: number;
}

/** A soft hyphen may end a line, and Thai, Chinese, Japanese and Korean lines may end within a word. */
const WORD = /[^\s\u00ad\-–—/\u0e00-\u0e7f\u3000-\ud7af]+/g;

/** A browser shows the app in a column that is no wider. */
export const WIDEST = 480;

/** A capital takes the room of so many letters. */
const CAPITAL = 1.2;

/** Arabic and Hebrew have none. */
const isInCapitals = (word: string) => word === word.toUpperCase() && word !== word.toLowerCase();

const getLength = (word: string) => word.length * (isInCapitals(word) ? CAPITAL : 1);

const getLongest = (text: string) => Math.max(1, ...(text.match(WORD) ?? []).map(getLength));

/**
 * Gives a text the size that its place has room for. `AutoSizeText` and its like do it by themselves; this
 * is for what else shows a text, as a field does.
 */
export function useAutoSizeStyle({
  maxFontScale = Infinity,
  reservedWidth = 32,
  columns = 1,
  charWidth = 0.68,
}: SizeLimits & { columns?: number }) {
  const { width, fontScale } = useWindowDimensions();
  const most = (useContext(UnscaledTexts) ? 1 : maxFontScale) / (fontScale * rootFontScale);
  const room = (Math.min(width, WIDEST) - reservedWidth) / columns;

  return (style: StyleProp<TextStyle>, words = ''): StyleProp<TextStyle> => {
    const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
    if (!fontSize) return style;
    const wanted = fontScale * fontSize * charWidth * getLongest(words);
    const share = Math.min(1, most, room / wanted);
    if (share === 1) return style;
    return [style, { fontSize: share * fontSize, lineHeight: lineHeight && share * lineHeight }];
  };
}
