import { DISHES } from './dishes.mjs';
import { FOODS, foodsByName } from './foods.mjs';
import { capitalize } from './names.mjs';
import { NUMBERS, combineNumbers, parseNumber, parseNumbers } from './numbers.mjs';
import { createPhraseMatcher } from './phraseMatcher.mjs';

const FACTORS = parseNumbers(`
half 0.5, quarter 0.25, third 0.3333, double 2, triple 3, a bit 0.3333,
small 0.75, medium 1, regular 1, large 1.25, mini 0.5, huge 1.5`);

/** Units that don't depend on the food, in grams or millilitres. */
const EXACT_UNITS = new Map(
  parseNumbers(`
g 1, dag 10, hg 100, metric pound 500, kg 1000, oz 28.35, lb 453.6, ml 1, cl 10, dl 100, l 1000,
fl oz 29.6, quart 946, gallon 3785`),
);

/** Default weights of household measures, for foods that don't define their own. */
export const MEASURES = new Map(
  parseNumbers(`
cup 200, glass 250, mug 300, bottle 500, can 330, pint 500, tbsp 15, tsp 5, slice 30, handful 30,
scoop 30, pinch 1, splash 30, drop 1, spoon 15, bite 15, sip 20, cube 10, square 6, ring 10, stick 10, strip 15,
wedge 25, leaf 5, knob 10, dollop 15, squeeze 5, crumb 1, ladle 150, skewer 75, clove 5`),
);

const ROLES = 'and, with, of, or, add, only, without, left out, this is, the, at'.split(', ');

const units = new Set([
  ...['piece', 'portion', 'kcal', '%', 'inch'],
  ...MEASURES.keys(),
  ...EXACT_UNITS.keys(),
  ...FOODS.flatMap(food => Object.keys(food.measures)),
]);

const MEANINGS = new Map([
  ...[...units].map(unit => [unit, { unit }]),
  ...NUMBERS.map(([word, number]) => [word, { number, isFew: word === 'few' }]),
  ...FACTORS.map(([word, factor]) => [word, { factor }]),
  ...ROLES.map(role => [role, { role }]),
  ['a', { number: 1, isArticle: true }],
  ['less', { factor: 0.5, isLess: true }],
  ...[...FOODS, ...DISHES]
    // Dishes such as "Steak and fries" are parsed as their ingredients.
    .filter(({ names, recipe }) => !recipe || names.length > 1 || !/ (and|with) /.test(names[0]))
    .flatMap(food => food.names.map(name => [name, { food }])),
  // Without a number, these are two.
  ...['egg', 'fried egg'].map(name => [`${name}s`, { food: foodsByName.get(name), count: 2 }]),
]);

const matcher = createPhraseMatcher(MEANINGS);
export const findFoodWords = matcher.findPhrases;

/** Translates the English name of a food. Returns it unchanged if it has no translation. */
export function translateFoodName(language, name) {
  const { food } = MEANINGS.get(name.toLowerCase()) ?? {};
  const names = [name.toLowerCase(), ...(food?.names ?? [])];
  const translations = names.map(other => matcher.getName(MEANINGS.get(other), language));
  return capitalize(translations.find(Boolean) ?? name);
}

/** Content of fat or alcohol in percent, such as "cream 30 %", isn't an amount. */
const MIN_PERCENTAGE = 50;
/** Above this count, "150 rice" means grams. */
const MAX_COUNT = 30;
const MAX_PORTIONS = 4;

/** @typedef {{ count?: number, factor?: number, unit?: string, isArticle?: boolean, isFew?: boolean, isLess?: boolean, isMore?: boolean }} Quantity */

export const isQuantity = ({ number, meaning }) =>
  number !== undefined ||
  (!meaning?.food && ['number', 'factor', 'unit'].some(key => Object.hasOwn(Object(meaning), key)));

/**
 * Adds a word to a quantity. Returns undefined if the word isn't part of it.
 * @param {Quantity} quantity
 * @param {ReturnType<typeof findFoodWords>[0]} phrase
 * @param {boolean} [isSeparate] whether other words are before it
 * @returns {Quantity | undefined}
 */
export function addToQuantity(quantity, phrase, isSeparate = false) {
  const { number, meaning = {} } = phrase;
  const nextNumber = number === undefined ? meaning.number : parseNumber(number);
  const { count, factor = 1, unit } = quantity;
  // "A bit less"
  if (meaning.isLess) return { ...quantity, factor: meaning.factor, isLess: true };
  if (meaning.factor) return { ...quantity, factor: factor * meaning.factor };
  if (meaning.unit)
    return unit && unit !== 'piece' ? undefined : { ...quantity, unit: meaning.unit };
  // "A cup and a half"
  if (unit && meaning.number < 1) return { ...quantity, count: (count ?? 1) + meaning.number };
  const isComplete = count !== undefined && (unit || (isSeparate && !quantity.isArticle));
  if (nextNumber === undefined || isComplete) return undefined;
  // "Around nine a sandwich", "around 8 two eggs"
  const isTime = nextNumber >= 1 && nextNumber < count;
  if (isTime && (meaning.isArticle || count % 10)) return addToQuantity({}, phrase);
  return {
    ...quantity,
    count: combineNumbers(count, nextNumber),
    isArticle: count === undefined && meaning.isArticle,
    isFew: meaning.isFew,
  };
}

/** The amount in g or ml, if it doesn't depend on the food. */
export const getExactAmount = ({ count = 1, factor = 1, unit }) =>
  EXACT_UNITS.has(unit) ? count * factor * EXACT_UNITS.get(unit) : undefined;

/** The amount of a food in g or ml. */
export function getAmount(food, quantity) {
  const { count, factor = 1, unit, isArticle, isFew } = quantity;
  const { measures, portion } = food;
  const times = (count ?? 1) * factor;
  const piece = measures.piece ?? portion;
  if (unit === 'kcal') return times / (food.perUnit.kcal || 1);
  if (unit === '%') return times < MIN_PERCENTAGE ? portion : (times / 100) * portion;
  if (unit === 'inch' || unit === 'portion') return portion * (unit === 'inch' ? 1 : times);
  if (unit === 'piece')
    return times * Math.min(measures.piece ?? measures.slice ?? portion, portion);
  if (unit) {
    // A bowl of crisps weighs less than one of soup, and a slice no more than the whole piece.
    const maxWeight = unit === 'slice' ? piece : food.unit === 'ml' ? Infinity : 1.5 * portion;
    const weight = measures[unit] ?? Math.min(MEASURES.get(unit) ?? portion, maxWeight);
    return getExactAmount(quantity) ?? times * weight;
  }
  // "Beer 0,5" is half a litre.
  if (count < 1 && food.unit === 'ml') return times * 1000;
  if (count >= MAX_COUNT && piece > 15) return count;
  // "A fries" is a portion.
  if (count === undefined || (isArticle && piece < portion / 4))
    return factor * Math.max(piece, portion);
  // More than four pieces of unknown weight are a portion, not five of them.
  if (!measures.piece && count > MAX_PORTIONS && food.unit === 'g') return factor * portion;
  // "A few fries" are more than three.
  return isFew ? Math.max(times * piece, portion / 3) : times * piece;
}
