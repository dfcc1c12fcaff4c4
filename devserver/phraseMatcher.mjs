import { getTranslatedVocabulary } from './translatedVocabulary.mjs';
import { loadVocabulary } from './vocabulary.mjs';

const FRACTION_SIGNS = { '½': ' 1/2', '¼': ' 1/4', '¾': ' 3/4', '⅓': ' 1/3', '⅔': ' 2/3' };
/** In scripts without spaces, or with particles attached to words, each character is a token. */
const SPACELESS = '[\\p{sc=Han}\\p{sc=Hira}\\p{sc=Kana}\\p{sc=Hang}\\p{sc=Thai}ー]';
const TOKEN = new RegExp(
  [
    '\\d+ ?/ ?\\d+|\\d{1,3}[ \\u00a0\\u202f]000(?!\\d)|\\d+(?:[.,:]\\d+)*',
    `${SPACELESS}\\p{M}*`,
    `(?:(?!${SPACELESS})[\\p{L}\\p{M}])+`,
    '[,;:()&+%、，。]',
  ].join('|'),
  'gu',
);

/** Endings to strip for stemming, by language. They match words after `normalizeWord`. */
const ENDINGS = {
  ru: /(?:ью|ами|ями|ием|ия|ию|ии|ого|его|ому|ему|ыми|ими|ои|еи|ом|ем|ыи|ии|ая|яя|ое|ее|ые|ие|ую|юю|ых|их|ов|ев|ам|ям|ах|ях|[аяоеыиуюь])$/,
  de: /(?:en|er|es|em|e|n|s)$/,
  es: /(?:es|s|e)$/,
  fr: /(?:es|s|e|x)$/,
  it: /[aeiou]$/,
  da: /(?:en|et|er|ar|or|n|e|a)$/,
  pl: /(?:iego|iemu|iej|imi|ego|emu|ymi|iem|ami|ach|owi|em|ej|ym|im|ich|ych|om|ow|[aeiouy])$/,
  cs: /(?:iho|eho|emu|imu|ymi|imi|ami|ich|ych|ech|ach|em|ym|im|um|ou|ej|ov|om|[aeiouy])$/,
  tr: /(?:lar|ler)?(?:lari|leri|imi|umu|ini|unu|n?[iu]n|yi|yu|si|su|li|lu|[aeiu])?$/,
  ar: /^(?:[بكف]?ال|لل)|(?:ات|ين|ون|ه)$/g,
  hu: /(?:[aeo]?[tk]|v[ae]l|(?<=(.))\1[ae]l|b[ae]n|b[oe]l)$/,
  uk: /(?:ью|ами|ями|ого|ому|ими|ові|еві|ею|єю|ою|ом|ем|ів|їв|ам|ям|ах|ях|ии|их|им|іи|[аяоеєиіїуюь])$/,
  bg: /(?:ът|ят|та|то|те|[аяоеиую])$/,
  fi: /(?:[aeiou]?(?:ssa|lla|sta|lta|lle|ksi)|[oe]?ita|[oe]ja|[aeiou]{1,2}[nt]?|ta)$/,
  et: /(?:[aeiu]?(?:ga|st|le|ks)|id|[aeiu][dt]?)$/,
  el: /(?:ους|ων|ες|ος|ας|ης|ου|οι|[αοηιευς])$/,
  ro: /(?:ului|urile|ilor|elor|ul|uri|ele|ile|le|[aeiou])$/,
  lt: /(?:iais|omis|emis|iai|ius|iu|ais|ai|[aeiouy]s?)$/,
  lv: /(?:iem|am|[aeiou]s?|s)$/,
  hi: /(?:ियों|ियाँ|ियां|ों|ें|[ािीेो])$/,
};
const SAME_ENDINGS_AS = {
  sr: 'ru',
  nl: 'de',
  af: 'de',
  es_mx: 'es',
  pt: 'es',
  pt_br: 'es',
  no: 'da',
  sv: 'da',
  sk: 'cs',
  sl: 'cs',
};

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

/** Singular and plural have the same stem: "berries" and "berry", "cookies" and "cookie". */
function stemEnglish(word) {
  if (word.length < 4 || /(ss|us)$/.test(word)) return word;
  if (word.length > 4 && /ies?$/.test(word)) return word.replace(/ies?$/, 'y');
  if (/(o|ch|sh|ss|x)es$/.test(word)) return word.slice(0, -2);
  return word.replace(/s$/, '');
}

