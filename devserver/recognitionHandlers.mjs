import { estimateActivity } from './activities.mjs';
import { ALLERGENS } from './allergens.mjs';
import { parseMeal } from './parseMeal.mjs';
import { DISHES } from './dishes.mjs';
import { nameIn } from './foodWords.mjs';
import { formatList } from './names.mjs';
import { totalPerUnit } from './nutrients.mjs';
import { PRODUCTS, isValidBarcode, expandUpcE } from './products.mjs';

const DIETS = [
  ['m', 'Meat', 'attention'],
  ['f', 'Fish', 'attention'],
  ['v', 'Vegetarian', 'verified'],
  ['n', 'Vegan', 'verified'],
];

/** The message is sent to the client as `errorMessage`. */
export class RecognitionError extends Error {}

/** Logs unrecognised texts, to explain failed requests in the terminal. */
const logUnrecognized = (texts, language) =>
  texts.forEach(text => console.log(`Not understood (${language}): ${JSON.stringify(text)}`));

const precise = value => Number(value.toFixed(7));
const isAmount = value => Number.isFinite(value) && value > 0;

const perUnitFields = perUnit =>
  Object.fromEntries(Object.entries(perUnit).map(([key, v]) => [`${key}PerUnit`, precise(v)]));

/**
 * Tags for the diet and each allergen. Without complete data, a food is never reported as free of
 * one.
 */
export function dietaryTags(foods, isComplete = true) {
  const [, diet, dietStatus] =
    DIETS.find(([mark]) => foods.some(food => food.diet === mark)) ?? DIETS.at(-1);
  const isSure = isComplete || dietStatus === 'attention';
  return [
    { title: diet, status: isSure ? dietStatus : 'notChecked' },
    ...ALLERGENS.map(({ mark, title }) => {
      const isIn = foods.some(food => food.allergens.includes(mark));
      return { title, status: isIn ? 'attention' : isComplete ? 'verified' : 'notChecked' };
    }),
  ];
}

/** @param {import('./dishes.mjs').Item[]} items */
export function createMealResponse(items, language, name) {
  const amount = items.reduce((sum, item) => sum + item.amount, 0);
  const [only] = items;
  const names = items.map(item => item.name);
  const parts =
    items.length === 1 && only.food.recipe
      ? only.food.recipe.map(part => ({
          ...part,
          name: nameIn(language, part.name),
          amount: (part.amount * only.amount) / only.food.portion,
        }))
      : items;
  const healthiness = items.reduce((sum, item) => sum + item.food.healthiness * item.amount, 0);
  return {
    foodName: name ?? formatList(names, language),
    healthinessFromOneToTen: Math.round(healthiness / amount),
    amountInUnits: precise(amount),
    servingAmountInUnits: precise(
      items.length > 1 ? amount : (only.food.measures.piece ?? only.food.portion),
    ),
    unit: items.every(item => item.food.unit === 'ml') ? 'ml' : 'g',
    ...perUnitFields(totalPerUnit(items)),
    dietaryTags: dietaryTags(
      items.map(item => item.food),
      !items.some(item => item.isUnsure),
    ),
    ingredients: parts.map(({ food, name: part, amount: partAmount }) => ({
      name: part,
      unit: food.unit,
      amountInUnits: precise(partAmount),
      ...perUnitFields(food.perUnit),
    })),
  };
}

const asText = value => (typeof value === 'string' ? value : '');

function parseMealOrThrow(text, language, about) {
  const { items, unknown } = parseMeal(text, { language, ...about });
  logUnrecognized(unknown, language);
  if (!items.length) throw new RecognitionError(`No food that is known here: ${text}`);
  return items;
}

/** Applies the user's comment to the recognised items. */
function toCorrectedResponse(found, comment, name, { language, isSample }) {
  const text = asText(comment);
  if (!text.trim()) return createMealResponse(found, language, name);
  const items = parseMealOrThrow(text, language, { known: found, isSample });
  const isSame =
    items.length === found.length && items.every((item, index) => item.name === found[index].name);
  return createMealResponse(items, language, isSame ? name : undefined);
}

function recognizePhoto({ comment }, { images, language }) {
  const photo = asText(images?.[0]?.base64);
  if (!photo) throw new RecognitionError('There is no photo in the request.');
  let hash = 0x811c9dc5;
  for (let index = 0; index < photo.length; index++) {
    hash = Math.imul(hash ^ photo.charCodeAt(index), 0x01000193);
  }
  const dish = DISHES[(hash >>> 0) % DISHES.length];
  const recipe = dish.recipe.map(part => ({ ...part, name: nameIn(language, part.name) }));
  const name = `Sample: ${nameIn(language, dish.name)}`;
  return toCorrectedResponse(recipe, comment, name, { language, isSample: true });
}

async function lookUpBarcode({ barcode, type, comment }, { language, findProduct }) {
  const code = type === 'upc-e' ? expandUpcE(asText(barcode)) : asText(barcode);
  if (!isValidBarcode(code)) throw new RecognitionError(`"${code}" is not a complete barcode.`);
  const product = PRODUCTS.get(code.padStart(13, '0')) ?? (await findProduct?.(code));
  if (!product) throw new RecognitionError(`No product here has the barcode ${code}.`);
  return toCorrectedResponse([product], comment, product.name, { language });
}

const recognizeText = ({ userText }, { language }) =>
  createMealResponse(parseMealOrThrow(asText(userText), language), language);

/** Nutrients of an ingredient. Values entered by the user take precedence. */
export function createIngredientResponse(items, given) {
  const amount = isAmount(given.amount)
    ? given.amount
    : items.reduce((sum, item) => sum + item.amount, 0);
  const perUnit = totalPerUnit(items);
  for (const nutrient of Object.keys(perUnit)) {
    if (Number.isFinite(given[nutrient])) perUnit[nutrient] = given[nutrient] / amount;
  }
  const unit = items.every(item => item.food.unit === 'ml') ? 'ml' : 'g';
  return { ingredient: { amountInUnits: amount, unit, ...perUnitFields(perUnit) } };
}

function analyzeIngredient({ ingredient }, { language }) {
  const given = Object(ingredient);
  return createIngredientResponse(parseMealOrThrow(asText(given.name), language), given);
}

function classifyDietaryTags({ ingredients }, { language }) {
  const names = Array.isArray(ingredients) ? ingredients.map(asText) : [];
  if (!names.length) throw new RecognitionError('There are no ingredients in the request.');
  const known = names.map(name => parseMeal(name, { language }).items);
  return {
    dietaryTags: dietaryTags(
      known.flat().map(item => item.food),
      known.every(items => items.length > 0 && !items.some(item => item.isUnsure)),
    ),
  };
}

function estimateActivityEnergy(described, { language }) {
  const estimate = estimateActivity({
    text: asText(described.text),
    language,
    weight: isAmount(described.weight) ? described.weight : undefined,
  });
  if (!estimate) {
    logUnrecognized([asText(described.text)], language);
    throw new RecognitionError('No activity that is known here is in the description.');
  }
  return estimate;
}

/** Handlers by endpoint. `findProduct` looks up barcodes that the built-in table lacks. */
export const HANDLERS = {
  'get-calories-by-photo': recognizePhoto,
  'get-calories-by-barcode': lookUpBarcode,
  'get-calories-by-text': recognizeText,
  'get-calories-by-ingredient': analyzeIngredient,
  'classify-dietary-tags': classifyDietaryTags,
  'get-calories-by-activity': estimateActivityEnergy,
};
