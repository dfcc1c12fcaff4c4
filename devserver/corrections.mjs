import { isSameFood } from './dishes.mjs';
import { CHANGES } from './foodWords.mjs';
import {
  canHold,
  isInterchangeable,
  isSameVariety,
  isSubtypeOf,
  isPreparedDish,
  canReferTo,
} from './kinds.mjs';
import {
  findMostSimilar,
  replaceFood,
  findByNoun,
  resolveFood,
  inBothOrders,
  isInName,
  isName,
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
 * @typedef {import('./sentences.mjs').Named} Named
 */

/**
 * Replaces the food that was mistaken for another one. Returns undefined if there is none.
 * @param {Item[]} items
 * @param {Named} named
 * @param {Item} replacement the corrected item
 * @param {{ wrong?: Named, isSaidToBe: boolean, isBare: boolean, language: string }} phrasing how the line phrases it
 */
function replaceMistakenFood(items, { food, name, quantity }, replacement, phrasing) {
  const { wrong, isSaidToBe, isBare, language } = phrasing;
  const kindsOf = dish => (quantity ? [] : inBothOrders(name, dish.name, language));
  const namesOf = dish => kindsOf(dish).filter(phrase => isName(phrase, language));
  const old = wrong && resolveFood(items, wrong, language);
  // "The soup was lentil"
  const [ofWrong] = (old && changeVariety([old], namesOf, language)) ?? [];
  if (ofWrong) return items.map(item => (item === old ? ofWrong : item));
  // "Apple", after a juice
  const namesOfWhole = dish => (isPreparedDish(dish.food) ? namesOf(dish) : []);
  const ofName = isBare && changeVariety(items, namesOfWhole, language, true);
  if (ofName) return ofName;

  const all = withIngredients(items);
  const mistaken =
    old ??
    // "Oat milk" corrects the kind of milk, "scrambled" that of eggs, "almonds" that of nuts.
    all.find(item => isSubtypeOf(food, item.food) || canReferTo(item.food, food)) ??
    (isBare || isSaidToBe ? items.find(item => isSameVariety(food, item.food)) : undefined) ??
    (isSaidToBe ? findMostSimilar(items, food) : undefined);
  if (mistaken) return replaceFood(items, mistaken.food, replacement, language);
  const holding = dish => (canHold(dish.food, food) ? kindsOf(dish) : []);
  if (isBare) return changeVariety(items, holding, language, true);
  if (!isSaidToBe) return undefined;

  const isMistaken = (dish, other) =>
    isInterchangeable(other, food) ||
    (wrong && isSameFood(other, wrong.food)) ||
    [other, food].every(kind => canHold(dish.food, kind));
  const renamed = dish =>
    replaceInName(dish.name, other => isMistaken(dish, other), name, language);
  const inDish = findMostSimilar(all, food);
  return (
    changeVariety(items, dish => [renamed(dish)].filter(Boolean), language, true) ??
    changeVariety(items, namesOf, language) ??
    (inDish && replaceFood(items, inDish.food, replacement, language)) ??
    changeVariety(items, holding, language, true)
  );
}

/** Applies a correction with unknown words: "it was diet", "the rice was brown", "8 wings". */
function applyUnknownWords(items, parsed, language) {
  const { unknown, roles, rest } = parsed;
  const [named] = parsed.items;
  const words = unknown.join(' ');
  if (named) {
    const meant = resolveFood(items, named, language);
    const phrases = inBothOrders(words, named.name, language);
    return changeVariety(items, item => (item === meant ? phrases : []), language);
  }
  const [called] = findByNoun(items, unknown, language);
  if (called && rest) {
    return applyQuantity(items, called, { ...called, quantity: rest }, roles.has('only'));
  }
  return changeVariety(items, ({ name }) => inBothOrders(words, name, language), language);
}

/**
 * Applies one food of a correction to the meal.
 * @param {Item[]} meal
 * @param {Named} item
 * @param {{ items: Item[], named: Named[], wrong?: Named, isSaidToBe: boolean, isMore: boolean,
 *   isOnly: boolean, isChange: boolean, language: string }} context
 *   the meal before the line, the other foods in it, and how it is phrased
 * @returns {{ meal: Item[], isReplaced?: boolean }} `isMended` if the food replaced another one
 */
function applyNamedFood(meal, item, context) {
  const { items, named, isMore, isOnly, isChange, language } = context;
  const { food, name, isUnsure, isInside, isWith } = item;
  const quantity = isMore ? { change: CHANGES.more, ...item.quantity } : item.quantity;
  const meant = resolveFood(meal, item, language);
  const isOther = meant && !isSameFood(meant.food, food);
  // "It was potatoes" replaces mash, but "it was only one taco" may be about a shrimp taco.
  const isMistake = isOther && (item.isDry || (context.isSaidToBe && !quantity && !isOnly));
  // "Also rice", after a curry with rice
  const isBeside = isOther && isMore && !item.quantity;
  if (meant && !isMistake && !isBeside) {
    // "It was haddock"
    const isOfKind = item.isOfKind || (context.isSaidToBe && !quantity);
    return { meal: applyQuantity(meal, meant, { ...item, quantity, isOfKind }, isOnly) };
  }
  // "On white bread" describes the bread of a sandwich instead of adding some.
  const isItsBread = food.names[0].endsWith('bread') && !item.quantity && !isMore;
  if (isItsBread && meal.some(old => old.food.names[0].endsWith('sandwich'))) return { meal };
  const amount = getDefaultAmount(item, [...meal, ...named]);
  if (!amount || (!meant && !quantity && isInName(meal, item, language))) return { meal };

  // "Less salt" adds no salt to a pizza.
  if (!meant && quantity?.change < 1) return { meal };

  const isMeasured = !!item.quantity;
  const unit = getCountUnit(item.quantity);
  const replacement = { food, name, amount, isUnsure, isInside, unit, isMeasured };
  if (isMore) return { meal: [...meal, replacement] };
  const wrong = isMistake ? meant : context.wrong;
  const isSaidToBe = !!wrong || ((context.isSaidToBe || isOnly) && !isChange && !isWith);
  const isBare = !isSaidToBe && !isChange && !quantity && !isWith;
  // Foods that this line has added can't be mistakes.
  const [before, since] = [true, false].map(is => meal.filter(old => items.includes(old) === is));
  const replaced = replaceMistakenFood(before, item, replacement, {
    wrong,
    isSaidToBe,
    isBare,
    language,
  });
  if (replaced) return { meal: [...replaced, ...since], isReplaced: !isMistake };
  const isInstead = isSaidToBe && !wrong && meal === items;
  return { meal: [...(isInstead ? removeMainItem(items, food) : meal), replacement] };
}

/**
 * Applies a correction to the meal. Returns undefined if the line isn't understood.
 * @param {Item[]} items
 * @param {string} line
 * @param {{ language: string, isSample: boolean }} about
 * @returns {Item[] | undefined}
 */
export function applyCorrection(items, line, { language, isSample }) {
  const parsed = parseLine(line, language);
  const { roles, rest, opening } = parsed;
  const isOnly = roles.has('only');
  if (parsed.unknown.length) return applyUnknownWords(items, parsed, language);
  const denied = findByNoun(items, parsed.denied, language);
  if (!parsed.items.length && !denied.length) return rest && applyMealQuantity(items, rest, isOnly);

  const named = parsed.items.filter(item => !item.isNegated && !item.isWrong);
  // "One slice of pizza, not two slices of pizza" removes nothing.
  const isNamed = ({ food }) => named.some(item => isSameFood(item.food, food));
  const unwanted = [
    ...parsed.items.filter(item => !named.includes(item) && !isNamed(item)),
    ...denied,
  ];
  const isMore = roles.has('add') || roles.has('also') || opening === 'and';
  const isChange = unwanted.length > 0 || isMore || opening === 'with';
  const meant = named.map(item => resolveFood(items, item, language)).filter(Boolean);
  const isNew = meant.length < named.length;
  if (isOnly && !isNew && !isChange && !named.some(({ quantity }) => quantity)) {
    return items.filter(item => meant.includes(item));
  }

  // "Only a salad" replaces a burger, but "only five almonds" corrects mixed nuts.
  const isElse = isOnly && !meant.length && !named.some(({ food }) => findMostSimilar(items, food));
  let meal = isNew && !isChange && (isSample || isElse) ? [] : items;
  // "30 g with 150 ml of milk"
  if (rest && named.length && named.every(({ isWith }) => isWith)) {
    meal = applyMealQuantity(items, rest, isOnly) ?? items;
  }
  const context = {
    items: meal,
    named,
    isSaidToBe: roles.has('is'),
    isMore,
    isOnly,
    isChange,
    language,
  };
  for (const item of named) {
    const after = applyNamedFood(meal, item, { ...context, wrong: unwanted[0] });
    if (after.isReplaced) unwanted.shift();
    meal = after.meal;
  }
  const left = unwanted.reduce((now, item) => now && removeFood(now, item, language), meal);
  // A line with unknown words and no effect wasn't understood: "I picked at the beans".
  const isUnsure = parsed.denied.length > 0 || named.some(item => item.isUnsure);
  return left === items && isUnsure ? undefined : left;
}
