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

/** @returns {Entry[]} dishes, ingredients and activities that the app translates */
function loadTranslations(language) {
  if (language === 'en' || !existsSync(new URL(`../app/locales/${language}`, import.meta.url)))
    return [];
  const [translated, english] = [language, 'en'].map(code => ({
    dishes: readTranslations(code, 'mealPlanCatalog'),
    activities: readTranslations(code, 'homeTexts').physicalActivities,
  }));
  const pairs = Object.entries(translated.activities).map(([key, text]) => [
    text,
    english.activities[key],
  ]);
  for (const [key, dish] of Object.entries(translated.dishes)) {
    const englishDish = english.dishes[key];
    pairs.push([dish.name, englishDish.name]);
    for (const [index, ingredient] of Object.entries(dish.ingredients)) {
      const [names, englishNames] = [ingredient, englishDish.ingredients[index]].map(
        splitIngredients,
      );
      if (names.length === englishNames.length)
        names.forEach((name, i) => pairs.push([name, englishNames[i]]));
    }
  }
  return pairs.map(([phrase, text]) => ({
    phrase,
    english: text,
    name: phrase,
    isTranslation: true,
  }));
}

/** The app has two codes for Norwegian. */
const ALIASES = { nb: 'no' };

/**
 * Loads the words of a language. A line of `vocabulary/` starts with an English word and its
 * translation, which similar words can follow. Inflected forms follow a slash: "ryż/ryżu/ryżem".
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
  return [...loadTranslations(language), ...words];
}
