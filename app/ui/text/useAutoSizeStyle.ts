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

/** Text without line break opportunities. Thai, Chinese, Japanese and Korean can break anywhere. */
const WORD = /[^\s\u00ad\-–—/\u0e00-\u0e7f\u3000-\ud7af]+/g;

/** Maximum width of the app in browsers. */
export const MAX_APP_WIDTH = 480;

/** Width of an uppercase letter, relative to a lowercase one. */
const UPPERCASE_WIDTH = 1.2;

// Scripts without case, such as Arabic and Hebrew, don't count as uppercase.
const isUppercase = (word: string) => word === word.toUpperCase() && word !== word.toLowerCase();

const getLength = (word: string) => word.length * (isUppercase(word) ? UPPERCASE_WIDTH : 1);

const getLongestWordLength = (text: string) =>
  Math.max(1, ...(text.match(WORD) ?? []).map(getLength));

/** Fits a text style to the available width, where `AutoSizeText` can't be used, as for inputs. */
export function useAutoSizeStyle({
  maxFontScale = Infinity,
  reservedWidth = 32,
  columns = 1,
  charWidth = 0.68,
}: AutoSizeOptions & { columns?: number }) {
  const { width, fontScale } = useWindowDimensions();
  // Both scales are applied anyway: `fontScale` by React Native, `rootFontScale` by `Typography`.
  const maxScale =
    (useContext(UnscaledTextContext) ? 1 : maxFontScale) / (fontScale * rootFontScale);
  const availableWidth = (Math.min(width, MAX_APP_WIDTH) - reservedWidth) / columns;

  return (style: StyleProp<TextStyle>, text = ''): StyleProp<TextStyle> => {
    const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
    if (!fontSize) return style;
    const requiredWidth = fontScale * fontSize * charWidth * getLongestWordLength(text);
    const scale = Math.min(1, maxScale, availableWidth / requiredWidth);
    if (scale === 1) return style;
    return [style, { fontSize: scale * fontSize, lineHeight: lineHeight && scale * lineHeight }];
  };
}
