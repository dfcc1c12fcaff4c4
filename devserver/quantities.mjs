import { EXACT_UNITS, MEASURES } from './foodWords.mjs';

/**
 * A quantity as described, before it is applied to a food: half an apple is half of one, half the
 * rice is half of the previous amount.
 * @typedef {{ count?: number, share?: number, size?: number, unit?: string, isArticle?: boolean,
 *   isSeveral?: boolean, isFew?: boolean, change?: number, isVague?: boolean }} Quantity
 *   `isVague` if it may belong to an unknown word
 */

/** "A bit of cheese" is a third of the default portion. */
const BIT = 1 / 3;
/** Above this count, a bare number means pieces of unknown weight, not portions. */
const MAX_PORTIONS = 4;

const HOT_DRINKS = new Set(['coffee', 'tea', 'latte', 'cappuccino', 'flavoured latte']);
const DRINK_ADDITIONS = new Set(
  'milk, whole milk, skimmed milk, cream, oat milk, soy milk, almond milk'.split(', '),
);
const SPLASH = 30;
/** In g. A soup or sandwich contains less than a portion of a food. */
const MAX_FILLING_AMOUNT = 60;

const SERVING_DISHES = new Set(['bowl', 'plate']);

/** The weight of a measure for a food that doesn't define it. */
function getDefaultMeasure(unit, { portion, measures, recipe }) {
  const usual = MEASURES[unit] ?? portion;
  if (SERVING_DISHES.has(unit) && recipe) return portion;
  // A bowl of crisps weighs less than one of soup, and a slice no more than the whole piece.
  if (SERVING_DISHES.has(unit)) return Math.min(usual, 1.5 * portion);
  return unit === 'slice' ? Math.min(usual, measures.piece ?? portion) : usual;
}

const isExact = unit => Object.hasOwn(EXACT_UNITS, unit ?? '');

export function parseWrittenNumber(text) {
  const [top, bottom] = text.replace(/\s/g, '').split('/').map(Number);
  if (bottom !== undefined) return bottom ? top / bottom : top;
  // "1,000" is a thousand, "0,250" a quarter.
  if (/^[1-9]\d{0,2}([.,]\d{3})+$/.test(text)) return Number(text.replace(/[.,]/g, ''));
  return Number(text.replace(/\s/g, '').replace(',', '.'));
}

export const isQuantity = ({ number, meaning }) =>
  number !== undefined ||
  ['number', 'times', 'share', 'size', 'unit', 'change'].some(key =>
    Object.hasOwn(Object(meaning), key),
  ) ||
  ['a', 'half'].includes(meaning?.role);

/**
 * Adds a word to a quantity. Returns undefined if the word starts another one.
 * @param {Quantity} quantity
 * @returns {Quantity | undefined}
 */
export function addWord(quantity, { number, meaning, isExact: isExactMatch, word }) {
  const { count, share = 1, unit, isArticle } = quantity;
  const { role, size, times, share: part, unit: nextUnit } = Object(meaning);
  if (role === 'a') return { ...quantity, count: count ?? 1, isArticle: count === undefined };
  // "Two and a half", but "soup and a half sandwich"
  if (role === 'half' && !count && !unit) return { ...quantity, share: share / 2 };
  if (role === 'half') return { ...quantity, count: (count ?? 1) + 0.5 };
  if (size) return { ...quantity, size };
  if (meaning?.change) {
    return { ...quantity, change: meaning.change, unit: unit === 'bit' ? undefined : unit };
  }
  if (nextUnit) {
    const isSeveral = !isExactMatch && /s$/i.test(word);
    if (!unit || unit === 'piece' || unit === 'bit')
      return { ...quantity, unit: nextUnit, isSeveral };
    // "A can of 330 ml" contains 330 ml.
    return isExact(unit) && !isExact(nextUnit) ? quantity : undefined;
  }
  // "Pizza slices 3"
  if (unit)
    return quantity.isSeveral && number
      ? { ...quantity, count: parseWrittenNumber(number) }
      : undefined;
  if (times) return { ...quantity, count: (count ?? 1) * times, isArticle: false };
  // "A third of the fries" isn't a third of one.
  if (part) return { ...quantity, share: share * part, isArticle: false };
  const next = meaning?.number ?? parseWrittenNumber(number);
  // "1 1/2", "twenty five"
  const isMore =
    !isArticle &&
    (next < 1 || (count % 10 === 0 && next < 10) || (count % 100 === 0 && next < 100));
  const isFew = !!meaning?.isFew;
  return { ...quantity, count: count && isMore ? count + next : next, isArticle: false, isFew };
}

