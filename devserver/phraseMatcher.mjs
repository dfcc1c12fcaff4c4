import { createRequire } from 'node:module';
import { loadVocabulary } from './vocabulary.mjs';

/** Words such as "the" and "thanks", by language code. */
const FUNCTION_WORDS = createRequire(import.meta.url)('stopwords-iso');

/** In scripts without spaces, or with particles attached to words, each character is a word. */
const SPACELESS = '[\\p{sc=Han}\\p{sc=Hira}\\p{sc=Kana}\\p{sc=Hang}\\p{sc=Thai}ー]';
const WORD = new RegExp(
  [
    '\\d+ ?/ ?\\d+|\\d{1,3}[ \\u00a0\\u202f]000(?!\\d)|\\d+(?:[.,:]\\d+)*',
    `${SPACELESS}\\p{M}*`,
    `(?:(?!${SPACELESS})[\\p{L}\\p{M}])+`,
    '[,;:()&+%、，。]',
  ].join('|'),
  'gu',
);

/** Accents, and the diacritics that are usually omitted in Arabic and Hindi. */
const DIACRITICS = /[\u0300-\u036f\u064b-\u0655\u093c]/g;
const SIMILAR_LETTERS = {
  ...{ ß: 'ss', œ: 'oe', æ: 'ae', ø: 'o', ł: 'l', đ: 'd', ı: 'i', ة: 'ه', ى: 'ي' },
  ...{ '½': ' 1/2', '¼': ' 1/4', '¾': ' 3/4', '⅓': ' 1/3', '⅔': ' 2/3', '٫': '.' },
};

const normalizeWord = word =>
  word
    .toLowerCase()
    .normalize('NFD')
    .replace(DIACRITICS, '')
    .normalize('NFC')
    .replace(/[ßœæøłđıةى]/g, letter => SIMILAR_LETTERS[letter]);

