import { findItem } from './corrections.mjs';
import { MAX_FILLING, isEggOf, isMilk, markFillings } from './fillings.mjs';
import { isKindOf } from './foods.mjs';
import { addToQuantity, findFoodWords, getAmount, isQuantity } from './foodWords.mjs';
import { capitalize } from './names.mjs';

/**
 * @typedef {import('./foodWords.mjs').Quantity} Quantity
 * @typedef {import('./dishes.mjs').Item & { quantity?: Quantity, isNegated: boolean, isFilling: boolean }} Mention
 *   a food in a text. `isFilling` if it is in a dish, as in "pizza with ham"
 */

const PUNCTUATION = /^[,;:()、，。]$/;
const SEPARATORS = new Set(['and', 'with', 'without', 'left out']);

/** The amount of a food in g or ml. Fillings are smaller, unless the text says how much. */
function getDefaultAmount({ food, quantity, isFilling, isAfterWith, count }) {
  const { factor = 1, ...absolute } = quantity ?? {};
  if (quantity && (absolute.count || absolute.unit || !isFilling)) return getAmount(food, quantity);
  if (isFilling) return factor * Math.min(food.portion, MAX_FILLING);
  // Milk on cereals is less than a glass.
  if (isAfterWith && isMilk(food)) return (factor * food.portion) / 2;
  return count ? getAmount(food, { count }) : food.portion;
}

/** What is in a sandwich is part of its weight, but an open sandwich is mostly bread. */
function subtractFillings(amount, { food, fillingCount = 0 }) {
  const isSandwich = /^(?!open).*sandwich/.test(food.names[0]);
  return isSandwich ? Math.max(amount - fillingCount * MAX_FILLING, amount / 2) : amount;
}

/** Whether a general name can be left out: "kebab" after "doner", but not butter after peanut butter. */
const isSameFood = (specific, general) =>
  isKindOf(specific, general) &&
  [...general.allergens].every(allergen => specific.allergens.includes(allergen));

/**
 * Whether a word leaves doubt about what is in a meal. Only the usual names of single ingredients,
 * amounts, and plain words such as "with" and "I" leave none: "white" coffee contains milk.
 */
function isDoubtful({ meaning, isExact, isTranslation, isModifier }, index, phrases) {
  const { food, role, unit } = meaning ?? {};
  // "Lemon chicken" and "chicken bites" may be breaded.
  const isDish = !!phrases[index - 1]?.meaning?.food && !!(food ?? unit);
  if (!isExact || isModifier || isDish) return true;
  return food ? !isTranslation || !food.isIngredient : role === 'the' && !isTranslation;
}

/** Whether the text has amounts after the foods, as in "chicken 200 g rice 100 g". */
function hasAmountsLast(phrases) {
  const known = phrases.filter(phrase => phrase.meaning?.food || isQuantity(phrase));
  return !!known[0]?.meaning?.food && !known.at(-1).meaning?.food;
}

/**
 * Finds foods and their amounts. An amount belongs to the food after it, or else to the one before.
 * @param {string} line
 * @param {string} language
 * @param {import('./dishes.mjs').Item[]} [meal] its names are also understood
 */
