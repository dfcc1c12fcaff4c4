import { isSameFood } from './dishes.mjs';
import { CHANGES } from './foodWords.mjs';
import {
  canHaveFilling,
  isInterchangeable,
  areVarietiesOfSameFood,
  isSubtypeOf,
  isPreparedDish,
  canReferTo,
} from './kinds.mjs';
import {
  findMostSimilar,
  replaceFood,
  findByNoun,
  resolveFood,
  combineInBothOrders,
  isInName,
  isSingleName,
  replaceInName,
  changeVariety,
  withIngredients,
  applyMealQuantity,
  applyQuantity,
  removeFood,
  removeMainItem,
} from './meals.mjs';
import { getCountUnit, getDefaultAmount } from './quantities.mjs';
import { parseLine } from './sentences.mjs';

/**
 * @typedef {import('./dishes.mjs').Item} Item
 * @typedef {import('./sentences.mjs').MentionedFood} MentionedFood
 */

/**
 * Replaces the food that was mistaken for another one. Returns undefined if there is none.
 * @param {Item[]} items
 * @param {MentionedFood} mention
 * @param {Item} replacement the corrected item
 * @param {{ wrongFood?: MentionedFood, isStatement: boolean, isNameOnly: boolean, language: string }} phrasing
 *   `isStatement` as in "it was rice", `isNameOnly` as in "rice"
 */
function replaceMistakenFood(items, { food, name, quantity }, replacement, phrasing) {
  const { wrongFood, isStatement, isNameOnly, language } = phrasing;
  const getCombinedNames = dish => (quantity ? [] : combineInBothOrders(name, dish.name, language));
  const getNewNames = dish =>
    getCombinedNames(dish).filter(phrase => isSingleName(phrase, language));
  const wrongItem = wrongFood && resolveFood(items, wrongFood, language);
  // "The soup was lentil"
  const [correctedItem] = (wrongItem && changeVariety([wrongItem], getNewNames, language)) ?? [];
  if (correctedItem) return items.map(item => (item === wrongItem ? correctedItem : item));
  // "Apple", after a juice
  const getNewDishNames = dish => (isPreparedDish(dish.food) ? getNewNames(dish) : []);
  const renamedItems = isNameOnly && changeVariety(items, getNewDishNames, language, true);
  if (renamedItems) return renamedItems;

  const allItems = withIngredients(items);
  const mistakenItem =
    wrongItem ??
    // "Oat milk" corrects the kind of milk, "scrambled" that of eggs, "almonds" that of nuts.
    allItems.find(item => isSubtypeOf(food, item.food) || canReferTo(item.food, food)) ??
    (isNameOnly || isStatement
      ? items.find(item => areVarietiesOfSameFood(food, item.food))
      : undefined) ??
    (isStatement ? findMostSimilar(items, food) : undefined);
  if (mistakenItem) return replaceFood(items, mistakenItem.food, replacement, language);
  const getNamesWithFilling = dish =>
    canHaveFilling(dish.food, food) ? getCombinedNames(dish) : [];
  if (isNameOnly) return changeVariety(items, getNamesWithFilling, language, true);
  if (!isStatement) return undefined;

  const isMistaken = (dish, other) =>
    isInterchangeable(other, food) ||
    (wrongFood && isSameFood(other, wrongFood.food)) ||
    [other, food].every(filling => canHaveFilling(dish.food, filling));
  const getCorrectedName = dish =>
    replaceInName(dish.name, other => isMistaken(dish, other), name, language);
  const similarItem = findMostSimilar(allItems, food);
  return (
    changeVariety(items, dish => [getCorrectedName(dish)].filter(Boolean), language, true) ??
    changeVariety(items, getNewNames, language) ??
    (similarItem && replaceFood(items, similarItem.food, replacement, language)) ??
    changeVariety(items, getNamesWithFilling, language, true)
  );
}

/** Applies a correction with unknown words: "it was diet", "the rice was brown", "8 wings". */
function applyUnknownWords(items, parsed, language) {
  const { unknown, roles, looseQuantity } = parsed;
  const [mention] = parsed.items;
  const unknownText = unknown.join(' ');
  if (mention) {
    const target = resolveFood(items, mention, language);
    const newNames = combineInBothOrders(unknownText, mention.name, language);
    return changeVariety(items, item => (item === target ? newNames : []), language);
  }
  const [referencedItem] = findByNoun(items, unknown, language);
  if (referencedItem && looseQuantity) {
    return applyQuantity(
      items,
      referencedItem,
      { ...referencedItem, quantity: looseQuantity },
      roles.has('only'),
    );
  }
  return changeVariety(
    items,
    ({ name }) => combineInBothOrders(unknownText, name, language),
    language,
  );
}

/**
 * Applies one food of a correction to the meal.
 * @param {Item[]} meal
 * @param {MentionedFood} mention
 * @param {{ items: Item[], mentions: MentionedFood[], wrongFood?: MentionedFood, isStatement: boolean,
 *   isAddition: boolean, isOnly: boolean, addsOrRemoves: boolean, language: string }} context
 *   the meal before the correction, all foods of the correction, and how it is phrased
 * @returns {{ meal: Item[], hasReplacedWrongFood?: boolean }}
 */
