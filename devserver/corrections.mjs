import { canContain } from './fillings.mjs';
import { isKindOf } from './foods.mjs';
import { MEASURES, getAmount, getExactAmount, translateFoodName } from './foodWords.mjs';

/**
 * @typedef {import('./dishes.mjs').Item} Item
 * @typedef {import('./sentences.mjs').Mention} Mention
 */

const sum = (items, getValue) => items.reduce((total, item) => total + getValue(item), 0);
const scale = (items, factor) => items.map(item => ({ ...item, amount: item.amount * factor }));

const getWords = text => text.toLowerCase().split(/[^\p{L}\p{M}]+/u);

/**
 * Finds what a food of the correction refers to: "the rice" may be brown rice, "the fish" salmon.
 * Foods that the table lacks have no diet, and are found by a word of their name.
 */
export const findItem = (items, { food, name }) =>
  items.find(item => item.food.name === food.name) ??
  items.find(item => isKindOf(item.food, food)) ??
  items.find(item => ['Fish', 'Meat'].includes(food.name) && item.food.diet === food.diet) ??
  items.find(item => !item.food.diet && getWords(item.name).includes(name.toLowerCase()));

/** Splits the dish that contains a food, such as the fries of "fish and chips", to change only that. */
function splitDish(items, mention, language) {
  const isPart = part => isKindOf(mention.food, part.food) || !!findItem([part], mention);
  const dish = items.find(item => item.food.recipe?.some(isPart));
  if (!dish || items.some(item => item.food.name === mention.food.name)) return items;
  const parts = scale(dish.food.recipe, dish.amount / dish.food.portion).map(part => ({
    ...part,
    name: translateFoodName(language, part.name),
    dishName: dish.name,
    isUncertain: dish.isUncertain,
  }));
  return items.flatMap(item => (item === dish ? parts : item));
}

/** The foods of a new meal, which can leave out ingredients: "cheeseburger without cheese". */
export function createItems(mentions, language) {
  let items = mentions.filter(mention => !mention.isNegated);
  // "My kids left half a pizza, so I finished it"
  if (!items.length) items = mentions.filter(({ quantity }) => quantity?.factor);
  for (const mention of mentions.filter(({ isNegated }) => isNegated)) {
    const isLeftOut = item => !!item.dishName && !!findItem([item], mention);
    items = splitDish(items, mention, language).filter(item => !isLeftOut(item));
  }
  return items;
}

/** Finds what was mistaken for a food: milk for oat milk, or after "it was", the most similar food. */
function findMistaken(items, { food }, isStatement) {
  const getDifference = other =>
    sum(['protein', 'fats', 'carbs'], key =>
      Math.abs(food.perUnit[key] - (other.food.perUnit[key] ?? 0)),
    );
  const candidates = items.filter(
    item => isStatement && item.food.unit === food.unit && !canContain(item.food, food),
  );
  return (
    items.find(item => isKindOf(food, item.food)) ??
    candidates.sort((one, other) => getDifference(one) - getDifference(other))[0]
  );
}

/** Corrections rarely change a meal by more than this factor: "two" after "200 g" isn't 2 g. */
const MAX_CHANGE = 20;

/** How much a number or servings change a meal: "it was two", "250", "two servings". */
function getCountFactor(items, quantity) {
  const { count = 1, unit } = quantity;
  const [{ food, amount, quantity: previous }] = items;
  // "Two servings" after "30 g" is double.
  if (unit && previous && getExactAmount(previous)) return count;
  const isOneFood = items.length === 1 && !unit && count >= 1;
  const countedAsBefore = { ...quantity, unit: previous?.unit, factor: previous?.factor };
  const factors = [
    // "Four" after "pancakes" means pieces, and "two" after "four slices" is half.
    isOneFood ? getAmount(food, countedAsBefore) / amount : count / (previous?.count || 1),
    // "Two" after "200 g" is double.
    count,
    // "400" after "a bowl" means grams.
    count / sum(items, item => item.amount),
  ];
  return factors.find(factor => factor > 1 / MAX_CHANGE && factor < MAX_CHANGE) ?? factors[0];
}

