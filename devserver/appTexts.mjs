import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { runInNewContext } from 'node:vm';

const require = createRequire(import.meta.url);

/** Translations are written in TypeScript, so they are transpiled for Node first. */
function readTexts(language, part) {
  const file = new URL(`../app/locales/${language}/${part}.ts`, import.meta.url);
  const { transpile, ModuleKind } = require('typescript');
  const code = transpile(readFileSync(file, 'utf8'), { module: ModuleKind.CommonJS });
  const exports = {};
  runInNewContext(code, { exports });
  return exports[part];
}

/** Splits "beans (red, cooked) 5%" into three names. */
const splitIngredients = text =>
  text
    .replace(/\d+ ?%/g, '')
    .split(/[,،、()（）]/)
    .map(part => part.trim())
    .filter(Boolean);

function* pairsIn(own, english) {
  for (const [key, text] of Object.entries(own ?? {})) {
    if (typeof text !== 'string') yield* pairsIn(text, english[key]);
    else yield [text, english[key]];
  }
}

function readWords(language) {
  if (!existsSync(new URL(`../app/locales/${language}`, import.meta.url))) return [];
  const [own, english] = [language, 'en'].map(code => ({
    ...readTexts(code, 'homeTexts'),
    ...readTexts(code, 'mealTexts'),
    dishes: readTexts(code, 'mealPlanCatalog'),
  }));
  const { hrs, min } = own.physicalActivityDurationModal;
  const { grams, milliliters, metricGram, metricMl } = own.mealEdit;
  const dishes = Object.entries(own.dishes).flatMap(([key, { name, ingredients }]) => [
    [name, english.dishes[key].name],
    ...[...pairsIn(ingredients, english.dishes[key].ingredients)].flatMap(([text, meaning]) => {
      // As an ingredient, "chili" is the spice, not the dish.
      const meanings = splitIngredients(meaning).map(word =>
        word === 'chili' ? 'chili flakes' : word,
      );
      const words = splitIngredients(text);
      return words.length === meanings.length
        ? words.map((word, index) => [word, meanings[index]])
        : [];
    }),
  ]);
  return [
    ...dishes,
    ...pairsIn(own.physicalActivities, english.physicalActivities),
    ...[grams, metricGram].map(unit => [unit, 'g']),
    ...[milliliters, metricMl].map(unit => [unit, 'ml']),
    ...[hrs, min].map((unit, index) => [unit, ['hour', 'minute'][index]]),
  ];
}

const cache = new Map();

/** Translated foods, activities and units, each with its English name. */
export function vocabularyFromTranslations(language) {
  if (!cache.has(language)) cache.set(language, readWords(language));
  return cache.get(language);
}
