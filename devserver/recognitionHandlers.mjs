import { estimateActivity } from './activities.mjs';
import { ALLERGENS } from './allergens.mjs';
import { createConfirmedItems } from './confirmedMeal.mjs';
import { parseMeal } from './parseMeal.mjs';
import { DISHES } from './dishes.mjs';
import { translateFoodName } from './foodWords.mjs';
import { capitalize, formatList } from './names.mjs';
import { totalPerUnit } from './nutrients.mjs';
import { PRODUCTS, isValidBarcode, expandUpcE } from './products.mjs';

/** Letters in the food table, with the dietary tag and its status. The first that applies is used. */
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

const roundNumber = value => Number(value.toFixed(7));
const isAmount = value => Number.isFinite(value) && value > 0;

const createPerUnitFields = perUnit =>
  Object.fromEntries(
    Object.entries(perUnit).map(([key, value]) => [`${key}PerUnit`, roundNumber(value)]),
  );

/** Tags for diet and allergens. Without complete data, foods are never reported as free of any. */
export function createDietaryTags(foods, isComplete = true) {
  const [, diet, dietStatus] =
    DIETS.find(([letter]) => foods.some(food => food.diet === letter)) ?? DIETS.at(-1);
  const isCertain = isComplete || dietStatus === 'attention';
  return [
    { title: diet, status: isCertain ? dietStatus : 'notChecked' },
    ...ALLERGENS.map(({ letter, title }) => {
      const hasAllergen = foods.some(food => food.allergens.includes(letter));
      return { title, status: hasAllergen ? 'attention' : isComplete ? 'verified' : 'notChecked' };
    }),
  ];
}

/**
 * @param {import('./dishes.mjs').Item[]} items
 * @param {string} language
 * @param {string} [name] lists the foods by default
 * @param {string[]} [unknown] words that may be foods, which the default name mentions
 */
export function createMealResponse(items, language, name, unknown = []) {
  const amount = items.reduce((sum, item) => sum + item.amount, 0);
  const [firstItem] = items;
  const names = new Set([
    ...items.map(item => item.dishName ?? item.name),
    ...unknown.map(word => `${capitalize(word)}?`),
  ]);
  const ingredients =
    items.length === 1 && firstItem.food.recipe
      ? firstItem.food.recipe.map(part => ({
          ...part,
          name: translateFoodName(language, part.name),
          amount: (part.amount * firstItem.amount) / firstItem.food.portion,
        }))
      : items;
  const healthiness = items.reduce((sum, item) => sum + item.food.healthiness * item.amount, 0);
  return {
    foodName: name ?? formatList([...names], language),
    healthinessFromOneToTen: Math.round(healthiness / amount),
    amountInUnits: roundNumber(amount),
    servingAmountInUnits: roundNumber(
      items.length > 1 ? amount : (firstItem.food.measures.piece ?? firstItem.food.portion),
    ),
    unit: items.every(item => item.food.unit === 'ml') ? 'ml' : 'g',
    ...createPerUnitFields(totalPerUnit(items)),
    dietaryTags: createDietaryTags(
      items.map(item => item.food),
      !items.some(item => item.isUncertain),
    ),
    ingredients: ingredients.map(ingredient => ({
      name: ingredient.name,
      unit: ingredient.food.unit,
      amountInUnits: roundNumber(ingredient.amount),
      ...createPerUnitFields(ingredient.food.perUnit),
    })),
  };
}

const toText = value => (typeof value === 'string' ? value : '');

function parseMealOrThrow(text, language, options) {
  const { items, unknown } = parseMeal(text, { language, ...options });
  logUnrecognized(unknown, language);
  if (!items.length) throw new RecognitionError(`No food that is known here: ${text}`);
  return { items, unknown };
}

