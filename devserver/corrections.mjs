import { isSame } from './dishes.mjs';
import { CHANGES } from './foodWords.mjs';
import {
  canHold,
  isInterchangeable,
  isSibling,
  isSubtypeOf,
  isPreparedDish,
  standsFor,
} from './kinds.mjs';
import {
  closest,
  replaceFood,
  findCalled,
  resolveFood,
  inBothOrders,
  isMentioned,
  isName,
  nameWith,
  ofOtherKind,
  withParts,
  withQuantity,
  applyQuantity,
  without,
  withoutMain,
} from './meals.mjs';
import { getCountUnit, defaultAmount } from './quantities.mjs';
import { parseLine } from './sentences.mjs';

/**
 * @typedef {import('./dishes.mjs').Item} Item
 * @typedef {import('./sentences.mjs').Named} Named
 */

/**
 * The meal after a food took the place of what it was mistaken for, if it was.
 *
 * @param {Item[]} items
 * @param {Named} named
 * @param {Item} better what it is as a part of the meal
 * @param {{ wrong?: Named, isSaidToBe: boolean, isBare: boolean, language: string }} how what is said to be
 *   wrong, or only that it was this, or nothing but its name
 */
function replaceMistakenFood(items, { food, name, quantity }, better, how) {
  const { wrong, isSaidToBe, isBare, language } = how;
  const kindsOf = dish => (quantity ? [] : inBothOrders(name, dish.name, language));
  const namesOf = dish => kindsOf(dish).filter(phrase => isName(phrase, language));
  const old = wrong && resolveFood(items, wrong, language);
  // "The soup was lentil"
  const [ofWrong] = (old && ofOtherKind([old], namesOf, language)) ?? [];
  if (ofWrong) return items.map(item => (item === old ? ofWrong : item));
  // "Apple", of a juice
  const namesOfWhole = dish => (isPreparedDish(dish.food) ? namesOf(dish) : []);
  const ofName = isBare && ofOtherKind(items, namesOfWhole, language, true);
  if (ofName) return ofName;

  const all = withParts(items);
  const mistaken =
    old ??
    // "Oat milk" says which milk it was, "scrambled" how the eggs were made, "almonds" which nuts.
    all.find(item => isSubtypeOf(food, item.food) || standsFor(item.food, food)) ??
    (isBare || isSaidToBe ? items.find(item => isSibling(food, item.food)) : undefined) ??
    (isSaidToBe ? closest(items, food) : undefined);
  if (mistaken) return replaceFood(items, mistaken.food, better, language);
  const holding = dish => (canHold(dish.food, food) ? kindsOf(dish) : []);
  if (isBare) return ofOtherKind(items, holding, language, true);
  if (!isSaidToBe) return undefined;

  const isMistaken = (dish, other) =>
    isInterchangeable(other, food) ||
    (wrong && isSame(other, wrong.food)) ||
    [other, food].every(kind => canHold(dish.food, kind));
  const renamed = dish => nameWith(dish.name, other => isMistaken(dish, other), name, language);
  const inDish = closest(all, food);
  return (
    ofOtherKind(items, dish => [renamed(dish)].filter(Boolean), language, true) ??
    ofOtherKind(items, namesOf, language) ??
    (inDish && replaceFood(items, inDish.food, better, language)) ??
    ofOtherKind(items, holding, language, true)
  );
}

/** What a line says whose words aren't all known: "it was diet", "the rice was brown", "8 wings". */
function withUnknown(items, said, language) {
  const { unknown, roles, rest } = said;
  const [named] = said.items;
  const words = unknown.join(' ');
  if (named) {
    const meant = resolveFood(items, named, language);
    const phrases = inBothOrders(words, named.name, language);
    return ofOtherKind(items, item => (item === meant ? phrases : []), language);
  }
  const [called] = findCalled(items, unknown, language);
  if (called && rest) {
    return applyQuantity(items, called, { ...called, quantity: rest }, roles.has('only'));
  }
  return ofOtherKind(items, ({ name }) => inBothOrders(words, name, language), language);
}

/**
 * The meal after one of the foods that a line names.
 *
 * @param {Item[]} meal
 * @param {Named} item
 * @param {{ items: Item[], named: Named[], wrong?: Named, isSaidToBe: boolean, isMore: boolean,
 *   isOnly: boolean, isChange: boolean, language: string }} about what there was before the line, what else
 *   it names, what it says was wrong, and how it is said
 * @returns {{ meal: Item[], isMended?: boolean }} whether the food took the place of another
 */
