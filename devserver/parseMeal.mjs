import { applyCorrection } from './corrections.mjs';
import { isSameFood } from './dishes.mjs';
import { isSubtypeOf } from './kinds.mjs';
import { replaceFood, withIngredients, applyQuantity, removeFood } from './meals.mjs';
import { getCountUnit, getDefaultAmount } from './quantities.mjs';
import { normalizeText } from './phraseMatcher.mjs';
import { parseLine } from './sentences.mjs';

const roundToTenths = value => Math.round(value * 10) / 10;

/**
 * Adds a food, or changes the dish that contains it: "Caesar salad with chicken", "latte with oat
 * milk".
 */
function addFood(meal, mention, otherItems, language) {
  const { food, name, quantity, isUncertain, isAfterWith } = mention;
  const amount = getDefaultAmount(mention, otherItems);
  if (!amount) return meal;
  const item = { food, name, amount, isUncertain, unit: getCountUnit(quantity) };
  const ingredients = meal.flatMap(dish => dish.food.recipe ?? []);
  const sameIngredient = ingredients.find(ingredient => isSameFood(ingredient.food, food));
  if (sameIngredient && (isAfterWith || !quantity)) {
    return applyQuantity(meal, sameIngredient, mention);
  }
  const similarIngredient =
    isAfterWith && ingredients.find(ingredient => isSubtypeOf(food, ingredient.food));
  return similarIngredient
    ? replaceFood(meal, similarIngredient.food, item, language)
    : [...meal, item];
}

/** Parses a line without a previous meal. Returns undefined if it isn't understood. */
function parseNewMeal(line, language) {
  const { items, unknown } = parseLine(line, language);
  if (unknown.length) return undefined;
  const eaten = items.filter(item => !item.isNegated);
  const meal = eaten.reduce((previous, item) => addFood(previous, item, eaten, language), []);
  return items
    .filter(item => item.isNegated)
    .reduce((remaining, item) => removeFood(remaining, item, language) ?? remaining, meal);
}

/**
 * Parses the foods and amounts in a description. Later lines correct earlier ones: they change an
 * amount, add a food, or remove one ("no cheese").
 * @param {string} text
 * @param {{ language?: string, previousItems?: import('./dishes.mjs').Item[], isSample?: boolean }} [options]
 *   `previousItems` is the meal to correct, `isSample` whether it is a placeholder for an unrecognised photo
 * @returns {{ items: import('./dishes.mjs').Item[], unknown: string[] }} no items if the last
 *   line isn't understood
 */
export function parseMeal(text, { language = 'en', previousItems = [], isSample = false } = {}) {
  const lines = normalizeText(text)
    .split('\n')
    .filter(line => line.trim());
  const unknown = [];
  let items = previousItems;
  let isUnderstood = true;
  let isStillSample = isSample;
  for (const line of lines) {
    const newItems = items.length
      ? applyCorrection(items, line, { language, isSample: isStillSample })
      : parseNewMeal(line, language);
    isUnderstood = !!newItems?.length;
    if (!isUnderstood) unknown.push(line);
    else {
      isStillSample &&= newItems.some(({ food }) =>
        withIngredients(previousItems).some(item => isSameFood(item.food, food)),
      );
      items = newItems;
    }
  }
  const rounded = items.map(item => ({ ...item, amount: roundToTenths(item.amount) || 0.1 }));
  return { items: isUnderstood ? rounded : [], unknown };
}