/** Applies the user's text to the recognised foods, or to the meal that the user has confirmed. */
function createCorrectedResponse(recognizedItems, comment, recognizedName, options) {
  const { language, confirmedMeal, isSample } = options;
  const text = toText(comment);
  const name = confirmedMeal ? confirmedMeal.name : recognizedName;
  const previousItems = confirmedMeal
    ? createConfirmedItems(confirmedMeal.ingredients, recognizedItems, language)
    : recognizedItems;
  if (!text.trim() && previousItems.length)
    return createMealResponse(previousItems, language, name);
  const { items, unknown } = parseMealOrThrow(text, language, {
    previousItems,
    isSample: isSample && !confirmedMeal,
  });
  const hasSameNames =
    items.length === previousItems.length &&
    items.every((item, index) => item.name === previousItems[index].name);
  return createMealResponse(items, language, hasSameNames ? name : undefined, unknown);
}

function recognizePhoto({ comment }, { images, language, confirmedMeal }) {
  const photo = toText(images?.[0]?.base64);
  if (!photo) throw new RecognitionError('There is no photo in the request.');
  // The FNV-1a hash selects a dish, so that the same photo always has the same result.
  let hash = 0x811c9dc5;
  for (let index = 0; index < photo.length; index++) {
    hash = Math.imul(hash ^ photo.charCodeAt(index), 0x01000193);
  }
  const dish = DISHES[(hash >>> 0) % DISHES.length];
  const recipe = dish.recipe.map(part => ({
    ...part,
    // The photo shows another meal.
    isUncertain: true,
    name: translateFoodName(language, part.name),
  }));
  const name = `Sample: ${translateFoodName(language, dish.name)}`;
  return createCorrectedResponse(recipe, comment, name, {
    language,
    confirmedMeal,
    isSample: true,
  });
}

async function lookUpBarcode({ barcode, type, comment }, context) {
  const { language, confirmedMeal, findProduct } = context;
  const code = type === 'upc-e' ? expandUpcE(toText(barcode)) : toText(barcode);
  if (!isValidBarcode(code)) throw new RecognitionError(`"${code}" is not a complete barcode.`);
  const product = PRODUCTS.get(code.padStart(13, '0')) ?? (await findProduct?.(code));
  if (!product) throw new RecognitionError(`No product here has the barcode ${code}.`);
  return createCorrectedResponse([product], comment, product.name, { language, confirmedMeal });
}

const recognizeText = ({ userText }, { language, confirmedMeal }) =>
  createCorrectedResponse([], userText, undefined, { language, confirmedMeal });

/** Nutrients of an ingredient. Values entered by the user take precedence. */
export function createIngredientResponse(items, enteredValues) {
  const amount = isAmount(enteredValues.amount)
    ? enteredValues.amount
    : items.reduce((sum, item) => sum + item.amount, 0);
  const perUnit = totalPerUnit(items);
  for (const nutrient of Object.keys(perUnit)) {
    if (Number.isFinite(enteredValues[nutrient])) {
      perUnit[nutrient] = enteredValues[nutrient] / amount;
    }
  }
  const unit = items.every(item => item.food.unit === 'ml') ? 'ml' : 'g';
  return { ingredient: { amountInUnits: amount, unit, ...createPerUnitFields(perUnit) } };
}

function analyzeIngredient({ ingredient }, { language }) {
  const enteredValues = Object(ingredient);
  const { items } = parseMealOrThrow(toText(enteredValues.name), language);
  return createIngredientResponse(items, enteredValues);
}

function classifyDietaryTags({ ingredients }, { language }) {
  const names = Array.isArray(ingredients) ? ingredients.map(toText) : [];
  if (!names.length) throw new RecognitionError('There are no ingredients in the request.');
  const itemsByName = names.map(name => parseMeal(name, { language }).items);
  return {
    dietaryTags: createDietaryTags(
      itemsByName.flat().map(item => item.food),
      itemsByName.every(items => items.length > 0 && !items.some(item => item.isUncertain)),
    ),
  };
}

function estimateActivityEnergy({ text, weight }, { language }) {
  const estimate = estimateActivity({
    text: toText(text),
    language,
    weight: isAmount(weight) ? weight : undefined,
  });
  if (!estimate) {
    logUnrecognized([toText(text)], language);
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
