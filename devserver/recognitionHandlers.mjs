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

/** Says why a request can't be answered; sent to the client as its `errorMessage`. */
export class RecognitionError extends Error {}

/** Names in the terminal what isn't known, so that whoever tries the app sees what was the matter. */
const logUnrecognized = (texts, language) =>
  texts.forEach(text => console.log(`Not understood (${language}): ${JSON.stringify(text)}`));

const precise = value => Number(value.toFixed(7));
const isAmount = value => Number.isFinite(value) && value > 0;

const perUnitFields = perUnit =>
  Object.fromEntries(Object.entries(perUnit).map(([key, v]) => [`${key}PerUnit`, precise(v)]));

/** The diet's tag and one for each allergen; what nobody knows is not called free of anything. */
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
export function mealAnswer(items, language, name) {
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

function understood(text, language, about) {
  const { items, unknown } = parseMeal(text, { language, ...about });
  logUnrecognized(unknown, language);
  if (!items.length) throw new RecognitionError(`No food that is known here: ${text}`);
  return items;
}

/** What was found, changed as the comment says. */
function toCorrectedResponse(found, comment, name, { language, isSample }) {
  const text = asText(comment);
  if (!text.trim()) return mealAnswer(found, language, name);
  const items = understood(text, language, { known: found, isSample });
  const isSame =
    items.length === found.length && items.every((item, index) => item.name === found[index].name);
  return mealAnswer(items, language, isSame ? name : undefined);
}

function recognizePhoto({ comment }, { images, language }) {
  const picture = asText(images?.[0]?.base64);
  if (!picture) throw new RecognitionError('There is no photo in the request.');
  let hash = 0x811c9dc5;
  for (let at = 0; at < picture.length; at++) {
    hash = Math.imul(hash ^ picture.charCodeAt(at), 0x01000193);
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
  mealAnswer(understood(asText(userText), language), language);

/** An ingredient around the figures that the person has entered. */
export function ingredientAnswer(items, given) {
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
  return ingredientAnswer(understood(asText(given.name), language), given);
}

function tagsOfIngredients({ ingredients }, { language }) {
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

/**
 * What each endpoint makes of a request's `promptParams`, its `images` and the person's language;
 * `findProduct` may know a barcode that isn't in the table.
 */
export const HANDLERS = {
  'get-calories-by-photo': recognizePhoto,
  'get-calories-by-barcode': lookUpBarcode,
  'get-calories-by-text': recognizeText,
  'get-calories-by-ingredient': analyzeIngredient,
  'classify-dietary-tags': tagsOfIngredients,
  'get-calories-by-activity': estimateActivityEnergy,
};