/** Applies an amount without a food: "only half", "300 g", "2 slices", "one more". */
function applyLooseQuantity(items, quantity) {
  const { count = 1, factor = 1, unit, isNegated } = quantity;
  // "The calories are too high"
  if (unit === 'kcal' && !quantity.count) return [];
  // "One slice less"
  if (quantity.isLess && quantity.count)
    return applyLooseQuantity(items, { count, unit, isNegated: true });
  const getFactor = () => {
    if (getExactAmount(quantity))
      return getExactAmount(quantity) / sum(items, ({ amount }) => amount);
    if (unit === 'kcal')
      return count / sum(items, ({ food, amount }) => food.perUnit.kcal * amount);
    if (unit === '%') return count / 100;
    // "The whole packet", whose size isn't known
    if (unit && !['portion', 'piece', 'plate', 'bowl'].includes(unit)) return 0;
    return factor === 1 ? getCountFactor(items, quantity) : count * factor;
  };
  const counted = items.find(({ food }) => food.measures[unit]) ?? items[0];
  // "Two servings" of burger and fries
  const isWholeMeal = unit === 'portion' && items.length > 1;
  const isMeasure = !!unit && !isWholeMeal && (counted.food.measures[unit] || MEASURES.has(unit));
  const newFactor = isMeasure ? getAmount(counted.food, quantity) / counted.amount : getFactor();
  // In many languages, "smaller" and "twice as much" contain "more".
  const isMore = quantity.isMore && (factor === 1 || factor <= 0.5);
  const change = isNegated ? 1 - newFactor : isMore ? 1 + newFactor : newFactor;
  if (change <= 0) return [];
  const isNewAmount = !!unit && !isNegated && !isMore;
  // "Half" of four slices is two slices, which the next correction can refer to.
  const scaleQuantity = previous => ({ ...previous, count: (previous?.count ?? 1) * change });
  return items.map(item => {
    const isChanged = !isMeasure || item === counted;
    const newQuantity = isNewAmount ? quantity : scaleQuantity(item.quantity);
    return isChanged ? { ...item, amount: item.amount * change, quantity: newQuantity } : item;
  });
}

/** "Half the rice" is half of the previous amount, "half an apple" isn't. */
function getNewAmount({ amount }, { food, quantity }, isAddition) {
  const { count, factor, unit } = quantity ?? {};
  if (factor && !unit && !count) return amount * factor;
  if (!quantity) return isAddition ? 1.5 * amount : amount;
  // "One egg less"
  const rest = quantity.isLess ? amount - getAmount(food, { count, unit }) : 0;
  if (rest > 0) return rest;
  return getAmount(food, quantity) + (isAddition ? amount : 0);
}

/**
 * Applies a line such as "no rice", "only half", "it was chicken, not beef" or "and a cola". Keeps
 * what the line doesn't mention.
 * @param {Item[]} previousItems
 * @param {ReturnType<typeof import('./sentences.mjs').parseLine>} line
 * @param {{ language: string, isSample: boolean }} options `isSample` if the foods are placeholders,
 *   which the first food replaces
 * @returns {Item[]} none if the line isn't understood
 */
export function applyCorrection(previousItems, line, { language, isSample }) {
  const { mentions, roles, looseQuantity, hasUnknownWords } = line;
  const wrongFoods = mentions.filter(mention => mention.isNegated);
  const foods = mentions.filter(mention => !mention.isNegated);
  const isAddition = roles.has('add');
  const isOnly = roles.has('only') && foods.length > 0 && !wrongFoods.length;

  // "It was a qwerty"
  const isAmount = looseQuantity && !(looseQuantity.isArticle && hasUnknownWords);
  let items = isAmount ? applyLooseQuantity(previousItems, looseQuantity) : previousItems;
  for (const mention of mentions) items = splitDish(items, mention, language);
  const isNew = mention => !findItem(items, mention);
  const replacesAll =
    isOnly || (isSample && !isAddition && !roles.has('with') && !wrongFoods.length);
  if (replacesAll && foods.length && foods.every(isNew)) return foods;
  if (isOnly && !foods.some(mention => mention.quantity))
    items = items.filter(item => foods.some(mention => findItem([item], mention)));

  const update = (item, ...replacements) =>
    (items = items.flatMap(other => (other === item ? replacements : other)));
  const newFoods = isAddition ? [] : foods.filter(isNew);
  // With chicken instead of tuna, it is no longer a tuna salad.
  if (newFoods.length) items = items.map(item => ({ ...item, dishName: undefined }));
  for (const mention of wrongFoods) {
    const item = findItem(items, mention);
    const rest = item && mention.quantity ? item.amount - getNewAmount(item, mention) : 0;
    if (item && !mention.quantity && newFoods.length) update(item, newFoods.shift());
    else if (item) update(item, ...(rest > 0 ? [{ ...item, amount: rest }] : []));
  }
  for (const mention of foods.filter(food => !items.includes(food))) {
    const known = items.filter(item => !foods.includes(item));
    const item =
      isAddition && mention.quantity
        ? // "Also a glass of water" isn't more tuna in water.
          known.find(({ food }) => food.name === mention.food.name)
        : findItem(known, mention);
    const mistaken =
      item || isAddition ? undefined : findMistaken(known, mention, roles.has('this is'));
    if (item) update(item, { ...item, amount: getNewAmount(item, mention, isAddition) });
    else if (mistaken) {
      const isKind = isKindOf(mention.food, mistaken.food) && !mention.quantity;
      update(mistaken, isKind ? { ...mention, amount: mistaken.amount } : mention);
    } else if (!mention.quantity?.isLess) items = [...items, mention];
  }
  const getTotal = meal => sum(meal, ({ amount }) => amount);
  const hasChanged =
    items.length !== previousItems.length || getTotal(items) !== getTotal(previousItems);
  return hasChanged || (mentions.length && !hasUnknownWords) || isAmount ? items : [];
}
