import { EXACT_UNITS, MEASURES } from './foodWords.mjs';

/**
 * "Half a cup" and the like, as far as it is said: half an apple is half of one, half the rice half of
 * what there was.
 *
 * @typedef {{ count?: number, share?: number, size?: number, unit?: string, isArticle?: boolean,
 *   isSeveral?: boolean }} Quantity
 */

const isExact = unit => Object.hasOwn(EXACT_UNITS, unit ?? '');

export function numberIn(text) {
  const [top, bottom] = text.replace(/\s/g, '').split('/').map(Number);
  if (bottom !== undefined) return bottom ? top / bottom : top;
  // "1,000" is a thousand, "0,250" a quarter.
  if (/^[1-9]\d{0,2}([.,]\d{3})+$/.test(text)) return Number(text.replace(/[.,]/g, ''));
  return Number(text.replace(/\s/g, '').replace(',', '.'));
}

export const isQuantity = ({ number, meaning }) =>
  number !== undefined ||
  ['number', 'times', 'share', 'size', 'unit'].some(key => Object.hasOwn(Object(meaning), key)) ||
  ['a', 'half'].includes(meaning?.role);

/**
 * A quantity with one more of its words; nothing when the word begins another one.
 *
 * @param {Quantity} quantity
 * @returns {Quantity | undefined}
 */
export function withWord(quantity, { number, meaning, isExact: isSaidSo, word }) {
  const { count, share = 1, unit, isArticle } = quantity;
  const { role, size, times, share: part, unit: nextUnit } = Object(meaning);
  if (role === 'a') return { ...quantity, count: count ?? 1, isArticle: count === undefined };
  if (role === 'half') return { ...quantity, count: (count ?? 1) + 0.5 };
  if (size) return { ...quantity, size };
  if (nextUnit) {
    const isSeveral = !isSaidSo && /s$/i.test(word);
    if (!unit || unit === 'piece') return { ...quantity, unit: nextUnit, isSeveral };
    // A can of 330 ml holds what it says.
    return isExact(unit) && !isExact(nextUnit) ? quantity : undefined;
  }
  if (unit) return undefined;
  if (times) return { ...quantity, count: (count ?? 1) * times, isArticle: false };
  if (part) return { ...quantity, share: share * part };
  const next = meaning?.number ?? numberIn(number);
  // "1 1/2", "twenty five"
  const isMore = !isArticle && (next < 1 || (count % 10 === 0 && next < 10));
  return { ...quantity, count: count && isMore ? count + next : next, isArticle: false };
}

/** Which part or multiple of what there was is meant, if any. */
export function shareIn({ count = 1, share = 1, size, unit, isArticle }) {
  if (unit === 'times as much') return count * share;
  if (unit && unit !== 'portion') return undefined;
  if (isArticle && !size) return undefined;
  const isShare = share !== 1 || count < 1;
  return isShare ? count * share : count === 1 ? size : undefined;
}

export const exactAmountIn = ({ count = 1, share = 1, unit }) =>
  isExact(unit) ? count * share * EXACT_UNITS[unit] : undefined;

/** How much of a food that is, in its own unit. */
export function amountOf(food, quantity = {}) {
  const { count, share = 1, size = 1, unit, isSeveral } = quantity;
  const exact = exactAmountIn(quantity);
  if (exact !== undefined) return exact;
  if (unit === 'kcal') return (count ?? 1) / (food.perUnit.kcal || 1);
  const factor = (count ?? 1) * share * size;
  // A piece of pizza is a slice of it.
  const isSlice = unit === 'piece' && !food.measures.piece && food.measures.slice;
  if (isSlice || (unit && unit !== 'piece')) {
    const measure = food.measures[isSlice ? 'slice' : unit] ?? MEASURES[unit] ?? food.portion;
    // "Apple slices" are an apple.
    const isUncounted = isSeveral && count === undefined && share === 1;
    return isUncounted ? Math.max(food.portion, 2 * measure) : factor * measure;
  }
  const piece = food.measures.piece ?? food.portion;
  // "150 rice" means grams, "30 almonds" means almonds.
  if (!unit && count >= 30 && piece > 15) return count;
  return factor * (count === undefined && share === 1 ? food.portion : piece);
}