export function parseLine(line, language, meal = []) {
  /** @type {{ role?: string, isList?: boolean, foods: Mention[], unknown: string[], phrases: object[] }[]} */
  const parts = [{ foods: [], unknown: [], phrases: [] }];
  const getMentions = () => parts.flatMap(part => part.foods);
  const roles = new Set();
  /** @type {{ quantity?: Quantity, isNegated?: boolean }} of the next food */
  let current = {};
  /** An amount without a food, as in "only half". */
  let loose = {};
  let isAfterRemoval = false;
  /** The phrase before the current one. */
  let last = {};

  /** Keeps the right one of two amounts: "two eggs, not three", "not three but two eggs". */
  function correctAmount(other) {
    const { quantity, isNegated } = current;
    const hasNumber = quantity?.count || quantity?.factor;
    // "A burger, but I left half" has two amounts that are right.
    const isWrong = isNegated && (quantity?.count ? other.quantity : other.quantity?.factor);
    if (!hasNumber || !(other.isNegated || isWrong)) return false;
    if (other.isNegated) other.quantity = quantity;
    other.isNegated = false;
    current = {};
    return true;
  }

  /** Assigns an amount or a negation that no food follows. */
  function endAmount() {
    const mentions = getMentions();
    const previous = mentions.at(-1) ?? loose;
    if (correctAmount(previous)) return;
    const { quantity, isNegated } = current;
    current = {};
    // "Buckwheat with butter, 200 g"
    const main = mentions.findLast(mention => !mention.isAfterWith) ?? previous;
    const counted = previous.isAfterWith && !main.quantity ? main : previous;
    // "Two eggs at 9"
    const isTime = [quantity, counted.quantity].every(amount => amount?.count && !amount.unit);
    // "Three cheese cubes"
    if (quantity && !isTime)
      counted.quantity = quantity.count ? quantity : { ...counted.quantity, ...quantity };
    // In a new meal, "steak, not well done" is steak.
    const isDescription = !meal.length && parts.at(-1).role === 'without';
    const isPart = mentions.length > 0 && !!quantity?.factor;
    previous.isNegated ||=
      isNegated && !isPart && (!!quantity || (mentions.length > 0 && !isDescription));
  }

  function addFood({ meaning: { food, count }, name, isModifier }) {
    const { role, foods } = parts.at(-1);
    const mentions = getMentions();
    const repeated = mentions.find(other => other.food === food);
    if (repeated && correctAmount(repeated)) return;
    const items = [...meal, ...mentions].flatMap(item => [item, ...(item.food.recipe ?? [])]);
    const isInMeal = !!findItem(items, { food, name });
    if (isInMeal && correctAmount(loose)) [current, loose] = [loose, current];
    // "Remove the rice and the onion"
    if (isInMeal && isAfterRemoval && !current.quantity) current.isNegated = true;
    const mention = {
      ...{ food, count, name: capitalize(name), ...current },
      isAfterWith: role === 'with',
      isModifier: isModifier || (last.meaning?.role === 'of' && foods.length > 0),
    };
    const toGrams = (counted, amount) => amount && { count: getAmount(counted, amount), unit: 'g' };
    // "Doner kebab" is one food, and so are "pasta alla carbonara" and an "omelette with three eggs".
    const isDescription = role === 'with' && !foods.length && !current.quantity;
    const described = isDescription ? mentions.slice(-1) : foods;
    const specific = described.find(other => isSameFood(other.food, food));
    const general = described.find(
      other => isSameFood(food, other.food) || isEggOf(other.food, food),
    );
    const dish =
      specific ?? (role === 'with' ? mentions : foods).find(other => isEggOf(food, other.food));
    if (dish) dish.quantity = toGrams(food, current.quantity) ?? dish.quantity;
    else if (general)
      Object.assign(general, mention, {
        quantity: isEggOf(general.food, food)
          ? toGrams(general.food, general.quantity)
          : general.quantity,
      });
    else foods.push(mention);
    current = {};
  }

  const ownNames = meal.map(({ name, food }) => [name, { food }]);
  // "At 12:30" is no amount, and the "x" of "2x banana" no name.
  const phrases = findFoodWords(line, language, ownNames).filter(
    ({ word, number }) => !number?.includes(':') && !/^[xх]$/.test(word),
  );
  const areAmountsLast = hasAmountsLast(phrases);
  for (const phrase of phrases) {
    const { word, meaning } = phrase;
    const role = PUNCTUATION.test(word) ? 'and' : meaning?.role;
    if (role) roles.add(role);
    // "No rice and more chicken"
    if (role && role !== 'the') isAfterRemoval = false;
    // "And a cola"
    if (meaning?.role === 'and' && phrase === phrases[0]) roles.add('add');
    if (meaning?.food) {
      if (areAmountsLast && parts.at(-1).foods.length) endAmount();
      addFood(phrase);
    } else if (SEPARATORS.has(role)) {
      if (role === 'left out') current.isNegated = true;
      endAmount();
      isAfterRemoval = meaning?.role === 'and' && !!parts.at(-1).foods.at(-1)?.isNegated;
      parts.push({ role, isList: !meaning, foods: [], unknown: [], phrases: [] });
      current.isNegated = role === 'without';
    } else if (role === 'or') current = { isNegated: parts.at(-1).foods.at(-1)?.isNegated };
    else if (isQuantity(phrase)) {
      // "2 x 100 g" is one amount, "not 3 but 2" are two.
      const isSeparate = current.isNegated && !isQuantity(last);
      const extended = addToQuantity(current.quantity ?? {}, phrase, isSeparate);
      if (!extended) endAmount();
      current.quantity = extended ?? addToQuantity({}, phrase);
    } else if (!role) parts.at(-1).unknown.push(word);
    // "One more" and "another slice", but not "more like three"
    const pair = [last, phrase];
    if (pair.some(isQuantity) && pair.some(({ meaning }) => meaning?.role === 'add'))
      current.quantity.isMore = true;
    parts.at(-1).phrases.push(phrase);
    last = phrase;
  }
  endAmount();
  markFillings(parts, meal[0]);
  const mentions = getMentions();
  const doubtful = phrases.filter(isDoubtful);
  // "White americano" is a name, since it isn't just coffee.
  for (const { foods, phrases: ownPhrases } of meal.length ? [] : parts) {
    const named = ownPhrases.filter(phrase => phrase.meaning?.food || doubtful.includes(phrase));
    const name = named.map(({ word }) => word).join(' ');
    const isName = named.length > 1 && line.toLowerCase().includes(name);
    if (isName && foods.length === 1 && foods[0].food.isIngredient)
      foods[0].name = capitalize(name);
  }
  // "Chicken Caesar salad" is one food.
  const isInRecipe = ({ food, quantity: amount, isNegated: isMissing }) =>
    !amount &&
    !isMissing &&
    mentions.some(dish => dish.food.recipe?.some(part => isKindOf(part.food, food)));
  const unknownParts = parts.filter(({ foods, unknown }) => unknown.length && !foods.length);
  return {
    mentions: mentions
      .filter(mention => !isInRecipe(mention))
      .map(mention => ({
        ...mention,
        amount: subtractFillings(getDefaultAmount(mention), mention),
      })),
    roles,
    looseQuantity: loose.quantity && { ...loose.quantity, isNegated: loose.isNegated },
    hasUnknownWords: parts.some(part => part.unknown.length),
    // "Tea with a splash"
    isUncertain:
      doubtful.length > 0 || parts.some(part => part.role === 'with' && !part.foods.length),
    unknownFoods: unknownParts.map(({ unknown }) => unknown.join(' ')),
  };
}
