import { i18n } from '@/framework/i18n/i18n';

const VOWEL = '[aeiouyà-æè-ïò-öø-üýœěęąőűůāēėīįūųαεηιουωάέήίόύώϊϋΐΰаеиоуъыэюяёєії]';
const CONSONANT = String.raw`(?!${VOWEL})\p{L}`;

/** Consonants that can start a syllable together. */
const CLUSTERS =
  'sch[lmnrw]?|s[ptk]r|[cpst]h|[bcdfgkptv]r|[bcfgkpsv]l|pf|s[kptw]|kn|ck|qu|[cz]s|sz|[gnt]y';
const NORDIC_CLUSTERS = `${CLUSTERS}|kj|hv`;

/** Languages with other consonant clusters. `(?!)` matches none. */
const CLUSTERS_BY_LANGUAGE: Record<string, string> = {
  et: '(?!)',
  fi: '(?!)',
  hu: '[cz]s|sz|[glnt]y',
  lv: '(?!)',
  da: NORDIC_CLUSTERS,
  no: NORDIC_CLUSTERS,
  nb: NORDIC_CLUSTERS,
  sv: NORDIC_CLUSTERS,
};

/** Matches a vowel and the consonants after it, up to those that start the next syllable. */
const createSyllablePattern = (clusters: string) =>
  new RegExp(
    String.raw`(\p{L}${VOWEL}(?:ck|(?!ck)${CONSONANT})*?)(?=(?:${clusters}|${CONSONANT})${VOWEL}\p{L})`,
    'giu',
  );

const syllablePatterns = new Map<string, RegExp>();

function getSyllablePattern(language: string): RegExp {
  const pattern =
    syllablePatterns.get(language) ??
    createSyllablePattern(CLUSTERS_BY_LANGUAGE[language] ?? CLUSTERS);
  syllablePatterns.set(language, pattern);
  return pattern;
}

/** Words from this length on are hyphenated on any line. */
const LONG_WORD_LENGTH = 13;
const MIN_WORD_LENGTH = 5;

/**
 * Adds soft hyphens to long words, and to shorter ones if a line fits only `lineLength` characters.
 * Automatic hyphenation isn't available for all languages.
 */
export function hyphenate(text?: string, lineLength = LONG_WORD_LENGTH) {
  const minLength = Math.max(MIN_WORD_LENGTH, Math.min(Math.floor(lineLength), LONG_WORD_LENGTH));
  const longWord = new RegExp(String.raw`\p{L}{${minLength},}`, 'gu');
  const syllablePattern = getSyllablePattern(i18n.getResolvedLanguage(i18n.language));
  return text?.replace(longWord, word => word.replace(syllablePattern, '$1\u00ad'));
}