/** Languages that drop a vowel before some endings: "ogórek" and "ogórkiem", "ложка" and "ложек". */
const VOWEL_DROPPING_LANGUAGES = new Set('ru uk pl cs sk'.split(' '));
const VOWELS = 'aeiouyаеиоуыэюяіє';
const DROPPED_VOWEL = new RegExp(`(?<=[^${VOWELS}])[eoео](?=[^${VOWELS}]$)`, 'u');

function getStemmer(language) {
  const ending = ENDINGS[SAME_ENDINGS_AS[language] ?? language];
  if (!ending) return stemEnglish;
  return word => {
    const stem = word.replace(ending, '');
    if (stem.length < 3) return word;
    return VOWEL_DROPPING_LANGUAGES.has(language) && stem.length > 4
      ? stem.replace(DROPPED_VOWEL, '')
      : stem;
  };
}

/** Languages with a prefix for "half": "полстакана". */
const HALF_PREFIXES = { ru: /^пол(?=.{3})/, uk: /^пів(?=.{3})/ };

/** Accents, and the diacritics that are usually omitted in Arabic and Hindi. */
const DIACRITICS = /[\u0300-\u036f\u064b-\u0655\u093c]/g;

const normalizeWord = word =>
  word
    .normalize('NFD')
    .replace(DIACRITICS, '')
    .normalize('NFC')
    .toLowerCase()
    .replace(/œ/g, 'oe')
    .replace(/ß/g, 'ss')
    .replace(/ı/g, 'i')
    .replace('&', 'and')
    .replace(/ة/g, 'ه')
    .replace(/ى/g, 'ي');

/** Languages in which unknown compounds are split into known words. The noun comes last. */
const SPLIT_COMPOUND_LANGUAGES = new Set('de nl af sv da no nb'.split(' '));

const LONG_WORD_LENGTH = 6;
const SIMILAR_SOUNDS = /^([bv]+|[ckq]+|[csz]+|[iy]+|[ei]+)$/;
const withoutDoubleLetters = form => form.replace(/(.)\1+/gu, '$1');

/** Whether two words differ by one typo: a letter added, missing, replaced or swapped. */
function isTypo(form, other) {
  const shorter = Math.min(form.length, other.length);
  let start = 0;
  while (start < shorter && form[start] === other[start]) start++;
  let end = 0;
  while (end < shorter - start && form.at(-1 - end) === other.at(-1 - end)) end++;
  const [typed, correct] = [form, other].map(word => word.slice(start, word.length - end));
  if (!start) return false;
  if (typed.length === 2) return correct === typed[1] + typed[0];
  // In short words, another letter usually makes another word, unless it sounds similar.
  const isDifferentWord =
    typed && correct && shorter < LONG_WORD_LENGTH && !SIMILAR_SOUNDS.test(typed + correct);
  return typed.length < 2 && correct.length < 2 && !isDifferentWord;
}

/** Positions in parsed texts refer to this normalised form. */
export const normalizeText = text =>
  text
    .replace(/[½¼¾⅓⅔]/g, sign => FRACTION_SIGNS[sign])
    .replace(/[٠-٩]/g, digit => String(digit.charCodeAt(0) - 0x660))
    .replace(/[！-～]/g, fullWidth => String.fromCharCode(fullWidth.charCodeAt(0) - 0xfee0))
    // "1万歩" is ten thousand steps.
    .replace(/(\d*)[万萬만](?= ?[歩步보])/g, (_, count) => String((Number(count) || 1) * 10_000))
    .normalize('NFC')
    // Hebrew attaches "and" to the next word.
    .replace(/(?<!\p{L})[וو](?=\p{L}{3})/gu, '$& ');

const tokenize = text =>
  [...normalizeText(text).matchAll(TOKEN)].map(({ 0: word, index }) => ({
    word,
    form: normalizeWord(word),
    start: index,
    end: index + word.length,
  }));

/** Meaning of words to ignore, such as "the". */
export const STOP_WORD = 'nothing';

