import { DISHES } from './dishes.mjs';
import { FOODS } from './foods.mjs';
import { parseMeal } from './parseMeal.mjs';

/** Nutrients per gram or millilitre differ less than this if only their totals were rounded. */
const ROUNDING_ERROR = 0.002;

const hasNutrients = (food, perUnit) =>
  Object.entries(perUnit).every(
    ([nutrient, value]) => Math.abs(value - food.perUnit[nutrient]) < ROUNDING_ERROR,
  );

/**
 * After changes by hand, the first line of a text ends with the whole meal as JSON, which replaces
 * all earlier descriptions. Returns the meal, and the params without that line.
 * @param {{ userText?: unknown, comment?: unknown }} promptParams
 */
export function extractConfirmedMeal(promptParams) {
  const key = typeof promptParams.userText === 'string' ? 'userText' : 'comment';
  const [firstLine, ...corrections] = String(promptParams[key]).split('\n');
  try {
    const confirmedMeal = JSON.parse(firstLine.slice(firstLine.indexOf('{')));
    if (Array.isArray(confirmedMeal.ingredients)) {
      return { confirmedMeal, promptParams: { ...promptParams, [key]: corrections.join('\n') } };
    }
  } catch {
    // The first line is the user's own text.
  }
  return { promptParams };
}

/** Finds a food by its name, or by its nutrients if the name is in another language. */
function findKnownItem(name, perUnit, recognizedItems, language) {
  const recognizedItem = recognizedItems.find(
    item => item.name.toLowerCase() === name.toLowerCase(),
  );
  if (recognizedItem) return recognizedItem;
  const { items } = parseMeal(name, { language });
  const namedItem = items.length === 1 ? items[0] : undefined;
  if (namedItem && !namedItem.isUncertain) return namedItem;
  // Users may have entered other calories.
  const { kcal: _, ...nutrients } = perUnit;
  const food = [...FOODS, ...DISHES].find(other => hasNutrients(other, nutrients));
  // It may also be another food with a new name.
  return food ? { food, isUncertain: true } : namedItem;
}

/**
 * Converts the ingredients to items. They keep their nutrients, even if the table has others or
 * lacks the food.
 * @param {{ name: string, unit: string, amount: number }[]} ingredients with the nutrients of the amount
 * @param {import('./dishes.mjs').Item[]} recognizedItems foods of the photo or barcode
 * @param {string} language
 * @returns {import('./dishes.mjs').Item[]}
 */
export const createConfirmedItems = (ingredients, recognizedItems, language) =>
  ingredients.map(({ name, unit, amount, ...nutrients }) => {
    const perUnit = Object.fromEntries(
      Object.entries(nutrients).map(([nutrient, value]) => [nutrient, value / amount]),
    );
    const known = findKnownItem(name, perUnit, recognizedItems, language);
    const unknownFood = { name, names: [name.toLowerCase()], allergens: '', measures: {} };
    const food = { portion: amount, ...(known?.food ?? unknownFood), unit, perUnit };
    // The ingredients of a dish no longer match nutrients that the user has entered.
    if (food.recipe && !hasNutrients(known.food, perUnit)) delete food.recipe;
    return { name, amount, food, isUncertain: known ? known.isUncertain : true };
  });
