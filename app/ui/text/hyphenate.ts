const VOWEL = '[aeiouyà-æè-ïò-öø-üýœěęąőűůāēėīįūųαεηιουωά-ώаеиоуыэюяёєії]';
const CONSONANT = String.raw`(?!${VOWEL})\p{L}`;
const ONSET = `(?:sch|[cpst]h|[bcdfgkpt]r|ck|qu|[cz]s|sz|[glnt]y|${CONSONANT})`;
const LONG_WORD = /\p{L}{13,}/gu;
const SYLLABLE = new RegExp(
  String.raw`(${VOWEL}(?:${CONSONANT})*?)(?=${ONSET}${VOWEL}\p{L})`,
  'giu',
);

/**
 * Lets a long word of a dish's name end a line with a hyphen. Not every browser and phone knows
 * where words part in each language, and those that don't cut them anywhere.
 */
export const hyphenate = (text?: string) =>
  text?.replace(LONG_WORD, word => word.replace(SYLLABLE, '$1\u00ad'));
