import { isSame, madeOf } from './dishes.mjs';
import { readFoodWords } from './foodWords.mjs';
import {
  MODIFIER_AFTER_NOUN,
  isCalled,
  isInterchangeable,
  isMadeOfEggs,
  isSubtypeOf,
  standsFor,
} from './kinds.mjs';
import { capitalized, lowercaseFirst } from './names.mjs';
import { amountOf, getCountUnit, getExactAmount, getRelativeFactor } from './quantities.mjs';
import { parseLine } from './sentences.mjs';

/**
 * @typedef {import('./dishes.mjs').Item} Item
 * @typedef {import('./foods.mjs').Food} Food
 */

const scaled = (items, factor) => items.map(item => ({ ...item, amount: item.amount * factor }));
const energyOf = items =>
  items.reduce((sum, { food, amount }) => sum + amount * food.perUnit.kcal, 0) || 1;
const totalOf = items => items.reduce((sum, { amount }) => sum + amount, 0);
export const withParts = items => [...items, ...items.flatMap(({ food }) => food.recipe ?? [])];

/**
 * The meal with something else in the place of a food, also where a dish is made of it.
 *
 * @param {Item[]} items
 * @param {Food} food
 * @param {(item: Item) => Item | undefined} change gives nothing to take it away
 * @returns {Item[]}
 */
function withChange(items, food, change) {
  return items.flatMap(item => {
    if (isSame(item.food, food)) return change(item) ?? [];
    if (!item.food.recipe?.some(part => isSame(part.food, food))) return item;
    const scale = item.amount / item.food.portion;
    const recipe = withChange(scaled(item.food.recipe, scale), food, change);
    const dish = madeOf(scaled(recipe, 1 / scale));
    return { ...item, food: { ...item.food, ...dish }, amount: dish.portion * scale };
  });
}

/** The one that is most like a food: who had chicken with rice and says "it was turkey" had the rice. */
export function closest(items, food) {
  const distanceTo = item =>
    Math.abs(item.food.perUnit.kcal - food.perUnit.kcal) + (item.food.diet === food.diet ? 0 : 10);
  return items
    .filter(item => isInterchangeable(item.food, food))
    .sort((one, other) => distanceTo(one) - distanceTo(other))[0];
}

/** What in the meal somebody means by a name: "the rice" may be brown, "the fish" salmon. */
export function resolveFood(items, { food, name }, language) {
  const all = withParts(items);
  return (
    all.find(item => isSame(item.food, food)) ??
    all.find(item => isSubtypeOf(item.food, food) || isCalled(item.name, name, language)) ??
    all.find(
      item =>
        standsFor(food, item.food) ||
        // "No potatoes", of what is called by them in a language
        (isInterchangeable(food, item.food) && isMentioned([item], { food }, language)),
    ) ??
    (food.name === 'Egg' ? all.find(item => isMadeOfEggs(item.food)) : undefined) ??
    // A sandwich with cheese is bread and cheese.
    (food.name === 'Sandwich' ? all.find(item => item.food.name === 'Bread') : undefined)
  );
}

export const inBothOrders = (one, other, language) => [
  `${one} ${lowercaseFirst(other, language)}`,
  `${other} ${lowercaseFirst(one, language)}`,
];

/** "Wings" are chicken wings, though nothing here is only called so. */
export const findCalled = (items, words, language) =>
  withParts(items).filter(({ name }) => words.some(word => isCalled(name, word, language)));

/** The one food that a phrase names. */
function readName(phrase, language) {
  const { items, unknown } = parseLine(phrase, language);
  return items.length === 1 && !unknown.length ? items[0] : undefined;
}

/** "Apple juice" and "chocolate ice cream" are names, "chicken rice" isn't. */
export const isName = (phrase, language) => readFoodWords(phrase, language).length === 1;

const foodIn = (word, language) => readFoodWords(word, language)[0]?.meaning?.food;

/** "Tuna salad" with chicken in place of the tuna is "Chicken salad". */
export function nameWith(name, isOld, better, language) {
  const words = name.split(' ');
  // What it is stays: "frozen yogurt" makes no "ice yogurt" of an ice cream.
  const isHeadFirst = MODIFIER_AFTER_NOUN.has(language) || (language !== 'en' && words.length > 2);
  const isBread = foodIn(words[0], language)?.names[0].endsWith('bread roll');
  const head = isHeadFirst || isBread ? 0 : words.length - 1;
  const at = words.findIndex((word, i) => {
    const food = i !== head && foodIn(word, language);
    return food && isOld(food);
  });
  if (at < 0) return undefined;
  return capitalized(words.with(at, at ? lowercaseFirst(better, language) : better).join(' '));
}