function withNamed(meal, item, about) {
  const { items, named, isMore, isOnly, isChange, language } = about;
  const { food, name, isUnsure, isInside, isWith } = item;
  const quantity = isMore ? { change: CHANGES.more, ...item.quantity } : item.quantity;
  const meant = resolveFood(meal, item, language);
  const isOther = meant && !isSame(meant.food, food);
  // "It was potatoes" is no mash, but "it was only one taco" may be of shrimps.
  const isMistake = isOther && (item.isDry || (about.isSaidToBe && !quantity && !isOnly));
  // "Also rice", beside a curry with rice
  const isBeside = isOther && isMore && !item.quantity;
  if (meant && !isMistake && !isBeside) {
    // "It was haddock"
    const isOfKind = item.isOfKind || (about.isSaidToBe && !quantity);
    return { meal: applyQuantity(meal, meant, { ...item, quantity, isOfKind }, isOnly) };
  }
  // A sandwich "on white bread" has no other bread beside it.
  const isItsBread = food.names[0].endsWith('bread') && !item.quantity && !isMore;
  if (isItsBread && meal.some(old => old.food.names[0].endsWith('sandwich'))) return { meal };
  const amount = defaultAmount(item, [...meal, ...named]);
  if (!amount || (!meant && !quantity && isMentioned(meal, item, language))) return { meal };

  const isMeasured = !!item.quantity;
  const unit = getCountUnit(item.quantity);
  const better = { food, name, amount, isUnsure, isInside, unit, isMeasured };
  if (isMore) return { meal: [...meal, better] };
  const wrong = isMistake ? meant : about.wrong;
  const isSaidToBe = !!wrong || ((about.isSaidToBe || isOnly) && !isChange && !isWith);
  const isBare = !isSaidToBe && !isChange && !quantity && !isWith;
  // What this line has named is no mistake.
  const [before, since] = [true, false].map(is => meal.filter(old => items.includes(old) === is));
  const mended = replaceMistakenFood(before, item, better, { wrong, isSaidToBe, isBare, language });
  if (mended) return { meal: [...mended, ...since], isMended: !isMistake };
  const isInstead = isSaidToBe && !wrong && meal === items;
  return { meal: [...(isInstead ? withoutMain(items, food) : meal), better] };
}

/**
 * The meal as somebody corrects it, or nothing when that isn't understood.
 *
 * @param {Item[]} items
 * @param {string} line
 * @param {{ language: string, isSample: boolean }} about
 * @returns {Item[] | undefined}
 */
export function applyCorrection(items, line, { language, isSample }) {
  const said = parseLine(line, language);
  const { roles, rest, opening } = said;
  const isOnly = roles.has('only');
  if (said.unknown.length) return withUnknown(items, said, language);
  const denied = findCalled(items, said.denied, language);
  if (!said.items.length && !denied.length) return rest && withQuantity(items, rest, isOnly);

  const named = said.items.filter(item => !item.isNegated && !item.isWrong);
  // "One slice of pizza, not two slices of pizza" takes none away.
  const isNamed = ({ food }) => named.some(item => isSame(item.food, food));
  const unwanted = [
    ...said.items.filter(item => !named.includes(item) && !isNamed(item)),
    ...denied,
  ];
  const isMore = roles.has('add') || roles.has('also') || opening === 'and';
  const isChange = unwanted.length > 0 || isMore || opening === 'with';
  const meant = named.map(item => resolveFood(items, item, language)).filter(Boolean);
  const isNew = meant.length < named.length;
  if (isOnly && !isNew && !isChange && !named.some(({ quantity }) => quantity)) {
    return items.filter(item => meant.includes(item));
  }

  // "Only a salad" was no burger, but "only five almonds" were mixed nuts.
  const isElse = isOnly && !meant.length && !named.some(({ food }) => closest(items, food));
  let meal = isNew && !isChange && (isSample || isElse) ? [] : items;
  // "30 g with 150 ml of milk"
  if (rest && named.length && named.every(({ isWith }) => isWith)) {
    meal = withQuantity(items, rest, isOnly) ?? items;
  }
  const about = {
    items: meal,
    named,
    isSaidToBe: roles.has('is'),
    isMore,
    isOnly,
    isChange,
    language,
  };
  for (const item of named) {
    const after = withNamed(meal, item, { ...about, wrong: unwanted[0] });
    if (after.isMended) unwanted.shift();
    meal = after.meal;
  }
  const left = unwanted.reduce((now, item) => now && without(now, item, language), meal);
  // What isn't all known and changes nothing was something else: "I picked at the beans".
  const isUnsure = said.denied.length > 0 || named.some(item => item.isUnsure);
  return left === items && isUnsure ? undefined : left;
}
