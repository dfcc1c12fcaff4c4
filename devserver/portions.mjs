import { parseLine } from './sentences.mjs';

/**
 * Default portions in g or ml by category of Open Food Facts, for foods that the food table lacks.
 * A category also matches by its last word: "dairy desserts" are desserts.
 */
const PORTIONS = parsePortions(`
meals 350, salads 200, sandwiches 180, seafood 100, surimi 60, baby foods 150, meal replacements 40,
dietary supplements 5, energy gels 40, desserts 125, compotes 100, sorbets 100, snacks 30, bars 35,
confectioneries 30, chewing gum 3, rusks 20, sauces 20, fish sauces 10, pasta sauces 120, cornichons 30,
pickled vegetables 40, tomato pastes 30, dips 40, condiments 10, spreads 20, pates 30, fats 10, oils 10,
syrups 20, mixes 50, cooking helpers 10, bouillon cubes 5, seasonings 3, spices 1, peppers 1, herbs 3,
extracts 2, gelatins 5, food additives 2, beverages 250, drinks 250, plant based milk alternatives 250,
nectars 250, baby milks 200, alcoholic beverages 150, liqueurs 40, hard liquors 40`);

/** Portions of drinks that are sold as leaves, beans or powder. */
const DRY_DRINKS = parsePortions(`
beverages 20, drinks 20, teas 2, green teas 2, black teas 2, herbal teas 2, coffees 7, coffee beans 7,
instant coffees 2, chocolate powders 20, cocoa and chocolate powders 20, cocoa powders 10,
milks 25, powdered milks 25, baby milks 25, plant based milk alternatives 25`);

/** In kcal per g. Drinks, soups and cooked grains have less energy. */
const MIN_DRY_ENERGY = 1.8;
/** Pastes for instant soup have less energy than powders. */
const MIN_SOUP_PASTE_ENERGY = 1.3;
/** Only fats have more energy. */
const MIN_FAT_ENERGY = 7;
/** Up to these limits, an unknown packet counts as one portion: g, kcal and g of sodium. */
const MAX_SNACK_SIZE = 200;
const MAX_SNACK_ENERGY = 300;
const MAX_SNACK_SODIUM = 1.5;
/** In kcal. Servings with more are ignored, since entries can be wrong. */
const MAX_SERVING_ENERGY = 1200;
/** Maximum kcal of a portion from `PORTIONS`, whose categories are broad. */
const MAX_PORTION_ENERGY = 400;

function parsePortions(text) {
  const entries = text.trim().split(/\s*,\s*/);
  return new Map(
    entries.map(entry => {
      const [, category, portion] = /^(.+) (\d+)$/.exec(entry);
      return [category, Number(portion)];
    }),
  );
}

/** The food table has rice and soup as eaten; packets may contain them dry. */
const isDried = ({ names, perUnit }, kcal) =>
  kcal > (names[0].endsWith('soup') ? MIN_SOUP_PASTE_ENERGY : MIN_DRY_ENERGY) &&
  kcal > 2 * perUnit.kcal;

/** The default portion of a food, or the dry weight with the same energy. */
function getDefaultPortion(food, kcal) {
  const { portion, perUnit } = food;
  if (!isDried(food, kcal)) return portion;
  return Math.min(portion, Math.max(Math.round((portion * perUnit.kcal) / kcal), 20));
}

/** The foods in a text whose energy fits the packet. `isCertain` if all of the text is understood. */
function findFoods(text, language, kcal) {
  const { items, unknown } = parseLine(text, language);
  const foods = items
    .filter(item => !item.isNegated && !item.isAfterWith)
    .map(({ food }) => food)
    .filter(food => isDried(food, kcal) || hasSimilarEnergy(food, kcal));
  // "Tea bags" and "bouillon cubes" aren't cups of tea and broth.
  const isCertain = !unknown.length && !items.some(item => item.isUncertain || item.quantity);
  return { foods, isCertain };
}

const getEnergyDifference = (kcal, { perUnit }) =>
  Math.abs(Math.log((perUnit.kcal + 0.5) / (kcal + 0.5)));

