import { isSameFood, buildDish } from './dishes.mjs';
import { readFoodWords } from './foodWords.mjs';
import {
  MODIFIER_AFTER_NOUN,
  hasNoun,
  isInterchangeable,
  isMadeOfEggs,
  isSubtypeOf,
  canReferTo,
} from './kinds.mjs';
import { capitalize, lowercaseFirst } from './names.mjs';
import { getAmount, getCountUnit, getExactAmount, getRelativeFactor } from './quantities.mjs';
import { parseLine } from './sentences.mjs';

/**
 * @typedef {import('./dishes.mjs').Item} Item
 * @typedef {import('./foods.mjs').Food} Food
 */

const scaleAmounts = (items, factor) =>
  items.map(item => ({ ...item, amount: item.amount * factor }));
const getEnergy = items =>
  items.reduce((sum, { food, amount }) => sum + amount * food.perUnit.kcal, 0) || 1;
const getTotalAmount = items => items.reduce((sum, { amount }) => sum + amount, 0);
export const withIngredients = items => [
  ...items,
  ...items.flatMap(({ food }) => food.recipe ?? []),
];

/**
 * Replaces a food in the meal and in the recipes of its dishes.
 * @param {Item[]} items
 * @param {Food} food
 * @param {(item: Item) => Item | undefined} change returns undefined to remove the item
 * @returns {Item[]}
 */
function updateFood(items, food, change) {
  return items.flatMap(item => {
    if (isSameFood(item.food, food)) return change(item) ?? [];
    if (!item.food.recipe?.some(part => isSameFood(part.food, food))) return item;
    const scale = item.amount / item.food.portion;
    const recipe = updateFood(scaleAmounts(item.food.recipe, scale), food, change);
    const dish = buildDish(scaleAmounts(recipe, 1 / scale));
    return { ...item, food: { ...item.food, ...dish }, amount: dish.portion * scale };
  });
}

/** The item most similar to a food: in chicken with rice, "it was turkey" replaces the chicken. */
export function findMostSimilar(items, food) {
  const getDifference = item =>
    Math.abs(item.food.perUnit.kcal - food.perUnit.kcal) + (item.food.diet === food.diet ? 0 : 10);
  return items
    .filter(item => isInterchangeable(item.food, food))
    .sort((one, other) => getDifference(one) - getDifference(other))[0];
}

/** Finds the item that a name refers to: "the rice" may be brown rice, "the fish" salmon. */
export function resolveFood(items, { food, name }, language) {
  const allItems = withIngredients(items);
  return (
    allItems.find(item => isSameFood(item.food, food)) ??
    allItems.find(item => isSubtypeOf(item.food, food) || hasNoun(item.name, name, language)) ??
    allItems.find(
      item =>
        canReferTo(food, item.food) ||
        // In some languages, french fries are called "potatoes".
        (isInterchangeable(food, item.food) && isInName([item], { food }, language)),
    ) ??
    (food.name === 'Egg' ? allItems.find(item => isMadeOfEggs(item.food)) : undefined) ??
    // A sandwich with cheese is stored as bread and cheese.
    (food.name === 'Sandwich' ? allItems.find(item => item.food.name === 'Bread') : undefined)
  );
}

export const combineInBothOrders = (one, other, language) => [
  `${one} ${lowercaseFirst(other, language)}`,
  `${other} ${lowercaseFirst(one, language)}`,
];

/** Finds items by the noun of their name: "wings" are chicken wings. */
export const findByNoun = (items, words, language) =>
  withIngredients(items).filter(({ name }) => words.some(word => hasNoun(name, word, language)));

/** Returns undefined unless the phrase names exactly one food. */
function parseSingleFood(phrase, language) {
  const { items, unknown } = parseLine(phrase, language);
  return items.length === 1 && !unknown.length ? items[0] : undefined;
}

/** Whether a phrase is a single name: "apple juice" is, "chicken rice" isn't. */
export const isSingleName = (phrase, language) => readFoodWords(phrase, language).length === 1;

const findFood = (word, language) => readFoodWords(word, language)[0]?.meaning?.food;

/** Replaces a food in a name: "Tuna salad" becomes "Chicken salad". */
export function replaceInName(name, isReplacedFood, replacement, language) {
  const words = name.split(' ');
  // The noun is never replaced, only its modifiers. Outside English, longer names usually start with
  // it ("Brötchen mit Käse"), as do those of rolls ("broodje kaas").
  const isNounFirst = MODIFIER_AFTER_NOUN.has(language) || (language !== 'en' && words.length > 2);
  const isBread = findFood(words[0], language)?.names[0].endsWith('bread roll');
  const nounIndex = isNounFirst || isBread ? 0 : words.length - 1;
  const index = words.findIndex((word, i) => {
    const food = i !== nounIndex && findFood(word, language);
    return food && isReplacedFood(food);
  });
  if (index < 0) return undefined;
  return capitalize(
    words.with(index, index ? lowercaseFirst(replacement, language) : replacement).join(' '),
  );
}

