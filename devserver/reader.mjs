import { appWordsOf } from './appTexts.mjs';
import { smallWordsOf } from './words.mjs';

const FRACTIONS = { '½': ' 1/2', '¼': ' 1/4', '¾': ' 3/4', '⅓': ' 1/3', '⅔': ' 2/3' };
/** These set no blanks, or hang small words on others: each character is read by itself. */
const BLANKLESS = '[\\p{sc=Han}\\p{sc=Hira}\\p{sc=Kana}\\p{sc=Hang}\\p{sc=Thai}ー]';
const TOKEN = new RegExp(
  [
    '\\d+ ?/ ?\\d+|\\d+(?:[.,:]\\d+)*',
    `${BLANKLESS}\\p{M}*`,
    `(?:(?!${BLANKLESS})[\\p{L}\\p{M}])+`,
    '[,;:()&+%、，。]',
  ].join('|'),
  'gu',
);

/** What is left of a word without its ending, by language; folded as `fold` does. */
const ENDINGS = {
  ru: /(?:ами|ями|ием|ия|ию|ии|ого|его|ому|ему|ыми|ими|ои|еи|ом|ем|ыи|ии|ая|яя|ое|ее|ые|ие|ую|юю|ых|их|ов|ев|ам|ям|ах|ях|[аяоеыиуюь])$/,
  de: /(?:en|er|es|em|e|n|s)$/,
  es: /(?:es|s|e)$/,
  fr: /(?:es|s|e|x)$/,
  it: /[aeiou]$/,
  da: /(?:en|et|er|ar|or|n|e|a)$/,
  pl: /(?:iem|ami|em|ow|ou|[aeiouy])$/,
};
const LIKE = {
  uk: 'ru',
  bg: 'ru',
  sr: 'ru',
  nl: 'de',
  af: 'de',
  es_mx: 'es',
  pt: 'es',
  pt_br: 'es',
  no: 'da',
  sv: 'da',
  cs: 'pl',
  sk: 'pl',
  sl: 'pl',
  lt: 'it',
  lv: 'it',
  ro: 'it',
};

/** One form for singular and plural: "berries" and "berry", "cookies" and "cookie". */
function stemEnglish(word) {
  if (word.length < 4 || /(ss|us)$/.test(word)) return word;
  if (word.length > 4 && /ies?$/.test(word)) return word.replace(/ies?$/, 'y');
  if (/(o|ch|sh|ss|x)es$/.test(word)) return word.slice(0, -2);
  return word.replace(/s$/, '');
}

function stemmerOf(language) {
  const ending = ENDINGS[LIKE[language] ?? language];
  if (!ending) return stemEnglish;
  return word => {
    const stem = word.replace(ending, '');
    return stem.length < 3 ? word : stem;
  };
}

const fold = word =>
  word
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .normalize('NFC')
    .toLowerCase()
    .replace(/œ/g, 'oe')
    .replace(/ß/g, 'ss')
    .replace(/ı/g, 'i');

/** The text as it is read: places in it are counted in this form. */
export const tidy = text =>
  text
    .replace(/[½¼¾⅓⅔]/g, sign => FRACTIONS[sign])
    .replace(/[٠-٩]/g, digit => String(digit.charCodeAt(0) - 0x660))
    .replace(/[！-～]/g, wide => String.fromCharCode(wide.charCodeAt(0) - 0xfee0))
    .normalize('NFC')
    // "And" is written together with the word after it.
    .replace(/(?<!\p{L})[וو](?=\p{L}{3})/gu, '$& ');

const tokenize = text =>
  [...tidy(text).matchAll(TOKEN)].map(({ 0: word, index }) => ({
    word,
    form: fold(word),
    start: index,
    end: index + word.length,
  }));

/** What words mean that change nothing. */
export const NOTHING = 'nothing';

/** Phrases with what they mean; the longest that stands at a place is found there. */
function createIndex(stem) {
  const exact = new Map();
  const stemmed = new Map();
  const names = new Map();
  let longest = 0;
  return {
    nameOf: meaning => names.get(meaning),
    add(phrase, meaning) {
      const forms = tokenize(phrase).map(({ form }) => form);
      const root = forms.map(stem).join(' ');
      exact.set(forms.join(' '), { phrase, meaning });
      if (stemmed.get(root)?.meaning !== meaning) stemmed.set(root, { phrase, meaning });
      if (!names.has(meaning)) names.set(meaning, phrase);
      longest = Math.max(longest, forms.length);
    },
    find(tokens, at) {
      for (let length = Math.min(longest, tokens.length - at); length > 0; length--) {
        const forms = tokens.slice(at, at + length).map(({ form }) => form);
        const isExact = exact.has(forms.join(' '));
        const found = isExact ? exact.get(forms.join(' ')) : stemmed.get(forms.map(stem).join(' '));
        if (found) return { length, isExact, ...found };
      }
      return undefined;
    },
  };
}

/**
 * Makes what reads texts in any of the app's languages.
 *
 * @template Meaning
 * @param {[string, Meaning][]} vocabulary English phrases and what they mean
 * @returns {(text: string, language?: string) => Part<Meaning>[]}
 *
 * @template Meaning
 * @typedef {{ word: string, start: number, end: number, number?: string, meaning?: Meaning,
 *   isExact?: boolean, phrase?: string, name?: string }} Part `phrase` is what is known here, `name` the first of
 *   all that mean the same
 */
export function createReader(vocabulary) {
  const english = createIndex(stemEnglish);
  for (const [phrase, meaning] of vocabulary) english.add(phrase, meaning);
  const others = new Map();

  /** "natural honey" is honey, "oatmeal with honey" isn't. */
  function meaningOf(phrase) {
    const tokens = tokenize(phrase);
    const first = tokens.findIndex((_, at) => {
      const found = english.find(tokens, at);
      return found && found.meaning !== NOTHING;
    });
    const found = english.find(tokens, Math.max(first, 0));
    return found?.length === tokens.length - Math.max(first, 0) ? found.meaning : undefined;
  }

  function indexOf(language) {
    if (!others.has(language)) {
      const index = createIndex(stemmerOf(language));
      const codes = [...new Set([language.split('_')[0], language])];
      for (const [word, phrase] of [...codes.flatMap(appWordsOf), ...codes.flatMap(smallWordsOf)]) {
        const meaning = meaningOf(phrase);
        if (meaning !== undefined) index.add(word, meaning);
      }
      others.set(language, index);
    }
    return others.get(language);
  }

  return function read(text, language = 'en') {
    const tokens = tokenize(text);
    const own = language === 'en' ? undefined : indexOf(language === 'nb' ? 'no' : language);
    const parts = [];
    for (let at = 0; at < tokens.length;) {
      const { start, form, word } = tokens[at];
      const inEnglish = english.find(tokens, at);
      const inOwn = own?.find(tokens, at);
      const found = inOwn && inOwn.length >= (inEnglish?.length ?? 0) ? inOwn : inEnglish;
      const { length = 1, ...known } = found ?? {};
      const number = !found && /^\d/.test(form) ? form : undefined;
      const name = own?.nameOf(known.meaning) ?? english.nameOf(known.meaning);
      parts.push({ word, start, end: tokens[at + length - 1].end, number, name, ...known });
      at += length;
    }
    return parts;
  };
}
