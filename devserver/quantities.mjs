import { EXACT_UNITS, MEASURES } from './foodWords.mjs';

/**
 * A quantity as described, before it is applied to a food: half an apple is half of one, half the
 * rice is half of the previous amount.
 * @typedef {{ count?: number, fraction?: number, size?: number, unit?: string, isArticle?: boolean,
 *   isPluralUnit?: boolean, isFew?: boolean, change?: number, isVague?: boolean }} Quantity
 *   `fraction`, `size` and `change` ("more") are factors. `isArticle` if the count is only "a",
 *   `isVague` if the quantity may belong to an unknown word.
 */

/** "A bit of cheese" is a third of the default portion. */
const BIT = 1 / 3;
/** Above this count, a bare number means pieces of unknown weight, not portions. */
const MAX_PORTIONS = 4;

const HOT_DRINKS = new Set(['coffee', 'tea', 'latte', 'cappuccino', 'flavoured latte']);
const DRINK_ADDITIONS = new Set(
  'milk, whole milk, skimmed milk, cream, oat milk, soy milk, almond milk'.split(', '),
);
const SPLASH_ML = 30;
/** In g. A soup or sandwich contains less than a portion of a food. */
const MAX_FILLING_AMOUNT = 60;

const SERVING_DISHES = new Set(['bowl', 'plate']);

/** The weight of a measure for a food that doesn't define it. */
function getDefaultMeasure(unit, { portion, measures, recipe }) {
  const defaultWeight = MEASURES[unit] ?? portion;
  if (SERVING_DISHES.has(unit) && recipe) return portion;
  // A bowl of crisps weighs less than one of soup, and a slice no more than the whole piece.
  if (SERVING_DISHES.has(unit)) return Math.min(defaultWeight, 1.5 * portion);
  return unit === 'slice' ? Math.min(defaultWeight, measures.piece ?? portion) : defaultWeight;
}

const isExact = unit => Object.hasOwn(EXACT_UNITS, unit ?? '');

export function parseWrittenNumber(text) {
  const [numerator, denominator] = text.replace(/\s/g, '').split('/').map(Number);
  if (denominator !== undefined) return denominator ? numerator / denominator : numerator;
  // "1,000" is a thousand, "0,250" a quarter.
  if (/^[1-9]\d{0,2}([.,]\d{3})+$/.test(text)) return Number(text.replace(/[.,]/g, ''));
  return Number(text.replace(/\s/g, '').replace(',', '.'));
}

export const isQuantity = ({ number, meaning }) =>
  number !== undefined ||
  ['number', 'times', 'fraction', 'size', 'unit', 'change'].some(key =>
    Object.hasOwn(Object(meaning), key),
  ) ||
  ['a', 'half'].includes(meaning?.role);

/**
 * Adds a word to a quantity. Returns undefined if the word starts another one.
 * @param {Quantity} quantity
 * @returns {Quantity | undefined}
 */
export function addWord(quantity, { number, meaning, isExact: isExactMatch, word }) {
  const { count, fraction = 1, unit, isArticle } = quantity;
  const { role, size, times, fraction: nextFraction, unit: nextUnit } = Object(meaning);
  if (role === 'a') return { ...quantity, count: count ?? 1, isArticle: count === undefined };
  // "Two and a half", but "soup and a half sandwich"
  if (role === 'half' && !count && !unit) return { ...quantity, fraction: fraction / 2 };
  if (role === 'half') return { ...quantity, count: (count ?? 1) + 0.5 };
  if (size) return { ...quantity, size };
  if (meaning?.change) {
    return { ...quantity, change: meaning.change, unit: unit === 'bit' ? undefined : unit };
  }
  if (nextUnit) {
    const isPluralUnit = !isExactMatch && /s$/i.test(word);
    if (!unit || unit === 'piece' || unit === 'bit')
      return { ...quantity, unit: nextUnit, isPluralUnit };
    // "A can of 330 ml" contains 330 ml.
    return isExact(unit) && !isExact(nextUnit) ? quantity : undefined;
  }
  // "Pizza slices 3"
  if (unit)
    return quantity.isPluralUnit && number
      ? { ...quantity, count: parseWrittenNumber(number) }
      : undefined;
  if (times) return { ...quantity, count: (count ?? 1) * times, isArticle: false };
  // "A third of the fries" isn't a third of one.
  if (nextFraction) return { ...quantity, fraction: fraction * nextFraction, isArticle: false };
  const nextCount = meaning?.number ?? parseWrittenNumber(number);
  // "1 1/2", "twenty five"
  const isAdded =
    !isArticle &&
    (nextCount < 1 ||
      (count % 10 === 0 && nextCount < 10) ||
      (count % 100 === 0 && nextCount < 100));
  const isFew = !!meaning?.isFew;
  return {
    ...quantity,
    count: count && isAdded ? count + nextCount : nextCount,
    isArticle: false,
    isFew,
  };
}

