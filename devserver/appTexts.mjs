import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { runInNewContext } from 'node:vm';

const require = createRequire(import.meta.url);

/** One part of a language's texts. They are written in TypeScript, which Node doesn't read by itself. */
function readTexts(language, part) {
  const file = new URL(`../app/locales/${language}/${part}.ts`, import.meta.url);
  const { transpile, ModuleKind } = require('typescript');
  const code = transpile(readFileSync(file, 'utf8'), { module: ModuleKind.CommonJS });
  const exports = {};
  runInNewContext(code, { exports });
  return exports[part];
}

/** "beans (red, cooked) 5%" names three things. */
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
      // As an ingredient it is a spice, no dish.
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

const known = new Map();

/** What the app calls foods, activities and units in a language, each with the English word for it. */
export function vocabularyFromTranslations(language) {
  if (!known.has(language)) known.set(language, readWords(language));
  return known.get(language);
}