/** Diet cola counts as cola, but nothing with energy counts as water. */
const hasSimilarEnergy = (food, kcal) =>
  getEnergyDifference(kcal, food) < 1 && (food.perUnit.kcal > 0.05 || kcal < 0.1);

/**
 * Finds the food in a packet and its default portion by its categories, the most specific first, or
 * else by its name.
 * @param {{ categories: string[], name: string, language: string, kcal: number, isLiquid: boolean }} packet
 *   `categories` as English words, `kcal` per unit
 * @returns {{ food?: import('./foods.mjs').Food, portion?: number, isDrink: boolean, difference: number }}
 *   `difference` compares the energy of packet and food
 */
export function findSimilarFood({ categories, name, language, kcal, isLiquid }) {
  // Instant coffee is dry, but has little energy.
  const isDry = category => !isLiquid && (kcal > MIN_DRY_ENERGY || /(tea|coffee)s$/.test(category));
  const findPortion = category => {
    const portion = (isDry(category) && DRY_DRINKS.get(category)) || PORTIONS.get(category);
    return portion && Math.ceil(Math.min(portion, MAX_PORTION_ENERGY / kcal));
  };
  let portion;
  let food;
  // Categories such as "plant-based foods and beverages" are too general.
  const isSpecific = category => !/ and /.test(category) || DRY_DRINKS.has(category);
  for (const category of categories.toReversed().filter(isSpecific)) {
    portion ??= findPortion(category);
    const { foods, isCertain } = findFoods(category, 'en', kcal);
    // In English, the noun is last: "chicken eggs".
    food = isCertain ? foods.at(-1) : undefined;
    if (food) break;
    portion ??= findPortion(category.split(' ').at(-1));
  }
  // Energy distinguishes butter biscuits from butter, whatever the word order.
  food ??= findFoods(name, language, kcal).foods.sort(
    (one, other) => getEnergyDifference(kcal, one) - getEnergyDifference(kcal, other),
  )[0];
  return {
    food,
    portion: portion ?? (food && getDefaultPortion(food, kcal)),
    isDrink: isLiquid || (food?.unit === 'ml' && !isDried(food, kcal)),
    difference: food ? getEnergyDifference(kcal, food) : Infinity,
  };
}

/** For unknown foods: all of a small packet, or a smaller portion if it is rich or salty. */
function guessPortion({ itemSize, kcal, sodium, isLiquid }) {
  const maxPortion = Math.min(MAX_SNACK_ENERGY / kcal, MAX_SNACK_SODIUM / sodium);
  if (itemSize <= Math.min(MAX_SNACK_SIZE, maxPortion)) return itemSize;
  if (kcal > MIN_FAT_ENERGY) return 10;
  const drinkPortion = kcal < 1 ? 250 : 30;
  return Math.ceil(Math.min(isLiquid ? drinkPortion : 100, 0.7 * maxPortion));
}

/**
 * The portion to log for a packet: its serving size, all of a small packet, or the default portion.
 * @param {{ serving?: number, packageSize?: number, itemSize?: number, defaultPortion?: number,
 *   kcal: number, sodium: number, isLiquid: boolean }} packet
 *   `itemSize` is the size of one item in a multipack; `kcal` and `sodium` are per unit
 */
export function choosePortion(packet) {
  const { serving, packageSize = 1000, itemSize = packageSize, defaultPortion, kcal } = packet;
  // Many entries have 100 g as the serving size, even of butter.
  const maxServing = Math.min(packageSize, 3 * defaultPortion || 1000, MAX_SERVING_ENERGY / kcal);
  if (serving > 0 && serving <= maxServing) return serving;
  if (!defaultPortion) return guessPortion(packet);
  // A portion has several fish fingers.
  if (itemSize < packageSize && itemSize < defaultPortion / 2)
    return Math.round(defaultPortion / itemSize) * itemSize;
  const isSmall =
    itemSize <= 1.7 * defaultPortion ||
    (itemSize <= 2.5 * defaultPortion && itemSize * kcal <= MAX_SNACK_ENERGY);
  return isSmall ? itemSize : defaultPortion;
}
