import { applyCorrection } from './corrections.mjs';
import { isSame } from './dishes.mjs';
import { isSubtypeOf } from './kinds.mjs';
import { replaceFood, withParts, applyQuantity, without } from './meals.mjs';
import { getCountUnit, defaultAmount } from './quantities.mjs';
import { normalizeText } from './phraseMatcher.mjs';
import { parseLine } from './sentences.mjs';

const tenths = value => Math.round(value * 10) / 10;

/** "Caesar salad with chicken" has the chicken in it, "latte with oat milk" another milk. */
function withNext(meal, named, beside, language) {
  const { food, name, quantity, isUnsure, isInside, isWith } = named;
  const amount = defaultAmount(named, beside);
  if (!amount) return meal;
  const item = { food, name, amount, isUnsure, isInside, unit: getCountUnit(quantity) };
  const parts = meal.flatMap(dish => dish.food.recipe ?? []);
  const same = parts.find(part => isSame(part.food, food));
  if (same && (isWith || !quantity)) return applyQuantity(meal, same, named);
  const like = isWith && parts.find(part => isSubtypeOf(food, part.food));
  return like ? replaceFood(meal, like.food, item, language) : [...meal, item];
}

/** The meal that a line names, or nothing when it isn't understood. */
function described(line, language) {
  const { items, unknown } = parseLine(line, language);
  if (unknown.length) return undefined;
  const named = items.filter(item => !item.isNegated);
  const meal = named.reduce((before, item) => withNext(before, item, named, language), []);
  return items
    .filter(item => item.isNegated)
    .reduce((rest, item) => without(rest, item, language) ?? rest, meal);
}

/**
 * The foods and amounts that a description names. Later lines correct earlier ones: they change the
 * amount of a food, add one, or take one away ("no cheese").
 *
 * @param {string} text
 * @param {{ language?: string, known?: import('./dishes.mjs').Item[], isSample?: boolean }} [about] what the
 *   lines correct, if anything, and whether it only stands for what nobody recognised
 * @returns {{ items: import('./dishes.mjs').Item[], unknown: string[] }} without items when the last line
 *   isn't understood; earlier ones that weren't have failed before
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
      : described(line, language);
    isKnown = !!better?.length;
    if (!isKnown) unknown.push(line);
    else {
      isGuess &&= better.some(({ food }) => withParts(known).some(item => isSame(item.food, food)));
      items = better;
    }
  }
  const rounded = items.map(item => ({ ...item, amount: tenths(item.amount) || 0.1 }));
  return { items: isKnown ? rounded : [], unknown };
}