function createIndex(stem) {
  /** Phrases with accents, which can distinguish words: "paczki" are packs, "pączki" doughnuts. */
  const accented = new Map();
  const exact = new Map();
  const stemmed = new Map();
  /** Phrases with their words sorted, to match "pizza margherita" in any order. */
  const sorted = new Map();
  const names = new Map();
  const wordsByStem = new Map();
  let maxPhraseLength = 0;

  function findAsWritten(tokens, position) {
    for (let length = Math.min(maxPhraseLength, tokens.length - position); length > 0; length--) {
      const phrase = tokens.slice(position, position + length);
      const forms = phrase.map(({ form }) => form);
      const accentedMatch = accented.get(phrase.map(({ word }) => word.toLowerCase()).join(' '));
      const isExact = !!accentedMatch || exact.has(forms.join(' '));
      const found =
        accentedMatch ?? exact.get(forms.join(' ')) ?? stemmed.get(forms.map(stem).join(' '));
      if (found) return { length, isExact, ...found };
    }
    return undefined;
  }

  /** "Rice brown" is brown rice, but "egg fried rice" isn't a fried egg. */
  function findInAnyOrder(tokens, position) {
    for (let length = Math.min(maxPhraseLength, tokens.length - position); length > 1; length--) {
      const forms = tokens.slice(position, position + length).map(({ form }) => stem(form));
      const found = sorted.get(forms.sort().join(' '));
      const isInterrupted = forms.some(
        (_, i) => i && findAsWritten(tokens, position + i)?.length > length - i,
      );
      if (found && !isInterrupted) return { length, isExact: false, ...found };
    }
    return undefined;
  }

  return {
    nameOf: meaning => names.get(meaning),
    hasWord: form => wordsByStem.has(stem(form)),

    /** Corrects a misspelt word if exactly one known word is similar. */
    correct(form) {
      const typed = withoutDoubleLetters(stem(form));
      const similarWords = [...wordsByStem.keys()].filter(
        word => word.length >= LONG_WORD_LENGTH - 1 && isTypo(typed, withoutDoubleLetters(word)),
      );
      return similarWords.length === 1 ? wordsByStem.get(similarWords[0]) : undefined;
    },

    /** Finds the noun at the end of a compound: "Weizenbier" is beer. */
    findCompoundNoun(form) {
      for (let position = 2; position <= form.length - 4; position++) {
        const found = exact.get(form.slice(position)) ?? stemmed.get(stem(form.slice(position)));
        if (found?.meaning.canEndCompound) return { length: 1, isExact: false, ...found };
      }
      return undefined;
    },

    findWord: form => exact.get(form) ?? stemmed.get(stem(form)),

    add(text, meaning, canBeName = true, baseForm = text) {
      const isInflected = baseForm !== text;
      const tokens = tokenize(text);
      const forms = tokens.map(({ form }) => form);
      for (const form of forms) wordsByStem.set(stem(form), form);
      const stemmedPhrase = forms.map(stem).join(' ');
      const entry = { phrase: baseForm, isInflected, meaning };
      accented.set(tokens.map(({ word }) => word.toLowerCase()).join(' '), entry);
      exact.set(forms.join(' '), entry);
      if (stemmed.get(stemmedPhrase)?.meaning !== meaning) stemmed.set(stemmedPhrase, entry);
      if (meaning.isInAnyOrder) sorted.set(stemmedPhrase.split(' ').sort().join(' '), entry);
      if (canBeName && !names.has(meaning)) names.set(meaning, baseForm);
      maxPhraseLength = Math.max(maxPhraseLength, forms.length);
    },
    find(tokens, position) {
      const asWritten = findAsWritten(tokens, position);
      const inAnyOrder = findInAnyOrder(tokens, position);
      const found = inAnyOrder?.length > (asWritten?.length ?? 0) ? inAnyOrder : asWritten;
      const end = position + (found?.length ?? 0);
      if (end - position < 2 || end === tokens.length) return found;
      const next = findAsWritten(tokens, end);
      // "Half a chicken wrap" is half of a wrap. Only foods have `isInAnyOrder`.
      const isHalfOfNext = tokens[position].form === 'half' && next?.meaning.isInAnyOrder;
      if (next)
        return isHalfOfNext ? findAsWritten(tokens.slice(0, position + 1), position) : found;
      // "Half a chicken breast" isn't half a chicken.
      const inner = tokens.slice(position + 1, end).findIndex((_, i) => {
        const other = findAsWritten(tokens, position + 1 + i);
        return other && position + 1 + i + other.length > end;
      });
      return inner < 0 ? found : findAsWritten(tokens.slice(0, position + 1 + inner), position);
    },
  };
}

/**
 * Creates a parser that finds the phrases of a vocabulary in texts of any app language.
 * @template Meaning
 * @param {[string, Meaning][]} vocabulary English phrases and what they mean
 * @returns {(text: string, language?: string) => Part<Meaning>[]}
 *
 * @template Meaning
 * @typedef {{ word: string, start: number, end: number, number?: string, meaning?: Meaning,
 *   isExact?: boolean, isInflected?: boolean, isCorrected: boolean, isGuess: boolean, phrase?: string,
 *   name?: string }} Part
 *   `phrase` is the known phrase, `isInflected` whether the text has another form of it, `name` the first
 *   phrase with this meaning, `isGuess` whether the word was misspelt or a compound
 */
