import { readFileSync } from 'node:fs';

/** Returns the translated names of the meal plan's dishes by keys such as `bfOatmealBerries`. */
export function readDishNames(language) {
  const file = new URL(`../../app/locales/${language}/mealPlanCatalog.ts`, import.meta.url);
  const dishes = readFileSync(file, 'utf8').matchAll(
    /^ {2}(\w+): \{\n {4}name:\s*(['"])(.*)\2,$/gm,
  );
  return new Map(Array.from(dishes, ([, key, , name]) => [key, name]));
}
