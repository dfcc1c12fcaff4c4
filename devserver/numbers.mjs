/** Parses "one 1, two 2" as pairs. */
export const parseNumbers = text =>
  text
    .trim()
    .split(/\s*,\s*/)
    .map(entry => {
      const [, word, number] = /^(.+) (\S+)$/.exec(entry);
      return [word, Number(number)];
    });

export const NUMBERS = parseNumbers(`
one 1, two 2, three 3, four 4, five 5, six 6, seven 7, eight 8, nine 9, ten 10, eleven 11, twelve 12, fifteen 15,
twenty 20, thirty 30, forty 40, fifty 50, sixty 60, seventy 70, eighty 80, ninety 90, hundred 100, thousand 1000, ten thousand 10000,
couple 2, few 3, dozen 12, and a half 0.5, and a quarter 0.25, one and a half 1.5,
two hundred 200, two hundred and fifty 250, one hundred and fifty 150, three hundred 300, five hundred 500`);

export function parseNumber(text) {
  const [numerator, denominator] = text.replace(/\s/g, '').split('/').map(Number);
  if (denominator) return numerator / denominator;
  // "1,000" is a thousand, "0,250" a quarter.
  if (/^[1-9]\d{0,2}([.,]\d{3})+$/.test(text)) return Number(text.replace(/[.,]/g, ''));
  return Number(text.replace(/\s/g, '').replace(',', '.')) || 0;
}

/** "Twenty five" and "2 1/2" are added, "two hundred" and "half a dozen" multiplied. */
export const combineNumbers = (first, second) =>
  first === undefined ? second : second < first ? first + second : first * second;
