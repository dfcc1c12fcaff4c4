import { readFileSync } from 'node:fs';
import { ALLERGENS } from './allergens.mjs';
import { readJson } from './http.mjs';

/** Shorter than the app's own timeout for barcodes. */
const TIMEOUT_MS = 4500;
const MAX_NAME_LENGTH = 200;
/** In bytes; the requested fields take a few thousand. */
const MAX_RESPONSE_BYTES = 1e6;
const KJ_PER_KCAL = 4.184;
/** In kcal per g, slightly above pure fat. */
const MAX_ENERGY = 9.5;

const FIELDS = [
  ...['product_name', 'brands', 'nutriments', 'nutrition_data_per', 'nutriscore_grade'],
  ...['serving_size', 'serving_quantity', 'serving_quantity_unit'],
  ...['quantity', 'product_quantity', 'product_quantity_unit'],
  ...['allergens_tags', 'traces_tags', 'categories_tags', 'ingredients_analysis_tags'],
];
const NUTRIENTS = {
  ...{ protein: 'proteins', fats: 'fat', carbs: 'carbohydrates', fiber: 'fiber', sugar: 'sugars' },
  sodium: 'sodium',
};
const HEALTHINESS_BY_NUTRISCORE = { a: 9, b: 7, c: 5, d: 4, e: 2 };
const KNOWN_ALLERGENS = [
  ...['en:none', 'en:eggs', 'en:fish', 'en:crustaceans', 'en:molluscs', 'en:soybeans', 'en:lupin'],
  ...['en:celery', 'en:mustard', 'en:sesame-seeds', 'en:sulphur-dioxide-and-sulphites'],
  ...ALLERGENS.flatMap(({ packetTags }) => packetTags),
];
const CONDIMENTS = ['en:condiments', 'en:spreads', 'en:fats', 'en:sweeteners'];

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

/** Nutrients per g or ml. Throws if the energy is missing or a value is impossible. */
function readNutrients(nutriments, suffix) {
  const readPerUnit = name => parseFloat(nutriments[name + suffix]) / 100;
  const amounts = Object.fromEntries(
    // Labels may omit nutrients with negligible amounts.
    Object.entries(NUTRIENTS).map(([nutrient, name]) => [nutrient, readPerUnit(name) || 0]),
  );
  const { protein, carbs, fats } = amounts;
  if (Object.values(amounts).some(amount => amount < 0) || protein + carbs + fats > 1.1)
    throw new TypeError('its nutrients are impossible');

  const energies = [readPerUnit('energy-kcal'), readPerUnit('energy') / KJ_PER_KCAL];
  if (energies.every(Number.isNaN)) throw new TypeError('its energy is missing');
  // Some entries have kJ in the field for kcal, or 0 although the food has nutrients.
  const kcal = [...energies, 4 * (protein + carbs) + 9 * fats].find(
    energy => energy > 0 && energy <= MAX_ENERGY,
  );
  if (!kcal && energies.some(energy => energy > 0)) throw new TypeError('its energy is impossible');
  return { kcal: kcal ?? 0, ...amounts, water: 0 };
}

/** Older entries have the unit only in the text of a size, such as "1 cup (200 ml)". */
function readUnit(unit, size) {
  const [, writtenUnit] = /\d ?([kк]?[gг]|[mcdм]?[lл])(?!\p{L})/iu.exec(size) ?? [];
  return unit ?? (writtenUnit && (/[lл]$/i.test(writtenUnit) ? 'ml' : 'g'));
}

const readTags = value => (Array.isArray(value) ? value : []);

/**
 * Nutrients, unit and sizes of a packet. A powder with its serving in ml has the values of the
 * prepared drink or soup, if available.
 */
