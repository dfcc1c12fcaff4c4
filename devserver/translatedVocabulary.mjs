import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { runInNewContext } from 'node:vm';

const require = createRequire(import.meta.url);

/** Translations are written in TypeScript, so they are transpiled for Node first. */
function readTranslations(language, part) {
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

function* pairTranslations(translated, english) {
  for (const [key, text] of Object.entries(translated ?? {})) {
    if (typeof text !== 'string') yield* pairTranslations(text, english[key]);
    else yield [text, english[key]];
  }
}

function readVocabulary(language) {
  if (!existsSync(new URL(`../app/locales/${language}`, import.meta.url))) return [];
  const [translated, english] = [language, 'en'].map(code => ({
    ...readTranslations(code, 'homeTexts'),
    ...readTranslations(code, 'mealTexts'),
    dishes: readTranslations(code, 'mealPlanCatalog'),
  }));
  const { hrs, min } = translated.physicalActivityDurationModal;
  const { grams, milliliters, metricGram, metricMl } = translated.mealEdit;
  const dishes = Object.entries(translated.dishes).flatMap(([key, { name, ingredients }]) => [
    [name, english.dishes[key].name],
    ...[...pairTranslations(ingredients, english.dishes[key].ingredients)].flatMap(
      ([text, englishText]) => {
        // As an ingredient, "chili" is the spice, not the dish.
        const englishNames = splitIngredients(englishText).map(name =>
          name === 'chili' ? 'chili flakes' : name,
        );
        const names = splitIngredients(text);
        return names.length === englishNames.length
          ? names.map((ingredient, index) => [ingredient, englishNames[index]])
          : [];
      },
    ),
  ]);
  return [
    ...dishes,
    ...pairTranslations(translated.physicalActivities, english.physicalActivities),
    ...[grams, metricGram].map(unit => [unit, 'g']),
    ...[milliliters, metricMl].map(unit => [unit, 'ml']),
    ...[hrs, min].map((unit, index) => [unit, ['hour', 'minute'][index]]),
  ];
}

const cache = new Map();

/** Foods, activities and units in the app's translations, each with its English name. */
export function getTranslatedVocabulary(language) {
  if (!cache.has(language)) cache.set(language, readVocabulary(language));
  return cache.get(language);
}
