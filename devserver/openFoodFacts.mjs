import { readFileSync } from 'node:fs';
import { ALLERGENS } from './allergens.mjs';
import { readJson } from './http.mjs';
import { parseNumber, readNutrients } from './packetNutrients.mjs';
import { choosePortion, findSimilarFood } from './portions.mjs';
import { detectLanguage } from './phraseMatcher.mjs';

/** Shorter than the app's own timeout for barcodes. */
const TIMEOUT_MS = 4500;
const MAX_NAME_LENGTH = 200;
/** In bytes; the requested fields take a few thousand. */
const MAX_RESPONSE_BYTES = 1e6;

const FIELDS = [
  ...['product_name', 'brands', 'lang', 'nutriments', 'nutrition_data_per', 'nutriscore_grade'],
  ...['serving_size', 'serving_quantity', 'serving_quantity_unit'],
  ...['quantity', 'product_quantity', 'product_quantity_unit'],
  ...['allergens_tags', 'traces_tags', 'categories_tags', 'ingredients_analysis_tags'],
];
const HEALTHINESS_BY_NUTRISCORE = { a: 9, b: 7, c: 5, d: 4, e: 2 };

const { version } = JSON.parse(readFileSync(new URL('../package.json', import.meta.url), 'utf8'));

/** Names in the database are escaped for HTML. */
function readName(product, language) {
  const names = [product[`product_name_${language}`], product.product_name, product.brands];
  const name = names.find(text => typeof text === 'string' && text.trim());
  if (!name || name.length > MAX_NAME_LENGTH) throw new TypeError('there is no name for it');
  const characters = { '&quot;': '"', '&lt;': '<', '&gt;': '>', '&amp;': '&' };
  return name
    .replace(/&(quot|lt|gt|amp);/g, entity => characters[entity])
    .replace(/\s+/g, ' ')
    .trim();
}

const UNITS = { g: 1, г: 1, kg: 1000, кг: 1000, ml: 1, мл: 1, cl: 10, dl: 100, l: 1000, л: 1000 };

/** Older entries have the unit only in the text of a size, such as "1 cup (200 ml)". */
function readUnit(unit, size) {
  const [, writtenUnit] = /\d ?([kк]?[gг]|[mcdм]?[lл])(?!\p{L})/iu.exec(size) ?? [];
  return unit ?? (writtenUnit && (/[lл]$/i.test(writtenUnit) ? 'ml' : 'g'));
}

/** Sizes of the whole package and of a single item in a multipack such as "6 x 33 cl". */
function readSize({ quantity, product_quantity: size }) {
  const [, count, amount, unit] =
    /(\d+) ?[x×*х] ?(\d+(?:[.,]\d+)?) ?(\p{L}+)/iu.exec(quantity) ?? [];
  const itemSize = parseFloat(amount?.replace(',', '.')) * UNITS[unit?.toLowerCase()];
  const packageSize = [parseNumber(size), count * itemSize].find(value => value > 0);
  return { packageSize, itemSize: itemSize > 0 ? itemSize : packageSize };
}

/** For corrections such as "the whole packet", which fail when the size is unknown. */
const createMeasures = ({ packageSize = 0, itemSize = 0 }) => ({
  bag: packageSize,
  ...{ bottle: itemSize, can: itemSize, tub: itemSize, pot: itemSize, bar: itemSize },
});

const readTags = value => (Array.isArray(value) ? value : []);

/** Diet and allergens, with the letters of `foods.mjs`. `isUncertain` if some are unknown. */
function readDietaryInfo(product) {
  const analysis = readTags(product.ingredients_analysis_tags);
  const allergenTags = [...readTags(product.allergens_tags), ...readTags(product.traces_tags)];
  const animalDiet = readTags(product.categories_tags).includes('en:seafood') ? 'f' : 'm';
  const diets = { 'en:vegan': 'n', 'en:non-vegetarian': animalDiet };
  return {
    diet: diets[Object.keys(diets).find(tag => analysis.includes(tag))] ?? 'v',
    allergens: ALLERGENS.filter(({ packetTags }) =>
      packetTags.some(tag => allergenTags.includes(tag)),
    )
      .map(({ letter }) => letter)
      .join(''),
    isUncertain: !analysis.length || analysis.some(tag => /unknown|maybe-vegetarian/.test(tag)),
  };
}

/**
 * The language of the product's name. It becomes part of a file path, so only a language code is
 * accepted.
 */
function readLanguage(product, language) {
  const { lang, [`product_name_${language}`]: translated } = product;
  return !translated && /^[a-z]{2}$/.test(lang) ? lang : language;
}

/**
 * Nutrients, food and sizes of a packet. A powder with its serving in ml has the values of the
 * prepared drink or soup, if available.
 */