function readContents(product) {
  const nutriments = Object(product.nutriments);
  const servingUnit = readUnit(product.serving_quantity_unit, product.serving_size);
  const packetUnit = readUnit(product.product_quantity_unit, product.quantity);
  const isPowder = servingUnit === 'ml' && packetUnit === 'g';
  const suffixes = isPowder ? ['_prepared_100g', '_100g'] : ['_100g', '_prepared_100g'];
  const suffix =
    suffixes.find(end => ['energy', 'energy-kcal'].some(name => name + end in nutriments)) ??
    '_100g';
  const isPreparedPowder = isPowder && suffix !== '_100g';
  const unit = isPreparedPowder ? 'ml' : (packetUnit ?? servingUnit);
  // The number of items in a multipack such as "6 x 33 cl".
  const [, count = 1] = /(\d+) ?[x×*х] ?\d/iu.exec(product.quantity) ?? [];
  const packageSize = isPreparedPowder ? 0 : parseFloat(product.product_quantity) || 0;
  return {
    perUnit: readNutrients(nutriments, suffix),
    unit: unit ?? (product.nutrition_data_per === '100ml' ? 'ml' : 'g'),
    serving: isPowder && !isPreparedPowder ? 0 : parseFloat(product.serving_quantity),
    packageSize,
    itemSize: packageSize / count,
  };
}

/**
 * The portion to log: the serving that the packet states, a spoonful of condiments, all of a small
 * packet, or else 100 g or a glass with at most 250 kcal.
 */
function choosePortion({ perUnit, unit, serving, packageSize, itemSize }, categories) {
  // Many entries have 100 g as the serving, since labels list the nutrients of 100 g.
  if (serving > 0 && serving !== 100 && serving <= (packageSize || 1000)) return serving;
  if (categories.some(category => CONDIMENTS.includes(category))) return 15;
  if (itemSize > 0 && itemSize <= 500 && itemSize * perUnit.kcal <= 500) return itemSize;
  return Math.round(Math.min(unit === 'ml' ? 250 : 100, 250 / perUnit.kcal));
}

/**
 * Diet and allergens, with the letters of `foods.mjs`. `isUncertain` if the diet or the allergens are
 * missing, or some of these are free text such as "de:Milch".
 */
function readDietaryInfo(product) {
  const analysis = readTags(product.ingredients_analysis_tags);
  const declaredTags = readTags(product.allergens_tags);
  const allergenTags = [...declaredTags, ...readTags(product.traces_tags)];
  const animalDiet = readTags(product.categories_tags).includes('en:seafood') ? 'f' : 'm';
  const diets = { 'en:vegan': 'n', 'en:vegetarian': 'v', 'en:non-vegetarian': animalDiet };
  const diet = diets[Object.keys(diets).find(tag => analysis.includes(tag))];
  const areTagsKnown =
    declaredTags.length > 0 && allergenTags.every(tag => KNOWN_ALLERGENS.includes(tag));
  return {
    diet: diet ?? 'v',
    allergens: ALLERGENS.filter(({ packetTags }) =>
      packetTags.some(tag => allergenTags.includes(tag)),
    )
      .map(({ letter }) => letter)
      .join(''),
    isUncertain: !diet || !areTagsKnown,
  };
}

/** Converts an entry to an item. Entries are user-generated: any field may be missing or wrong. */
function readProduct(product, language) {
  const name = readName(product, language);
  const contents = readContents(product);
  const { perUnit, unit, packageSize, itemSize } = contents;
  const { isUncertain, ...dietaryInfo } = readDietaryInfo(product);
  const portion = choosePortion(contents, readTags(product.categories_tags));
  const food = {
    ...dietaryInfo,
    name,
    names: [name.toLowerCase()],
    healthiness: HEALTHINESS_BY_NUTRISCORE[product.nutriscore_grade],
    unit,
    perUnit,
    portion,
    // For corrections such as "the whole packet", which fail if the size is unknown.
    measures: {
      bag: packageSize,
      ...{ bottle: itemSize, can: itemSize, tub: itemSize, pot: itemSize, bar: itemSize },
    },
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