export function createPhraseMatcher(vocabulary) {
  const english = createIndex(stemEnglish);
  for (const [phrase, meaning] of vocabulary) english.add(phrase, meaning);
  const indexesByLanguage = new Map();

  /** Translations of "natural honey" also mean honey. Those of "oatmeal with honey" are skipped. */
  function addTranslation(index, word, englishPhrase, baseForm) {
    const tokens = tokenize(englishPhrase);
    const first = tokens.findIndex((_, position) => {
      const found = english.find(tokens, position);
      return found && found.meaning !== STOP_WORD;
    });
    const from = Math.max(first, 0);
    const found = english.find(tokens, from);
    if (found?.length === tokens.length - from)
      index.add(word, found.meaning, from === 0, baseForm);
  }

  function getIndex(language) {
    if (!indexesByLanguage.has(language)) {
      const index = createIndex(getStemmer(language));
      const codes = [...new Set([language.split('_')[0], language])];
      for (const pair of [
        ...codes.flatMap(getTranslatedVocabulary),
        ...codes.flatMap(loadVocabulary),
      ]) {
        addTranslation(index, ...pair);
      }
      indexesByLanguage.set(language, index);
    }
    return indexesByLanguage.get(language);
  }

  /** Only corrects unknown words. "Pickled" isn't a misspelt pickle. */
  function correctSpelling(token, indexes) {
    const { form } = token;
    const isShortOrPastTense = form.length < LONG_WORD_LENGTH || form.endsWith('ed');
    if (isShortOrPastTense || indexes.some(index => index.hasWord(form))) return token;
    const corrected = indexes[0].correct(form);
    return corrected ? { ...token, form: corrected, isCorrected: true } : token;
  }

  /** Splits "полстакана" into "half" and "a glass". */
  function splitHalf(token, index, language) {
    const [half] = HALF_PREFIXES[language]?.exec(token.form) ?? [];
    if (!half || index.hasWord(token.form) || !index.hasWord(token.form.slice(half.length)))
      return token;
    const middle = token.start + half.length;
    return [
      { ...token, form: half, end: middle },
      { ...token, form: token.form.slice(half.length), start: middle },
    ];
  }

  /** "Quarkbrötchen" is a roll with curd, "Currysoße" only a sauce. `length` is in characters. */
  function splitCompound(form, indexes) {
    const find = word => indexes.map(index => index.findWord(word)).find(Boolean);
    for (let position = 3; position <= form.length - 3; position++) {
      const noun = find(form.slice(position));
      const start = form.slice(0, position);
      const modifier =
        noun?.meaning.food && (find(start) ?? find(start.replace(/(?:en|es|[ens])$/, '')));
      if (modifier?.meaning.food)
        return noun.meaning.canEndCompound ? [noun] : [{ ...modifier, length: position }, noun];
    }
    return [];
  }

  return function findPhrases(text, language = 'en') {
    const localIndex =
      language === 'en' ? undefined : getIndex(language === 'nb' ? 'no' : language);
    const indexes = localIndex ? [localIndex, english] : [english];
    const tokens = tokenize(text)
      .flatMap(token => (localIndex ? splitHalf(token, localIndex, language) : token))
      .map(token => correctSpelling(token, indexes));
    const parts = [];
    for (let position = 0; position < tokens.length;) {
      const { start, form, word } = tokens[position];
      const englishMatch = english.find(tokens, position);
      const localMatch = localIndex?.find(tokens, position);
      const isLocalMatch = localMatch && localMatch.length >= (englishMatch?.length ?? 0);
      const match = isLocalMatch ? localMatch : englishMatch;
      const canBeCompound = !match && SPLIT_COMPOUND_LANGUAGES.has(language);
      const [modifier, noun = modifier] = canBeCompound ? splitCompound(form, indexes) : [];
      const compoundNoun = canBeCompound
        ? (localIndex.findCompoundNoun(form) ?? english.findCompoundNoun(form) ?? noun)
        : undefined;
      const middle =
        compoundNoun && compoundNoun === noun && modifier !== noun
          ? start + modifier.length
          : start;
      if (middle > start) {
        parts.push({ ...modifier, word, start, end: middle, isCorrected: false, isGuess: true });
      }
      const { length = 1, ...entry } = match ?? compoundNoun ?? {};
      const number = !match && /^\d/.test(form) ? form : undefined;
      const name = localIndex?.nameOf(entry.meaning) ?? english.nameOf(entry.meaning);
      const isCorrected = tokens
        .slice(position, position + length)
        .some(token => token.isCorrected);
      parts.push({
        ...{ word, start: middle, end: tokens[position + length - 1].end, number, name, ...entry },
        ...{ isCorrected, isGuess: isCorrected || !!compoundNoun },
      });
      position += length;
    }
    return parts;
  };
}
