import { estimateActivity } from './activities.mjs';
import { understand } from './describe.mjs';
import { DISHES } from './dishes.mjs';
import { totalPerUnit } from './nutrients.mjs';
import { PRODUCTS, isValidBarcode } from './products.mjs';

const ALLERGENS = { L: 'Lactose', G: 'Gluten', N: 'Nuts' };
const DIETS = [
  ['m', 'Meat', 'attention'],
  ['f', 'Fish', 'attention'],
  ['v', 'Vegetarian', 'verified'],
  ['n', 'Vegan', 'verified'],
];

/** Says why a request can't be answered; sent to the client as its `errorMessage`. */
export class Unrecognised extends Error {}

const precise = value => Number(value.toFixed(7));
const isAmount = value => Number.isFinite(value) && value > 0;

const perUnitFields = perUnit =>
  Object.fromEntries(Object.entries(perUnit).map(([key, v]) => [`${key}PerUnit`, precise(v)]));

/** The diet's tag and one for each allergen; what nobody knows is not called free of anything. */
function dietaryTags(foods, isComplete = true) {
  const [, diet, dietStatus] =
    DIETS.find(([mark]) => foods.some(food => food.diet === mark)) ?? DIETS.at(-1);
  const isSure = isComplete || diet === 'Meat';
  return [
    { title: diet, status: isSure ? dietStatus : 'notChecked' },
    ...Object.entries(ALLERGENS).map(([mark, title]) => {
      const isIn = foods.some(food => food.allergens.includes(mark));
      return { title, status: isIn ? 'attention' : isComplete ? 'verified' : 'notChecked' };
    }),
  ];
}

function listed(names) {
  const shown = names.length > 4 ? [...names.slice(0, 3), 'more'] : names;
  const rest = shown.slice(0, -1).join(', ');
  return rest ? `${rest} and ${shown.at(-1).toLowerCase()}` : shown[0];
}

function mealAnswer(items, name = listed(items.map(item => item.name))) {
  const amount = items.reduce((sum, item) => sum + item.amount, 0);
  const [only] = items;
  const parts =
    items.length === 1 && only.food.recipe
      ? only.food.recipe.map(part => ({
          ...part,
          amount: (part.amount * only.amount) / only.food.portion,
        }))
      : items;
  const healthiness = items.reduce((sum, item) => sum + item.food.healthiness * item.amount, 0);
  return {
    foodName: name,
    healthinessFromOneToTen: Math.round(healthiness / amount),
    amountInUnits: precise(amount),
    servingAmountInUnits: precise(
      items.length > 1 ? amount : (only.food.measures.piece ?? only.food.portion),
    ),
    unit: items.every(item => item.food.unit === 'ml') ? 'ml' : 'g',
    ...perUnitFields(totalPerUnit(items)),
    dietaryTags: dietaryTags(items.map(item => item.food)),
    ingredients: parts.map(({ food, name: part, amount: partAmount }) => ({
      name: part,
      unit: food.unit,
      amountInUnits: precise(partAmount),
      ...perUnitFields(food.perUnit),
    })),
  };
}

const asText = value => (typeof value === 'string' ? value : '');

/** Answers a correction by what it says; without a food or an amount in it, nothing changes. */
function corrected(items, comment, name) {
  const better = comment ? understand(comment, items) : items;
  return mealAnswer(better.length ? better : items, better === items ? name : undefined);
}

function byPhoto({ comment }, images) {
  const picture = asText(images?.[0]?.base64);
  if (!picture) throw new Unrecognised('There is no photo in the request.');
  let hash = 0x811c9dc5;
  for (let at = 0; at < picture.length; at++) {
    hash = Math.imul(hash ^ picture.charCodeAt(at), 0x01000193);
  }
  const dish = DISHES[(hash >>> 0) % DISHES.length];
  return corrected(dish.recipe, asText(comment), `Sample: ${dish.name}`);
}

function byBarcode({ barcode, comment }) {
  const code = String(barcode ?? '');
  if (!isValidBarcode(code)) throw new Unrecognised(`"${code}" is not a complete barcode.`);
  const product = PRODUCTS.get(code.padStart(13, '0'));
  if (!product) throw new Unrecognised(`No product here has the barcode ${code}.`);
  return corrected([product], asText(comment), product.name);
}

function byText({ userText }) {
  const items = understand(asText(userText));
  if (!items.length) throw new Unrecognised('No food that is known here is in the description.');
  return mealAnswer(items);
}

function byIngredient({ ingredient }) {
  const given = ingredient ?? {};
  const items = understand(asText(given.name));
  if (!items.length) {
    const errorMessage = `No food that is known here is called "${asText(given.name)}".`;
    return { ingredient: { error: true }, errorMessage };
  }
  const amount = isAmount(given.amount)
    ? given.amount
    : items.reduce((sum, item) => sum + item.amount, 0);
  const perUnit = totalPerUnit(items);
  for (const nutrient of Object.keys(perUnit)) {
    // What the person has entered stands.
    if (Number.isFinite(given[nutrient])) perUnit[nutrient] = given[nutrient] / amount;
  }
  const unit = items.every(item => item.food.unit === 'ml') ? 'ml' : 'g';
  return { ingredient: { amountInUnits: amount, unit, ...perUnitFields(perUnit) } };
}

function tagsOfIngredients({ ingredients }) {
  const names = Array.isArray(ingredients) ? ingredients.map(asText) : [];
  if (!names.length) throw new Unrecognised('There are no ingredients in the request.');
  const known = names.map(name => understand(name).map(item => item.food));
  return {
    dietaryTags: dietaryTags(
      known.flat(),
      known.every(foods => foods.length > 0),
    ),
  };
}

function byActivity(described) {
  const estimate = estimateActivity({
    text: asText(described.text),
    weight: isAmount(described.weight) ? described.weight : undefined,
  });
  if (!estimate) throw new Unrecognised('No activity that is known here is in the description.');
  return estimate;
}

/** What each endpoint makes of a request's `promptParams` and `images`. */
export const ANSWERS = {
  'get-calories-by-photo': byPhoto,
  'get-calories-by-barcode': byBarcode,
  'get-calories-by-text': byText,
  'get-calories-by-ingredient': byIngredient,
  'classify-dietary-tags': tagsOfIngredients,
  'get-calories-by-activity': byActivity,
};
