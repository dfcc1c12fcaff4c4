import { existsSync, readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';

/**
 * @typedef {{ phrase: string, english: string, name: string, isTranslation: boolean }} Entry
 *   `name` is the base form of the phrase, which isn't a translation if it means something similar
 */

/** Reads an object of the app's translations, which are TypeScript modules without types. */
function readTranslations(language, name) {
  const file = new URL(`../app/locales/${language}/${name}.ts`, import.meta.url);
  const exports = {};
  runInNewContext(readFileSync(file, 'utf8').replace('export const ', 'exports.'), { exports });
  return exports[name];
}

/** Splits "beans (red, cooked) 5%" into three names. */
const splitIngredients = text =>
  text
    .replace(/\d+ ?%/g, '')
    .split(/[,،、()（）]/)
    .map(part => part.trim())
    .filter(Boolean);

const readBoth = (language, name) => [language, 'en'].map(code => readTranslations(code, name));

/** Each function returns pairs of a translation and its English text in the app. */
function readActivities(language) {
  const [translated, english] = readBoth(language, 'homeTexts').map(
    ({ physicalActivities }) => physicalActivities,
  );
  return Object.entries(translated).map(([key, text]) => [text, english[key]]);
}

function readFoods(language) {
  const [translated, english] = readBoth(language, 'mealPlanCatalog');
  return Object.entries(translated).flatMap(([key, { name, ingredients }]) => {
    const englishDish = english[key];
    const pairs = Object.entries(ingredients).flatMap(([index, text]) => {
      const [names, englishNames] = [text, englishDish.ingredients[index]].map(splitIngredients);
      return names.length === englishNames.length
        ? names.map((ingredient, i) => [ingredient, englishNames[i]])
        : [];
    });
    return [[name, englishDish.name], ...pairs];
  });
}

/** The app has two codes for Norwegian. */
const ALIASES = { nb: 'no' };

/**
 * Loads the words of a language. A line of `vocabulary/` starts with an English word and its
 * translation, which similar words can follow. Inflected forms follow a slash: "ryż/ryżu/ryżem".
 * The line "the" starts with words that can't change a dish, such as "I/ate/today", before others,
 * such as "fried".
 * @param {string} code
 * @returns {Entry[]}
 */
export function loadVocabulary(code) {
  const language = ALIASES[code] ?? code;
  const file = new URL(`vocabulary/${language}.txt`, import.meta.url);
  const lines = existsSync(file) ? readFileSync(file, 'utf8').trim().split('\n') : [];
  const words = lines.flatMap(line => {
    const [english, phrases] = line.split(': ');
    return phrases.split(', ').flatMap((group, index) => {
      const forms = group.split('/');
      return forms.map(phrase => ({ phrase, english, name: forms[0], isTranslation: !index }));
    });
  });
  const isTranslated = existsSync(new URL(`../app/locales/${language}`, import.meta.url));
  if (language === 'en' || !isTranslated) return words;
  const [activities, foods] = [readActivities, readFoods].map(read =>
    read(language).map(([phrase, english]) => {
      return { phrase, english, name: phrase, isTranslation: true };
    }),
  );
  // Of words with several meanings, the first is used.
  return [...activities, ...words, ...foods];
}