/** Converts digits of other scripts, fractions in one character, and ranges to their upper limit. */
const normalizeNumbers = text =>
  text
    .replace(/[½¼¾⅓⅔٫]/g, sign => SIMILAR_LETTERS[sign])
    // Hexadecimal character codes of Arabic and Persian digits end with the digit.
    .replace(/[٠-٩۰-۹]/g, digit => String(digit.charCodeAt(0) % 16))
    .replace(/[！-～]/g, character => String.fromCharCode(character.charCodeAt(0) - 0xfee0))
    // "1’500 g"
    .replace(/(?<=\d)['’](?=\d{3}(?!\d))/g, '')
    // ".5 l"
    .replace(/(?<!\S)\.(?=\d)/g, '0.')
    .replace(/\d+([.,]\d+)? ?[-–~〜] ?(?=\d+(?![\d/]))/g, '');

/** @typedef {{ text: string, plain: string }} Word `plain` has no accents */

/** @returns {Word[]} */
const getWords = text =>
  (normalizeNumbers(text).match(WORD) ?? []).map(word => ({
    text: word.toLowerCase(),
    plain: normalizeWord(word),
  }));

const joinPlain = words => words.map(({ plain }) => plain).join(' ');

/** Languages by script, the default first. */
const SCRIPTS = [
  [/\p{sc=Deva}/u, ['hi']],
  [/\p{sc=Cyrl}/u, ['ru', 'uk', 'bg', 'sr']],
  [/\p{sc=Arab}/u, ['ar']],
  [/\p{sc=Hira}|\p{sc=Kana}/u, ['ja']],
  [/\p{sc=Hang}/u, ['ko']],
  [/\p{sc=Han}/u, ['zh', 'ja']],
  [/\p{sc=Grek}/u, ['el']],
  [/\p{sc=Hebr}/u, ['he']],
  [/\p{sc=Thai}/u, ['th']],
];

/** Detects by the script whether a text is in another language than that of the app. */
export function detectLanguage(text, language) {
  const [, languages = [language]] = SCRIPTS.find(([script]) => script.test(text)) ?? [];
  return languages.includes(language) ? language : languages[0];
}

/** Both endings of an English word in singular and plural, after the letters that they share. */
const PLURAL_ENDINGS = /^( e?s|ies y)$/;

/** Whether the first letter is wrong, missing, added or swapped with the second one. */
const isTypo = (word, known) =>
  word.slice(1) === known.slice(1) ||
  word === known.slice(1) ||
  word.slice(1) === known ||
  word[1] + word[0] + word.slice(2) === known;

/**
 * How similar a word is to a known one, from 0 to 1. They are the same word if there is a typo, or
 * if only their endings differ. English words only have a plural ending. In other languages, up to
 * three letters are added to the known word, or replace its last one.
 */
function getSimilarity({ text, plain: word }, { text: knownText, plain: known }, language) {
  if (word === known) return text === knownText ? 1 : ACCENT_SIMILARITY;
  let start = 0;
  while (start < word.length && word[start] === known[start]) start++;
  const [ending, knownEnding] = [word, known].map(whole => whole.slice(start));
  if (start >= MIN_STEM_LENGTH) {
    if (language === 'en') {
      if (PLURAL_ENDINGS.test([ending, knownEnding].sort().join(' '))) return ENDING_SIMILARITY;
    } else if (knownEnding.length <= 1 && ending.length <= Math.min(start - 1, MAX_ENDING_LENGTH)) {
      // The Hungarian “almás” is an apple pie, but “almát” an apple.
      const isSameFood = start > MIN_STEM_LENGTH && ending.length <= 1 && ending !== 's';
      return isSameFood ? ENDING_SIMILARITY : start / known.length - ending.length / 20;
    }
  }
  return start && known.length >= MIN_TYPO_LENGTH && isTypo(ending, knownEnding) ? 0.5 : 0;
}

const MIN_STEM_LENGTH = 3;
const MAX_ENDING_LENGTH = 3;
/** In Polish, “paczki” are packs, “pączki” doughnuts. */
const ACCENT_SIMILARITY = 0.99;
/** Of singular and plural. Less similar words can be another food: “Corny” isn't corn. */
const ENDING_SIMILARITY = 0.98;
const MIN_TYPO_LENGTH = 6;
const MIN_WORD_LENGTH = 3;

/**
 * Finds phrases with a known meaning in texts of any app language.
 * @template Meaning
 * @param {Map<string, Meaning>} meanings by English phrase. `vocabulary/` translates them.
 */
export function createPhraseMatcher(meanings) {
  const vocabularies = new Map();

  const createVocabulary = language => ({ language, entries: new Map(), names: new Map() });

  function addEntry({ entries }, { phrase, name = phrase, isTranslation = true }, meaning) {
    const words = getWords(phrase);
    if (!words.length) return;
    const [letter] = words[0].plain;
    if (!entries.has(letter)) entries.set(letter, []);
    entries.get(letter).push({ words, meaning, name, isTranslation });
  }

  /** Meanings of English texts in the app's translations, such as "Baked beans". */
  const translatedMeanings = new Map(meanings);

  function getMeaning(english) {
    const text = english.toLowerCase();
    if (!translatedMeanings.has(text)) {
      const phrases = findPhrases(text, 'en');
      translatedMeanings.set(text, phrases.length === 1 ? phrases[0].meaning : undefined);
    }
    return translatedMeanings.get(text);
  }

  function getVocabulary(language) {
    if (!vocabularies.has(language)) {
      const functionWords = createVocabulary(language);
      const vocabulary = { ...createVocabulary(language), functionWords };
      vocabularies.set(language, vocabulary);
      const { names } = vocabulary;
      for (const [phrase, meaning] of language === 'en' ? meanings : []) {
        addEntry(vocabulary, { phrase }, meaning);
        names.set(meaning, phrase);
      }
      for (const code of new Set([language, language.split('_')[0]])) {
        for (const entry of loadVocabulary(code)) {
          const meaning = getMeaning(entry.english);
          if (!meaning) continue;
          addEntry(vocabulary, entry, meaning);
          if (!names.has(meaning)) names.set(meaning, entry.name);
        }
      }
      addFunctionWords(vocabulary);
    }
    return vocabularies.get(language);
  }

  /** Function words aren't food, even if they resemble one. But accents are often omitted: "te" is tea. */
  function addFunctionWords({ language, entries, functionWords }) {
    const known = new Set([...entries.values()].flat().map(({ words }) => joinPlain(words)));
    for (const phrase of FUNCTION_WORDS[language.split('_')[0]] ?? []) {
      if (!known.has(joinPlain(getWords(phrase))))
        addEntry(functionWords, { phrase, isTranslation: false }, meanings.get('the'));
    }
  }

  /** Finds the longest phrase at a position, and the most similar one of that length. */
  function findPhrase(words, position, searched) {
    let best;
    for (const { language, entries } of searched) {
      for (const entry of entries.get(words[position].plain[0]) ?? []) {
        const { length } = entry.words;
        let similarity = 0;
        const isMatch = entry.words.every((word, i) => {
          const typed = words[position + i];
          const wordSimilarity = typed ? getSimilarity(typed, word, language) : 0;
          similarity += wordSimilarity / length;
          return wordSimilarity > 0;
        });
        const isBetter =
          !best || length > best.length || (length === best.length && similarity > best.similarity);
        if (isMatch && isBetter) best = { ...entry, length, similarity };
      }
    }
    return best;
  }

  /**
   * @param {string} text
   * @param {string} language
   * @param {[string, Meaning][]} [ownPhrases] phrases that are only known in this text
   */
  function findPhrases(text, language, ownPhrases = []) {
    const own = createVocabulary(language);
    for (const [phrase, meaning] of ownPhrases) addEntry(own, { phrase }, meaning);
    const vocabulary = getVocabulary(language);
    const searched = [own, vocabulary, vocabulary.functionWords, getVocabulary('en')];
    const find = (words, position) => findPhrase(words, position, searched);
    /** Whether a word can be part of a compound. */
    function isPart(word) {
      const { similarity, meaning } = find([word], 0) ?? {};
      return similarity >= ENDING_SIMILARITY && !meaning.role;
    }

    /** Splits "and" from the next word, to which Arabic and Hebrew attach it: "ورز" is "and rice". */
    function splitAnd(word, index, all) {
      const [and, next] = getWords(word.text.replace(/^[\u0648\u05d5]/, '$& '));
      if (!next) return [word];
      const [whole, rest] = [word, next].map(first => find([first, ...all.slice(index + 1)], 0));
      // "And then cheese" isn't called "then cheese".
      const isAnd = rest?.similarity > (whole?.similarity ?? 0) && rest.meaning.role !== 'the';
      return isAnd ? [and, next] : [word];
    }

    /** Splits compounds, such as "Weizenbier" and "полстакана", before the longest known word. */
    function splitWord({ plain }) {
      for (let position = 1; position <= plain.length - MIN_WORD_LENGTH; position++) {
        const [start, end] = [plain.slice(0, position), plain.slice(position)].map(part => ({
          text: part,
          plain: part,
        }));
        const isLong = position >= MIN_WORD_LENGTH && end.plain.length > MIN_WORD_LENGTH;
        if (isPart(end) && (isLong || isPart(start))) return [start, end];
      }
      return undefined;
    }

    const words = getWords(text).flatMap(splitAnd);
    const phrases = [];
    /** Positions of the first part of a compound, which describes the second one. */
    const modifiers = new Set();
    for (let position = 0; position < words.length;) {
      const isNumber = /^\d/.test(words[position].text);
      const found = isNumber ? undefined : find(words, position);
      const parts = isNumber || found ? undefined : splitWord(words[position]);
      if (parts) {
        words.splice(position, 1, ...parts);
        modifiers.add(position);
        continue;
      }
      const { length = 1, meaning, name, similarity, isTranslation } = found ?? {};
      const phraseWords = words.slice(position, position + length);
      const word = phraseWords.map(({ text: part }) => part).join(' ');
      const isExact = similarity >= ENDING_SIMILARITY || !/\p{L}/u.test(word);
      phrases.push({
        ...{ word, meaning, number: isNumber ? word : undefined, isExact, isTranslation },
        // "Bananas"
        name: isExact && language === 'en' ? word : name,
        // "Salamipizza" is known as "salami pizza", a dish.
        isModifier: modifiers.has(position) && length === 1,
      });
      position += length;
    }
    // "At nine" is a time, "at 100 g" isn't.
    const isTime = ({ number, meaning }, index) =>
      phrases[index - 1]?.meaning?.role === 'at' &&
      !!(number ?? meaning?.number) &&
      !phrases[index + 1]?.meaning?.unit;
    return phrases.filter((phrase, index) => !isTime(phrase, index));
  }

  /** The name of a meaning in a language, if it has one. */
  const getName = (meaning, language) => getVocabulary(language).names.get(meaning);

  return { findPhrases, getName };
}
