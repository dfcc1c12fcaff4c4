import { applyCorrection } from './corrections.mjs';
import { isSameFood } from './dishes.mjs';
import { isSubtypeOf } from './kinds.mjs';
import { replaceFood, withIngredients, applyQuantity, removeFood } from './meals.mjs';
import { getCountUnit, getDefaultAmount } from './quantities.mjs';
import { normalizeText } from './phraseMatcher.mjs';
import { parseLine } from './sentences.mjs';

const tenths = value => Math.round(value * 10) / 10;

/**
 * Adds a food, or changes the dish that contains it: "Caesar salad with chicken", "latte with oat
 * milk".
 */
function addFood(meal, named, otherItems, language) {
  const { food, name, quantity, isUnsure, isInside, isWith } = named;
  const amount = getDefaultAmount(named, otherItems);
  if (!amount) return meal;
  const item = { food, name, amount, isUnsure, isInside, unit: getCountUnit(quantity) };
  const parts = meal.flatMap(dish => dish.food.recipe ?? []);
  const same = parts.find(part => isSameFood(part.food, food));
  if (same && (isWith || !quantity)) return applyQuantity(meal, same, named);
  const like = isWith && parts.find(part => isSubtypeOf(food, part.food));
  return like ? replaceFood(meal, like.food, item, language) : [...meal, item];
}

/** Parses a line without a previous meal. Returns undefined if it isn't understood. */
function parseNewMeal(line, language) {
  const { items, unknown } = parseLine(line, language);
  if (unknown.length) return undefined;
  const named = items.filter(item => !item.isNegated);
  const meal = named.reduce((before, item) => addFood(before, item, named, language), []);
  return items
    .filter(item => item.isNegated)
    .reduce((rest, item) => removeFood(rest, item, language) ?? rest, meal);
}

/**
 * Parses the foods and amounts in a description. Later lines correct earlier ones: they change an
 * amount, add a food, or remove one ("no cheese").
 * @param {string} text
 * @param {{ language?: string, known?: import('./dishes.mjs').Item[], isSample?: boolean }} [about]
 *   `known` is the meal to correct, `isSample` whether it is a placeholder for an unrecognised photo
 * @returns {{ items: import('./dishes.mjs').Item[], unknown: string[] }} no items if the last
 *   line isn't understood
 */
export function parseMeal(text, { language = 'en', known = [], isSample = false } = {}) {
  const lines = normalizeText(text)
    .split('\n')
    .filter(line => line.trim());
  const unknown = [];
  let items = known;
  let isKnown = true;
  let isGuess = isSample;
  for (const line of lines) {
    const better = items.length
      ? applyCorrection(items, line, { language, isSample: isGuess })
      : parseNewMeal(line, language);
    isKnown = !!better?.length;
    if (!isKnown) unknown.push(line);
    else {
      isGuess &&= better.some(({ food }) =>
        withIngredients(known).some(item => isSameFood(item.food, food)),
      );
      items = better;
    }
  }
  const rounded = items.map(item => ({ ...item, amount: tenths(item.amount) || 0.1 }));
  return { items: isKnown ? rounded : [], unknown };
}