function applyMentionedFood(meal, mention, context) {
  const { items, mentions, isAddition, isOnly, addsOrRemoves, language } = context;
  const { food, name, isUncertain, isAfterWith } = mention;
  const quantity = isAddition ? { change: CHANGES.more, ...mention.quantity } : mention.quantity;
  const target = resolveFood(meal, mention, language);
  const isDifferentFood = target && !isSameFood(target.food, food);
  // In Italian, "100 g di pasta" is weighed uncooked, and replaces cooked pasta.
  // "It was potatoes" replaces mash, but "it was only one taco" may be about a shrimp taco.
  const isMistake =
    isDifferentFood && (mention.isUncooked || (context.isStatement && !quantity && !isOnly));
  // "Also rice", after a curry with rice
  const isSeparate = isDifferentFood && isAddition && !mention.quantity;
  if (target && !isMistake && !isSeparate) {
    // "It was haddock"
    const isSpecific = mention.isSpecific || (context.isStatement && !quantity);
    return { meal: applyQuantity(meal, target, { ...mention, quantity, isSpecific }, isOnly) };
  }
  // "On white bread" describes the bread of a sandwich instead of adding some.
  const isPlainBread = food.names[0].endsWith('bread') && !mention.quantity && !isAddition;
  if (isPlainBread && meal.some(item => item.food.names[0].endsWith('sandwich'))) return { meal };
  const amount = getDefaultAmount(mention, [...meal, ...mentions]);
  if (!amount || (!target && !quantity && isInName(meal, mention, language))) return { meal };

  // "Less salt" adds no salt to a pizza.
  if (!target && quantity?.change < 1) return { meal };

  const hasStatedAmount = !!mention.quantity;
  const unit = getCountUnit(mention.quantity);
  const replacement = { food, name, amount, isUncertain, unit, hasStatedAmount };
  if (isAddition) return { meal: [...meal, replacement] };
  const wrongFood = isMistake ? target : context.wrongFood;
  const isStatement =
    !!wrongFood || ((context.isStatement || isOnly) && !addsOrRemoves && !isAfterWith);
  const isNameOnly = !isStatement && !addsOrRemoves && !quantity && !isAfterWith;
  // Foods that this correction has added can't be mistakes.
  const [previousItems, addedItems] = [true, false].map(isPrevious =>
    meal.filter(item => items.includes(item) === isPrevious),
  );
  const corrected = replaceMistakenFood(previousItems, mention, replacement, {
    wrongFood,
    isStatement,
    isNameOnly,
    language,
  });
  if (corrected) return { meal: [...corrected, ...addedItems], hasReplacedWrongFood: !isMistake };
  // In "it was a burger and fries", only the burger replaces the main item.
  const replacesMainItem = isStatement && !wrongFood && meal === items;
  return { meal: [...(replacesMainItem ? removeMainItem(items, food) : meal), replacement] };
}

/**
 * Applies a correction to the meal. Returns undefined if the line isn't understood.
 * @param {Item[]} items
 * @param {string} line
 * @param {{ language: string, isSample: boolean }} options `isSample` if the meal is only a placeholder
 * @returns {Item[] | undefined}
 */
export function applyCorrection(items, line, { language, isSample }) {
  const parsed = parseLine(line, language);
  const { roles, looseQuantity, firstRole } = parsed;
  const isOnly = roles.has('only');
  if (parsed.unknown.length) return applyUnknownWords(items, parsed, language);
  const negatedItems = findByNoun(items, parsed.unknownNegated, language);
  if (!parsed.items.length && !negatedItems.length)
    return looseQuantity && applyMealQuantity(items, looseQuantity, isOnly);

  const mentions = parsed.items.filter(item => !item.isNegated && !item.isWrong);
  // "One slice of pizza, not two slices of pizza" removes nothing.
  const isMentioned = ({ food }) => mentions.some(item => isSameFood(item.food, food));
  const unwanted = [
    ...parsed.items.filter(item => !mentions.includes(item) && !isMentioned(item)),
    ...negatedItems,
  ];
  const isAddition = roles.has('add') || roles.has('also') || firstRole === 'and';
  const addsOrRemoves = unwanted.length > 0 || isAddition || firstRole === 'with';
  const targets = mentions.map(mention => resolveFood(items, mention, language)).filter(Boolean);
  const hasNewFood = targets.length < mentions.length;
  if (isOnly && !hasNewFood && !addsOrRemoves && !mentions.some(({ quantity }) => quantity)) {
    return items.filter(item => targets.includes(item));
  }

  // "Only a salad" replaces a burger, but "only five almonds" corrects mixed nuts.
  const isDifferentMeal =
    isOnly && !targets.length && !mentions.some(({ food }) => findMostSimilar(items, food));
  let meal = hasNewFood && !addsOrRemoves && (isSample || isDifferentMeal) ? [] : items;
  // "30 g with 150 ml of milk"
  if (looseQuantity && mentions.length && mentions.every(({ isAfterWith }) => isAfterWith)) {
    meal = applyMealQuantity(items, looseQuantity, isOnly) ?? items;
  }
  const context = {
    items: meal,
    mentions,
    isStatement: roles.has('is'),
    isAddition,
    isOnly,
    addsOrRemoves,
    language,
  };
  for (const mention of mentions) {
    const result = applyMentionedFood(meal, mention, { ...context, wrongFood: unwanted[0] });
    if (result.hasReplacedWrongFood) unwanted.shift();
    meal = result.meal;
  }
  const corrected = unwanted.reduce(
    (remaining, food) => remaining && removeFood(remaining, food, language),
    meal,
  );
  // A line with unknown words and no effect wasn't understood: "I picked at the beans".
  const isUncertain = parsed.unknownNegated.length > 0 || mentions.some(item => item.isUncertain);
  return corrected === items && isUncertain ? undefined : corrected;
}
