import { existsSync, readFileSync } from 'node:fs';

/**
 * Loads words that the app's translations lack: the word, its English translation, and the form to
 * show. Lines of `vocabulary/` start with the English word; inflected forms follow a slash, as in
 * "ryż/ryżu/ryżem". "the" lists the words to ignore.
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