/** Replaces a food. A stated amount is kept if it fits the new food and isn't corrected as well. */
export function replaceFood(items, oldFood, replacement, language) {
  const change = item => {
    const isOldAmountIrrelevant =
      item.amount === item.food.portion || !isInterchangeable(item.food, replacement.food);
    const amount =
      replacement.hasStatedAmount || isOldAmountIrrelevant ? replacement.amount : item.amount;
    return { ...replacement, amount };
  };
  return items.flatMap(item => {
    const [changed] = updateFood([item], oldFood, change);
    if (changed === item || isSameFood(item.food, oldFood)) return changed;
    const name = replaceInName(
      item.name,
      food => isSameFood(food, oldFood),
      replacement.name,
      language,
    );
    return {
      ...changed,
      name: name ?? `${item.name} (${lowercaseFirst(replacement.name, language)})`,
    };
  });
}

/**
 * Changes the kind of an item: "it was chicken" turns a tuna sandwich into a chicken sandwich.
 * @param {Item[]} items
 * @param {(item: Item) => string[]} getNames returns possible new names of an item
 * @param {string} language
 * @param {boolean} [canBeSameFood] also accept the same food, such as a pizza with another topping
 */
export function changeVariety(items, getNames, language, canBeSameFood = false) {
  for (const item of items) {
    for (const phrase of getNames(item)) {
      const parsed = parseSingleFood(phrase, language);
      if (parsed && (!isSameFood(parsed.food, item.food) || (canBeSameFood && parsed.isSpecific))) {
        const replacement = { ...item, food: parsed.food, name: capitalize(phrase) };
        return items.map(other => (other === item ? replacement : other));
      }
    }
  }
  return undefined;
}

/** Applies a quantity without a food: "only half", "it was 300 g", "I ate 2 slices". */
export function applyMealQuantity(items, quantity, isOnly) {
  const exactAmount = getExactAmount(quantity);
  const amountFactor =
    exactAmount === undefined ? getRelativeFactor(quantity) : exactAmount / getTotalAmount(items);
  const isEnergy = quantity.unit === 'kcal' && quantity.count;
  const factor = isEnergy ? quantity.count / getEnergy(items) : amountFactor;
  if (factor === 0) return undefined;
  if (factor) return scaleAmounts(items, factor);
  // After "3 slices", "2" means slices.
  const unit = quantity.unit ?? items.find(item => item.unit)?.unit;
  const index = Math.max(
    items.findIndex(({ food }) => Object.hasOwn(food.measures, unit ?? 'piece')),
    0,
  );
  const { food } = items[index];
  return applyQuantity(items, items[index], { food, quantity: { ...quantity, unit } }, isOnly);
}

/** Applies a quantity to an item of the meal: "only one taco", "half the rice", "more cheese". */
export function applyQuantity(
  originalItems,
  target,
  { food, name, quantity, isSpecific },
  isOnly = false,
) {
  // "That's a chicken burrito"
  const isRenamed = isSpecific && isSameFood(target.food, food) && !food.recipe;
  const items = isRenamed
    ? updateFood(originalItems, food, item => ({ ...item, food, name }))
    : originalItems;
  if (!quantity) return items;
  const factor = getRelativeFactor(quantity);
  // "Two eggs" of an omelette have the weight of eggs.
  const statedAmount = getAmount(isMadeOfEggs(target.food) ? food : target.food, quantity);
  return updateFood(items, target.food, item => {
    const { change } = quantity;
    const changedAmount = change
      ? item.amount + (change > 1 ? statedAmount : -statedAmount)
      : statedAmount;
    const newAmount = factor ? item.amount * factor : changedAmount;
    const amount = isOnly ? Math.min(newAmount, item.amount) : newAmount;
    return amount > 0 ? { ...item, unit: getCountUnit(quantity) ?? item.unit, amount } : undefined;
  });
}

/** Whether a dish is named after a food, such as a cheese sandwich. */
export const isInName = (items, { food }, language) =>
  items.some(({ name }) =>
    name.split(' ').some(word => findFood(word, language)?.name === food.name),
  );

/** Removes a food. Returns undefined if it is an inseparable part of a dish. */
export function removeFood(items, unwanted, language) {
  const target = resolveFood(items, unwanted, language);
  if (target) {
    const { count, fraction } = unwanted.quantity ?? {};
    // "Take off one pancake" leaves the others.
    const isPart = count || fraction < 1;
    return updateFood(items, target.food, item => {
      const removedAmount = fraction
        ? item.amount * fraction
        : getAmount(item.food, unwanted.quantity);
      return isPart && removedAmount < item.amount
        ? { ...item, amount: item.amount - removedAmount }
        : undefined;
    });
  }
  return isInName(items, unwanted, language) ? undefined : items;
}

/** Removes the main item: "I had a burger" replaces a pizza, but not the drink. */
export function removeMainItem(items, { unit }) {
  const [main] = items
    .filter(item => item.food.unit === unit || items.length === 1)
    .sort((one, other) => getEnergy([other]) - getEnergy([one]));
  return items.filter(item => item !== main);
}
