import { readFileSync } from 'node:fs';

/** What a language calls the dishes, by the keys of its table. Mexico's Spanish has those of Spain's. */
export function readDishNames(language) {
  const folder = language === 'es_mx' ? 'es' : language;
  const file = new URL(`../../app/locales/${folder}/mealPlanCatalog.ts`, import.meta.url);
  const dishes = readFileSync(file, 'utf8').matchAll(
    /^ {2}(\w+): \{\n {4}name:\s*(['"])(.*)\2,$/gm,
  );
  return new Map(Array.from(dishes, ([, key, , name]) => [key, name]));
}