function readContents(product, name, language) {
  const nutriments = Object(product.nutriments);
  const servingUnit = readUnit(product.serving_quantity_unit, product.serving_size);
  const packetUnit = readUnit(product.product_quantity_unit, product.quantity);
  const categories = readTags(product.categories_tags)
    .filter(tag => /^en:/.test(tag))
    .map(tag => tag.slice(3).replaceAll('-', ' '));
  const isAlcoholic = categories.includes('alcoholic beverages');
  const isPowder = servingUnit === 'ml' && packetUnit === 'g';
  const asSold = readNutrients(nutriments, '_100g', isAlcoholic);
  const asPrepared =
    isPowder || !asSold.length ? readNutrients(nutriments, '_prepared_100g', isAlcoholic) : [];
  const isPrepared = asPrepared.length > 0;
  const unit = isPrepared && isPowder ? servingUnit : (packetUnit ?? servingUnit);
  const isLiquid = unit === 'ml' || product.nutrition_data_per === '100ml';

  const description = {
    categories,
    name,
    language: detectLanguage(name, readLanguage(product, language)),
  };
  const readings = (isPrepared ? asPrepared : asSold).map(reading => ({
    ...reading,
    match: findSimilarFood({ ...description, kcal: reading.kcal, isLiquid }),
  }));
  const [bestMatch] = readings
    .filter(({ match }) => match.food)
    .sort((one, other) => one.match.difference - other.match.difference);
  const reading = bestMatch ?? readings.find(({ kcal, isGuess }) => !isGuess && (kcal || isLiquid));
  if (!reading) throw new TypeError('its energy is missing or impossible');
  const hasServing = isPrepared || !isPowder;
  return {
    ...reading,
    isLiquid: unit ? isLiquid : reading.match.isDrink,
    serving: hasServing ? parseNumber(product.serving_quantity) : undefined,
    size: isPrepared ? {} : readSize(product),
  };
}

/** Nutrients for an entry that only has its energy, in the proportions of a similar food. */
function estimateNutrients(kcal, { perUnit } = {}) {
  const factor = perUnit?.kcal ? kcal / perUnit.kcal : 0;
  const { protein = 0, fats = 0, carbs = 0, fiber = 0, sugar = 0, sodium = 0 } = perUnit ?? {};
  const amounts = Object.entries({ protein, fats, carbs, fiber, sugar, sodium });
  return Object.fromEntries(amounts.map(([nutrient, amount]) => [nutrient, amount * factor]));
}

/** Converts an entry to an item. Entries are user-generated: any field may be missing or wrong. */
function readProduct(product, language) {
  const name = readName(product, language);
  const { kcal, amounts, match, isLiquid, serving, size } = readContents(product, name, language);
  const { isUncertain, ...dietaryInfo } = readDietaryInfo(product);
  const perUnit = { kcal, ...(amounts ?? estimateNutrients(kcal, match.food)), water: 0 };
  const portion = choosePortion({
    ...perUnit,
    ...size,
    serving,
    defaultPortion: match.portion,
    isLiquid,
  });
  const food = {
    ...dietaryInfo,
    name,
    names: [name.toLowerCase()],
    healthiness: HEALTHINESS_BY_NUTRISCORE[product.nutriscore_grade],
    unit: isLiquid ? 'ml' : 'g',
    perUnit,
    portion,
    measures: createMeasures(size),
  };
  return { food, name, amount: portion, isUncertain };
}

/**
 * Looks up barcodes that the built-in table lacks. Open Food Facts requires a contact in the user
 * agent and allows 15 requests a minute, so products are cached.
 * @param {{ url: string, contact?: string }} settings
 */
export function createProductLookup({ url, contact }) {
  const headers = { 'User-Agent': `Dovu/${version} (${contact || 'support@trivelon.example'})` };
  const cache = new Map();

  async function fetchProduct(address) {
    const signal = AbortSignal.timeout(TIMEOUT_MS);
    const response = await fetch(address, { headers, signal });
    if (response.status === 404) return undefined;
    if (!response.ok) throw new Error(`it answers ${response.status}`);
    return Object(await readJson(response.body, MAX_RESPONSE_BYTES)).product;
  }

  /** @param {string} code digits only */
  return async function findProduct(code, language) {
    const [languageCode] = language.split('_');
    const fields = [...FIELDS, `product_name_${languageCode}`].join(',');
    const address = new URL(`/api/v2/product/${code}?fields=${fields}`, url).href;
    try {
      if (!cache.has(address)) {
        const product = await fetchProduct(address);
        if (!product) return undefined;
        cache.set(address, readProduct(product, languageCode));
      }
      return cache.get(address);
    } catch (error) {
      console.log(
        `Nothing from Open Food Facts about ${code}: ${error.cause?.code ?? error.message}`,
      );
      return undefined;
    }
  };
}
