import { readFileSync } from 'node:fs';
import { ALLERGENS } from './allergens.mjs';
import { readJson } from './http.mjs';

/** The app's person has an answer within 5 seconds. */
const LONGEST_WAIT_MS = 4500;
const LONGEST_NAME = 200;
const KJ_PER_KCAL = 4.184;
/** Nobody eats more of a packet at once than a can or a cup holds, unless it says so. */
const LARGEST_SNACK = 350;
const USUAL_PORTION = 100;

const FIELDS = [
  ...['product_name', 'brands', 'nutriments', 'nutrition_data_per', 'nutriscore_grade'],
  ...['serving_quantity', 'serving_quantity_unit', 'product_quantity', 'product_quantity_unit'],
  ...['allergens_tags', 'traces_tags', 'categories_tags', 'ingredients_analysis_tags'],
];
const NUTRIENTS = {
  ...{ protein: 'proteins', fats: 'fat', carbs: 'carbohydrates', fiber: 'fiber', sugar: 'sugars' },
  sodium: 'sodium',
};
const HEALTHINESS = { a: 9, b: 7, c: 5, d: 4, e: 2 };

const { version } = JSON.parse(readFileSync(new URL('../package.json', import.meta.url), 'utf8'));

/** A number, also one that came as a text, or nothing. What can't be speaks against the whole entry. */
function readFigure(value, what, most) {
  const figure = typeof value === 'string' ? parseFloat(value) : value;
  if (typeof figure !== 'number' || Number.isNaN(figure)) return undefined;
  if (figure >= 0 && figure <= most) return figure;
  throw new TypeError(`${what} can't be ${figure}`);
}

/** In kcal: some packets name only kJ, and some entries have kJ where kcal should be. */
function readEnergy(nutriments, per) {
  const read = name => readFigure(nutriments[name + per], name, Infinity);
  const kj = read('energy-kj') ?? read('energy');
  const kcal = read('energy-kcal');
  const isInKj = kcal === undefined || (kj > 0 && kcal >= kj);
  return readFigure(isInKj ? kj / KJ_PER_KCAL : kcal, 'the energy', 1000);
}

/** The names are escaped for web pages. */
function readName(product, language) {
  const names = [product[`product_name_${language}`], product.product_name, product.brands];
  const name = names.find(text => typeof text === 'string' && text.trim());
  if (!name || name.length > LONGEST_NAME) throw new TypeError('there is no name for it');
  const marks = { '&quot;': '"', '&lt;': '<', '&gt;': '>', '&amp;': '&' };
  return name.replace(/&(quot|lt|gt|amp);/g, mark => marks[mark]).trim();
}

function readPortion({ serving_quantity: serving, product_quantity: whole }) {
  const [portion, packet] = [serving, whole].map(Number);
  if (portion > 0 && portion <= 1000) return portion;
  return packet > 0 && packet <= LARGEST_SNACK ? packet : USUAL_PORTION;
}

const readTags = value => (Array.isArray(value) ? value : []);

/** For whom it is, as far as its ingredients are known. */
function readMarks(product) {
  const analysis = readTags(product.ingredients_analysis_tags);
  const held = [...readTags(product.allergens_tags), ...readTags(product.traces_tags)];
  const animal = readTags(product.categories_tags).includes('en:seafood') ? 'f' : 'm';
  const diets = { 'en:vegan': 'n', 'en:non-vegetarian': animal };
  return {
    diet: diets[Object.keys(diets).find(tag => analysis.includes(tag))] ?? 'v',
    allergens: ALLERGENS.filter(({ packetTags }) => packetTags.some(tag => held.includes(tag)))
      .map(({ mark }) => mark)
      .join(''),
    isUnsure: !analysis.length || analysis.some(tag => /unknown|maybe-vegetarian/.test(tag)),
  };
}

/**
 * Throws when the figures can't belong together: more than there is room for, or an energy in kJ that was
 * entered as kcal, four times as much as there is in the rest.
 */
function compare({ kcal, protein, carbs, fats }, { categories_tags: categories }) {
  readFigure(protein + carbs + fats, 'all of it together', 1.1);
  const isExplained = readTags(categories).includes('en:alcoholic-beverages');
  const held = 4 * (protein + carbs) + 9 * fats;
  if (held && !isExplained && kcal > 3 * held + 0.5) throw new TypeError('its energy is too much');
}

/** An entry as the tables here hold a product. Anybody may have written it, and left out anything. */
function readProduct(product, language) {
  const nutriments = Object(product.nutriments);
  // Of some there is only what they hold once they are cooked or stirred.
  const per = ['_100g', '_prepared_100g'].find(end => readEnergy(nutriments, end) !== undefined);
  if (!per) throw new TypeError('nobody has entered its energy');
  // A packet needn't name what it has next to nothing of.
  const amounts = Object.entries(NUTRIENTS).map(([nutrient, name]) => [
    nutrient,
    (readFigure(nutriments[name + per], name, 110) ?? 0) / 100,
  ]);
  const unit =
    product.nutrition_data_per === '100ml'
      ? 'ml'
      : (product.serving_quantity_unit ?? product.product_quantity_unit);
  const perUnit = {
    kcal: readEnergy(nutriments, per) / 100,
    ...Object.fromEntries(amounts),
    water: 0,
  };
  const isWhole = ['proteins', 'carbohydrates', 'fat'].every(name => name + per in nutriments);
  if (isWhole) compare(perUnit, product);
  const name = readName(product, language);
  const { isUnsure, ...marks } = readMarks(product);
  const portion = readPortion(product);
  const food = {
    ...marks,
    name,
    names: [name.toLowerCase()],
    healthiness: HEALTHINESS[product.nutriscore_grade],
    unit: unit === 'ml' ? 'ml' : 'g',
    perUnit,
    portion,
    measures: {},
  };
  return { food, name, amount: portion, isUnsure };
}

/**
 * Asks Open Food Facts, which anybody may ask, for packets that the table here doesn't know. It wants
 * to know who asks, and no more than 15 times a minute: an answer is remembered.
 *
 * @param {{ url: string, contact?: string }} settings
 */
export function createPacketFinder({ url, contact }) {
  const headers = { 'User-Agent': `Dovu/${version} (${contact || 'support@trivelon.example'})` };
  const known = new Map();

  async function ask(address) {
    const signal = AbortSignal.timeout(LONGEST_WAIT_MS);
    const response = await fetch(address, { headers, signal });
    if (response.status === 404) return undefined;
    if (!response.ok) throw new Error(`it answers ${response.status}`);
    return Object(await readJson(response.body)).product;
  }

  /** @param {string} code digits only */
  return async function findPacket(code, language) {
    const [spoken] = language.split('_');
    const fields = [...FIELDS, `product_name_${spoken}`].join(',');
    const address = new URL(`/api/v2/product/${code}?fields=${fields}`, url).href;
    try {
      if (!known.has(address)) {
        const product = await ask(address);
        if (!product) return undefined;
        known.set(address, readProduct(product, spoken));
      }
      return known.get(address);
    } catch (error) {
      console.log(
        `Nothing from Open Food Facts about ${code}: ${error.cause?.code ?? error.message}`,
      );
      return undefined;
    }
  };
}
