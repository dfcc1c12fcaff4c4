import { applyCorrection, createItems } from './corrections.mjs';
import { parseLine } from './sentences.mjs';

/** @typedef {import('./dishes.mjs').Item} Item */

const roundToTenths = value => Math.round(value * 10) / 10 || 0.1;

/**
 * Parses the foods and amounts in a description. Later lines correct earlier ones: they change an
 * amount, add a food, or remove one.
 * @param {string} text
 * @param {{ language?: string, previousItems?: Item[], isSample?: boolean }} [options]
 *   `previousItems` is the meal to correct, `isSample` whether it is a placeholder for an unrecognised photo
 * @returns {{ items: Item[], unknown: string[] }} no items if the last line isn't understood.
 *   `unknown` has words that may be foods
 */
export function parseMeal(text, { language = 'en', previousItems = [], isSample = false } = {}) {
  const unknown = [];
  let items = previousItems;
  let isUnderstood = true;
  let isStillSample = isSample;
  for (const line of text.split('\n').filter(line => line.trim())) {
    const parsed = parseLine(line, language, items);
    const newItems = items.length
      ? applyCorrection(items, parsed, { language, isSample: isStillSample })
      : createItems(parsed.mentions, language);
    isUnderstood = newItems.length > 0;
    unknown.push(...(isUnderstood ? parsed.unknownFoods : [line]));
    if (!isUnderstood) continue;
    isStillSample &&= parsed.mentions.every(mention => mention.isNegated);
    items = newItems.map(item => ({
      ...item,
      amount: roundToTenths(item.amount),
      isUncertain: item.isUncertain || parsed.isUncertain,
    }));
  }
  return { items: isUnderstood ? items : [], unknown };
}
