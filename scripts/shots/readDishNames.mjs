import { readFileSync } from 'node:fs';

/** What a language calls the dishes, by the keys of its table. */
export function readDishNames(language) {
  const file = new URL(`../../app/locales/${language}/mealPlanCatalog.ts`, import.meta.url);
  const dishes = readFileSync(file, 'utf8').matchAll(
    /^ {2}(\w+): \{\n {4}name:\s*(['"])(.*)\2,$/gm,
  );
  return new Map(Array.from(dishes, ([, key, , name]) => [key, name]));
}
