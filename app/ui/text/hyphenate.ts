import { i18n } from '@/framework/i18n/i18n';

const VOWEL = '[aeiouyà-æè-ïò-öø-üýœěęąőűůāēėīįūųαεηιουωάέήίόύώϊϋΐΰаеиоуъыэюяёєії]';
const CONSONANT = String.raw`(?!${VOWEL})\p{L}`;

/** Consonants that begin a syllable together; one alone always can. */
const CLUSTERS =
  'sch[lmnrw]?|s[ptk]r|[cpst]h|[bcdfgkptv]r|[bcfgkpsv]l|pf|s[kptw]|kn|ck|qu|[cz]s|sz|[gnt]y';
const NORDIC = `${CLUSTERS}|kj|hv`;

/** Where fewer do, or others. */
const CLUSTERS_BY_LANGUAGE: Record<string, string> = {
  et: '(?!)',
  fi: '(?!)',
  hu: '[cz]s|sz|[glnt]y',
  lv: '(?!)',
  da: NORDIC,
  no: NORDIC,
  nb: NORDIC,
  sv: NORDIC,
};

const toSyllable = (clusters: string) =>
  new RegExp(
    String.raw`(\p{L}${VOWEL}(?:ck|(?!ck)${CONSONANT})*?)(?=(?:${clusters}|${CONSONANT})${VOWEL}\p{L})`,
    'giu',
  );

const syllables = new Map<string, RegExp>();

function getSyllable(language: string): RegExp {
  const known = syllables.get(language) ?? toSyllable(CLUSTERS_BY_LANGUAGE[language] ?? CLUSTERS);
  syllables.set(language, known);
  return known;
}

/** They begin a part of a word, which their first letters don't tell. */
const WORDS_WITHIN =
  /(\p{L}{3})(alapl|ananas|appel|auflauf|avocado|avokado|eiwit|erwt|lauf|omelet|omlet|protei)/giu;

/** Shorter words stay whole on any line that is wide enough for them. */
const LONG_WORD = 13;
const SHORT_WORD = 5;

/**
 * Lets a long word of a dish's name end a line with a hyphen, and a shorter one where a line has room for
 * no more than so many letters. Not every browser and phone knows where words part in each language, and
 * those that don't cut them anywhere.
 */
export function hyphenate(text?: string, letters = LONG_WORD) {
  const longest = Math.max(SHORT_WORD, Math.min(Math.floor(letters), LONG_WORD));
  const longWord = new RegExp(String.raw`\p{L}{${longest},}`, 'gu');
  const syllable = getSyllable(i18n.getResolvedLanguage(i18n.language));
  return text?.replace(longWord, word =>
    // Twice: one may hold another.
    word
      .replace(WORDS_WITHIN, '$1\u00ad$2')
      .replace(WORDS_WITHIN, '$1\u00ad$2')
      .replace(syllable, '$1\u00ad'),
  );
}