/** One food in the place of another, which keeps its amount unless that was only the usual one. */
export function replaceFood(items, old, better, language) {
  const change = item => {
    const isUsual = item.amount === item.food.portion || !isInterchangeable(item.food, better.food);
    const amount = better.isMeasured || isUsual ? better.amount : item.amount;
    return { ...better, amount, isInside: item.isInside };
  };
  return items.flatMap(item => {
    const [changed] = withChange([item], old, change);
    if (changed === item || isSame(item.food, old)) return changed;
    const name = nameWith(item.name, food => isSame(food, old), better.name, language);
    return { ...changed, name: name ?? `${item.name} (${lowercaseFirst(better.name, language)})` };
  });
}

/**
 * "It was chicken" makes another sandwich of a tuna sandwich, and "brown" another rice of rice.
 *
 * @param {Item[]} items
 * @param {(item: Item) => string[]} phrasesFor what one of them may be called instead
 * @param {string} language
 * @param {boolean} [isAny] whether it may also be the same, as a pizza is one with anything on it
 */
export function ofOtherKind(items, phrasesFor, language, isAny = false) {
  for (const item of items) {
    for (const phrase of phrasesFor(item)) {
      const read = readName(phrase, language);
      if (read && (!isSame(read.food, item.food) || (isAny && read.isOfKind))) {
        const better = { ...item, food: read.food, name: capitalized(phrase) };
        return items.map(old => (old === item ? better : old));
      }
    }
  }
  return undefined;
}

/** Applies what a line says without naming a food: "only half", "it was 300 g", "I ate 2 slices". */
export function withQuantity(items, quantity, isOnly) {
  const exact = getExactAmount(quantity);
  const share = exact === undefined ? getRelativeFactor(quantity) : exact / totalOf(items);
  const isEnergy = quantity.unit === 'kcal' && quantity.count;
  const factor = isEnergy ? quantity.count / energyOf(items) : share;
  if (factor === 0) return undefined;
  if (factor) return scaled(items, factor);
  // After "3 slices", "2" are slices.
  const unit = quantity.unit ?? items.find(item => item.unit)?.unit;
  const at = Math.max(
    items.findIndex(({ food }) => Object.hasOwn(food.measures, unit ?? 'piece')),
    0,
  );
  const { food } = items[at];
  return applyQuantity(items, items[at], { food, quantity: { ...quantity, unit } }, isOnly);
}

/** Applies what a line says of something that is there: "only one taco", "half the rice", "more cheese". */
export function applyQuantity(before, meant, { food, name, quantity, isOfKind }, isOnly = false) {
  // "That's a chicken burrito"
  const isNamed = isOfKind && isSame(meant.food, food) && !food.recipe;
  const items = isNamed ? withChange(before, food, item => ({ ...item, food, name })) : before;
  if (!quantity) return items;
  const share = getRelativeFactor(quantity);
  const said = amountOf(isMadeOfEggs(meant.food) ? food : meant.food, quantity);
  return withChange(items, meant.food, item => {
    const { change } = quantity;
    const counted = change ? item.amount + (change > 1 ? said : -said) : said;
    const whole = share ? item.amount * share : counted;
    const amount = isOnly ? Math.min(whole, item.amount) : whole;
    return amount > 0 ? { ...item, unit: getCountUnit(quantity) ?? item.unit, amount } : undefined;
  });
}

/** Whether a dish is called by a food, as a cheese sandwich is by the cheese. */
export const isMentioned = (items, { food }, language) =>
  items.some(({ name }) =>
    name.split(' ').some(word => foodIn(word, language)?.name === food.name),
  );

/** The meal without something, or nothing when it is in there but can't be taken out. */
export function without(items, unwanted, language) {
  const meant = resolveFood(items, unwanted, language);
  if (meant) {
    const { count, share } = unwanted.quantity ?? {};
    // "Take off one pancake" leaves the others.
    const isPart = count || share < 1;
    return withChange(items, meant.food, item => {
      const less = share ? item.amount * share : amountOf(item.food, unwanted.quantity);
      return isPart && less < item.amount ? { ...item, amount: item.amount - less } : undefined;
    });
  }
  return isMentioned(items, unwanted, language) ? undefined : items;
}

/** Who had a burger and not what was thought had no pizza, but the drink beside it. */
export function withoutMain(items, { unit }) {
  const [main] = items
    .filter(item => item.food.unit === unit || items.length === 1)
    .sort((one, other) => energyOf([other]) - energyOf([one]));
  return items.filter(item => item !== main);
}