/** The factor for the previous amount, if the quantity is relative. */
export function getRelativeFactor({ count, share = 1, size, unit, isArticle, change }) {
  if (unit === 'times as much') return (count ?? 1) * share;
  if (unit === 'bit') return BIT;
  if (change && !unit && count === undefined) return change;
  if (unit && unit !== 'portion') return undefined;
  if (isArticle && !size) return undefined;
  const isShare = share !== 1 || count < 1;
  return isShare ? (count ?? 1) * share : (count ?? 1) === 1 ? size : undefined;
}

export function getExactAmount({ count, share = 1, unit }) {
  // "Gram" without a number is ignored.
  const isAmount =
    isExact(unit) && (count ?? (share === 1 ? undefined : 1) ?? EXACT_UNITS[unit] > 1);
  return isAmount ? (count ?? 1) * share * EXACT_UNITS[unit] : undefined;
}

/** The unit for a later correction that is only a number. */
export const getCountUnit = ({ unit } = {}) => (isExact(unit) || unit === 'bit' ? undefined : unit);

/** The weight of one piece. */
function getPieceWeight({ measures, portion, unit }, { count = 1, isVague }) {
  const isPortion = !isVague && (unit === 'ml' || count <= MAX_PORTIONS);
  return measures.piece ?? (isPortion ? portion : portion / Math.max(count, 1));
}

/** The amount in g or ml. */
export function getAmount(food, quantity = {}) {
  const {
    count,
    share = 1,
    size = 1,
    unit,
    isArticle,
    isSeveral,
    isFew,
    change = 1,
    isVague,
  } = quantity;
  const { measures, portion } = food;
  const exact = getExactAmount(quantity);
  if (exact !== undefined) return exact;
  if (unit === 'kcal') return (count ?? 1) / (food.perUnit.kcal || 1);
  if (unit === 'bit') return BIT * portion;
  const factor = (count ?? 1) * share * size;
  if (unit === 'piece') {
    // A piece of pizza is a slice, a piece of baguette isn't a whole one.
    return factor * Math.min(measures.piece ?? measures.slice ?? portion, portion);
  }
  if (unit) {
    const measure = measures[unit] ?? getDefaultMeasure(unit, food);
    // "Apple slices" are one apple.
    const isUncounted = isSeveral && count === undefined && share === 1;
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
  if (share !== 1) return factor * Math.max(piece, portion);
  return factor * portion * change;
}

/**
 * The amount of a food next to others: milk in a coffee is a splash.
 * @param {import('./sentences.mjs').Named} named
 * @param {{ food: import('./foods.mjs').Food }[]} otherItems
 */
export function getDefaultAmount({ food, quantity, isInside }, otherItems) {
  const isPoured =
    DRINK_ADDITIONS.has(food.names[0]) &&
    otherItems.some(item => HOT_DRINKS.has(item.food.names[0]));
  if (isPoured && (!quantity || quantity.unit === 'bit')) return SPLASH;
  // "With extra cheese" has the default amount of it.
  const isUsual = !quantity || (quantity.change && !quantity.count && !quantity.unit);
  const amount = getAmount(food, isUsual ? undefined : quantity);
  return isInside && isUsual && food.unit === 'g' ? Math.min(amount, MAX_FILLING_AMOUNT) : amount;
}