/** The factor for the previous amount, if the quantity is relative. */
export function getRelativeFactor({ count, fraction = 1, size, unit, isArticle, change }) {
  if (unit === 'times as much') return (count ?? 1) * fraction;
  if (unit === 'bit') return BIT;
  if (change && !unit && count === undefined) return change;
  if (unit && unit !== 'portion') return undefined;
  if (isArticle && !size) return undefined;
  const isFraction = fraction !== 1 || count < 1;
  return isFraction ? (count ?? 1) * fraction : (count ?? 1) === 1 ? size : undefined;
}

export function getExactAmount({ count, fraction = 1, unit }) {
  // Without a number, "gram" is ignored, and "kilo" is one kilogram.
  const isAmount =
    isExact(unit) && (count ?? (fraction === 1 ? undefined : 1) ?? EXACT_UNITS[unit] > 1);
  return isAmount ? (count ?? 1) * fraction * EXACT_UNITS[unit] : undefined;
}

/** The unit for a later correction that is only a number. */
export const getCountUnit = ({ unit } = {}) => (isExact(unit) || unit === 'bit' ? undefined : unit);

function getPieceWeight({ measures, portion, unit }, { count = 1, isVague }) {
  const isInPortions = !isVague && (unit === 'ml' || count <= MAX_PORTIONS);
  return measures.piece ?? (isInPortions ? portion : portion / Math.max(count, 1));
}

/** The amount in g or ml. */
export function getAmount(food, quantity = {}) {
  const {
    count,
    fraction = 1,
    size = 1,
    unit,
    isArticle,
    isPluralUnit,
    isFew,
    change = 1,
    isVague,
  } = quantity;
  const { measures, portion } = food;
  const exact = getExactAmount(quantity);
  if (exact !== undefined) return exact;
  if (unit === 'kcal') return (count ?? 1) / (food.perUnit.kcal || 1);
  if (unit === 'bit') return BIT * portion;
  const factor = (count ?? 1) * fraction * size;
  if (unit === 'piece') {
    // A piece of pizza is a slice, a piece of baguette isn't a whole one.
    return factor * Math.min(measures.piece ?? measures.slice ?? portion, portion);
  }
  if (unit) {
    const measure = measures[unit] ?? getDefaultMeasure(unit, food);
    // "Apple slices" are one apple.
    const isUncounted = isPluralUnit && count === undefined && fraction === 1;
    return isUncounted ? Math.max(portion, 2 * measure) : factor * measure;
  }
  // "A large fries", "a bunch of grapes"
  if (isArticle && (measures.portion || isVague)) return factor * (measures.portion ?? portion);
  const piece = getPieceWeight(food, quantity);
  // "A few fries" are more than three, "a few potatoes" aren't.
  if (isFew) return Math.max(factor * piece, food.unit === 'g' ? BIT * portion : 0);
  // "150 rice" means grams, "30 almonds" means almonds.
  if (count >= 30 && (measures.piece ?? portion) > 15) return count;
  if (count !== undefined) return factor * piece;
  // Half of a portion with several pieces, or of the whole loaf
  if (fraction !== 1) return factor * Math.max(piece, portion);
  return factor * portion * change;
}

/**
 * The amount of a food next to others: milk in a coffee is a splash.
 * @param {import('./sentences.mjs').MentionedFood} mention
 * @param {{ food: import('./foods.mjs').Food }[]} otherItems
 */
export function getDefaultAmount({ food, quantity, isInsideDish }, otherItems) {
  const isPoured =
    DRINK_ADDITIONS.has(food.names[0]) &&
    otherItems.some(item => HOT_DRINKS.has(item.food.names[0]));
  if (isPoured && (!quantity || quantity.unit === 'bit')) return SPLASH_ML;
  // "With extra cheese" has the default amount of it.
  const isDefault = !quantity || (quantity.change && !quantity.count && !quantity.unit);
  const amount = getAmount(food, isDefault ? undefined : quantity);
  return isInsideDish && isDefault && food.unit === 'g'
    ? Math.min(amount, MAX_FILLING_AMOUNT)
    : amount;
}
