import { existsSync, readFileSync } from 'node:fs';

/**
 * The words of a language, in addition to the app's own texts: each with the English word for it and
 * the form in which a meal shows it. A line of `vocabulary/` is the English word, then the translations; forms
 * of one word follow it after a slash, as in "ryż/ryżu/ryżem". "the" lists the words to ignore.
 *
 * @param {string} language
 * @returns {string[][]}
 */
export function loadVocabulary(language) {
  const file = new URL(`vocabulary/${language}.txt`, import.meta.url);
  if (!existsSync(file)) return [];
  const lines = readFileSync(file, 'utf8').trim().split('\n');
  return lines.flatMap(line => {
    const [english, words] = line.split(': ');
    return words.split(', ').flatMap(group => {
      const forms = group.split('/');
      return forms.map(form => [form, english, forms[0]]);
    });
  });
}
