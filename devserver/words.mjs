import { existsSync, readFileSync } from 'node:fs';

/**
 * What people say in a language, beside what the app's own texts call things there, as pairs of their
 * word and the English one. Each line of `words/` has the English word, then theirs; "the" stands before
 * all that say nothing about a meal.
 *
 * @param {string} language
 * @returns {string[][]}
 */
export function smallWordsOf(language) {
  const file = new URL(`words/${language}.txt`, import.meta.url);
  if (!existsSync(file)) return [];
  const lines = readFileSync(file, 'utf8').trim().split('\n');
  return lines.flatMap(line => {
    const [english, words] = line.split(': ');
    return words.split(', ').map(word => [word, english]);
  });
}
