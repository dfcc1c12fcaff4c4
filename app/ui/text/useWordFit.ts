import { type TextStyle, useWindowDimensions } from 'react-native';

/** How wide a letter is on average, in font sizes. */
const BOLD_LETTER = 0.68;
export const MEDIUM_LETTER = 0.62;

/** A soft hyphen may end a line, and Thai, Chinese, Japanese and Korean lines may end within a word. */
const WORD = /[^\s\u00ad\-–—/\u0e00-\u0e7f\u3000-\ud7af]+/g;

/** A browser shows the app in a column that is no wider. */
const WIDEST = 480;

/** A capital takes the room of so many letters. */
const CAPITAL = 1.2;

/** Arabic and Hebrew have none. */
const isInCapitals = (word: string) => word === word.toUpperCase() && word !== word.toLowerCase();

const getLength = (word: string) => word.length * (isInCapitals(word) ? CAPITAL : 1);

const getLongest = (text: string) => Math.max(1, ...(text.match(WORD) ?? []).map(getLength));

/** The style of a large text in one of some columns, smaller where its longest word would else break. */
export function useWordFit(
  style: TextStyle,
  text: string,
  margins = 32,
  columns = 1,
  letter = BOLD_LETTER,
): TextStyle {
  const { width, fontScale } = useWindowDimensions();
  const { fontSize = 17, lineHeight = 22 } = style;
  const room = (Math.min(width, WIDEST) - margins) / columns;
  const wanted = fontScale * fontSize * letter * getLongest(text);
  const share = Math.min(1, room / wanted);
  return { ...style, fontSize: share * fontSize, lineHeight: share * lineHeight };
}
