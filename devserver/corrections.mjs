import { isSame, madeOf } from './dishes.mjs';
import { CHANGES, readFoodWords } from './foodWords.mjs';
import {
  KIND_LAST,
  canHold,
  isCalled,
  isLike,
  isMadeOfEggs,
  isSibling,
  isSortOf,
  isWhole,
  standsFor,
} from './kinds.mjs';
import { capitalised, continued } from './names.mjs';
import { amountOf, countedIn, exactAmountIn, shareIn, usualAmount } from './quantities.mjs';
import { readLine } from './sentences.mjs';

/**
 * @typedef {import('./dishes.mjs').Item} Item
 * @typedef {import('./foods.mjs').Food} Food
 * @typedef {import('./sentences.mjs').Named} Named
 */

const scaled = (items, factor) => items.map(item => ({ ...item, amount: item.amount * factor }));
const energyOf = items =>
  items.reduce((sum, { food, amount }) => sum + amount * food.perUnit.kcal, 0) || 1;
const totalOf = items => items.reduce((sum, { amount }) => sum + amount, 0);
export const withParts = items => [...items, ...items.flatMap(({ food }) => food.recipe ?? [])];

/**
 * The meal with something else in the place of a food, also where a dish is made of it.
 *
 * @param {Item[]} items
 * @param {Food} food
 * @param {(item: Item) => Item | undefined} change gives nothing to take it away
 * @returns {Item[]}
 */
function withChange(items, food, change) {
  return items.flatMap(item => {
    if (isSame(item.food, food)) return change(item) ?? [];
    if (!item.food.recipe?.some(part => isSame(part.food, food))) return item;
    const scale = item.amount / item.food.portion;
    const recipe = withChange(scaled(item.food.recipe, scale), food, change);
    const dish = madeOf(scaled(recipe, 1 / scale));
    return { ...item, food: { ...item.food, ...dish }, amount: dish.portion * scale };
  });
}

/** The one that is most like a food: who had chicken with rice and says "it was turkey" had the rice. */
function closest(items, food) {
  const distanceTo = item =>
    Math.abs(item.food.perUnit.kcal - food.perUnit.kcal) + (item.food.diet === food.diet ? 0 : 10);
  return items
    .filter(item => isLike(item.food, food))
    .sort((one, other) => distanceTo(one) - distanceTo(other))[0];
}

/** What in the meal somebody means by a name: "the rice" may be brown, "the fish" salmon. */
function findMeant(items, { food, name }, language) {
  const all = withParts(items);
  return (
    all.find(item => isSame(item.food, food)) ??
    all.find(item => isSortOf(item.food, food) || isCalled(item.name, name, language)) ??
    all.find(item => standsFor(food, item.food)) ??
    (food.name === 'Egg' ? all.find(item => isMadeOfEggs(item.food)) : undefined)
  );
}

const inBothOrders = (one, other, language) => [
  `${one} ${continued(other, language)}`,
  `${other} ${continued(one, language)}`,
];

/** "Wings" are chicken wings, though nothing here is only called so. */
const findCalled = (items, words, language) =>
  withParts(items).filter(({ name }) => words.some(word => isCalled(name, word, language)));

/** The one food that a phrase names. */
function readName(phrase, language) {
  const { items, unknown } = readLine(phrase, language);
  return items.length === 1 && !unknown.length ? items[0] : undefined;
}

/** "Apple juice" and "chocolate ice cream" are names, "chicken rice" isn't. */
const isName = (phrase, language) => readFoodWords(phrase, language).length === 1;

const foodIn = (word, language) => readFoodWords(word, language)[0]?.meaning?.food;

/** "Tuna salad" with chicken in place of the tuna is "Chicken salad". */
function nameWith(name, isOld, better, language) {
  const words = name.split(' ');
  // What it is stays: "frozen yogurt" makes no "ice yogurt" of an ice cream.
  const isHeadFirst = KIND_LAST.has(language) || (language !== 'en' && words.length > 2);
  const head = isHeadFirst ? 0 : words.length - 1;
  const at = words.findIndex((word, i) => {
    const food = i !== head && foodIn(word, language);
    return food && isOld(food);
  });
  if (at < 0) return undefined;
  return capitalised(words.with(at, at ? continued(better, language) : better).join(' '));
}

/** One food in the place of another, which keeps its amount unless that was only the usual one. */
export function exchanged(items, old, better, language) {
  const change = item => {
    const isUsual = item.amount === item.food.portion || !isLike(item.food, better.food);
    const amount = better.isMeasured || isUsual ? better.amount : item.amount;
    return { ...better, amount, isInside: item.isInside };
  };
  return items.flatMap(item => {
    const [changed] = withChange([item], old, change);
    if (changed === item || isSame(item.food, old)) return changed;
    const name = nameWith(item.name, food => isSame(food, old), better.name, language);
    return { ...changed, name: name ?? `${item.name} (${continued(better.name, language)})` };
  });
}

/**
 * "It was chicken" makes another sandwich of a tuna sandwich, and "brown" another rice of rice.
 *
 * @param {Item[]} items
 * @param {(item: Item) => string[]} phrasesFor what one of them may be called instead
 * @param {string} language
 * @param {boolean} [isAny] whether it may also be the same, as a pizza is one with anything on it
 */
function ofOtherKind(items, phrasesFor, language, isAny = false) {
  for (const item of items) {
    for (const phrase of phrasesFor(item)) {
      const read = readName(phrase, language);
      if (read && (!isSame(read.food, item.food) || (isAny && read.isOfKind))) {
        const better = { ...item, food: read.food, name: capitalised(phrase) };
        return items.map(old => (old === item ? better : old));
      }
    }
  }
  return undefined;
}

/** Applies what a line says without naming a food: "only half", "it was 300 g", "I ate 2 slices". */
function withQuantity(items, quantity, isOnly) {
  const exact = exactAmountIn(quantity);
  const share = exact === undefined ? shareIn(quantity) : exact / totalOf(items);
  const isEnergy = quantity.unit === 'kcal' && quantity.count;
  const factor = isEnergy ? quantity.count / energyOf(items) : share;
  if (factor === 0) return undefined;
  if (factor) return scaled(items, factor);
  // After "3 slices", "2" are slices.
  const unit = quantity.unit ?? items.find(item => item.unit)?.unit;
  const at = Math.max(
    items.findIndex(({ food }) => Object.hasOwn(food.measures, unit ?? 'piece')),
    0,
  );
  const { food } = items[at];
  return withSaidOf(items, items[at], { food, quantity: { ...quantity, unit } }, isOnly);
}

/** Applies what a line says of something that is there: "only one taco", "half the rice", "more cheese". */
export function withSaidOf(before, meant, { food, name, quantity, isOfKind }, isOnly = false) {
  // "That's a chicken burrito"
  const isNamed = isOfKind && isSame(meant.food, food) && !food.recipe;
  const items = isNamed ? withChange(before, food, item => ({ ...item, food, name })) : before;
  if (!quantity) return items;
  const share = shareIn(quantity);
  const said = amountOf(isMadeOfEggs(meant.food) ? food : meant.food, quantity);
  return withChange(items, meant.food, item => {
    const { change } = quantity;
    const counted = change ? item.amount + (change > 1 ? said : -said) : said;
    const whole = share ? item.amount * share : counted;
    const amount = isOnly ? Math.min(whole, item.amount) : whole;
    return amount > 0 ? { ...item, unit: countedIn(quantity) ?? item.unit, amount } : undefined;
  });
}

/** Whether a dish is called by a food, as a cheese sandwich is by the cheese. */
const isMentioned = (items, { food }, language) =>
  items.some(({ name }) =>
    name.split(' ').some(word => foodIn(word, language)?.name === food.name),
  );

/** The meal without something, or nothing when it is in there but can't be taken out. */
export function without(items, unwanted, language) {
  const meant = findMeant(items, unwanted, language);
  if (meant) {
    const { count, share } = unwanted.quantity ?? {};
    // "Take off one pancake" leaves the others.
    const isPart = count || share < 1;
    return withChange(items, meant.food, item => {
      const less = share ? item.amount * share : amountOf(item.food, unwanted.quantity);
      return isPart && less < item.amount ? { ...item, amount: item.amount - less } : undefined;
    });
  }
  return isMentioned(items, unwanted, language) ? undefined : items;
}

/**
 * The meal after a food took the place of what it was mistaken for, if it was.
 *
 * @param {Item[]} items
 * @param {Named} named
 * @param {Item} better what it is as a part of the meal
 * @param {{ wrong?: Named, isSaidToBe: boolean, isBare: boolean, language: string }} how what is said to be
 *   wrong, or only that it was this, or nothing but its name
 */
function withMistakeMended(items, { food, name, quantity }, better, how) {
  const { wrong, isSaidToBe, isBare, language } = how;
  const kindsOf = dish => (quantity ? [] : inBothOrders(name, dish.name, language));
  const namesOf = dish => kindsOf(dish).filter(phrase => isName(phrase, language));
  const old = wrong && findMeant(items, wrong, language);
  // "The soup was lentil"
  const [ofWrong] = (old && ofOtherKind([old], namesOf, language)) ?? [];
  if (ofWrong) return items.map(item => (item === old ? ofWrong : item));
  // "Apple", of a juice
  const namesOfWhole = dish => (isWhole(dish.food) ? namesOf(dish) : []);
  const ofName = isBare && ofOtherKind(items, namesOfWhole, language, true);
  if (ofName) return ofName;

  const all = withParts(items);
  const mistaken =
    old ??
    // "Oat milk" says which milk it was, and "scrambled" how the eggs were made.
    all.find(item => isSortOf(food, item.food)) ??
    (isBare || isSaidToBe ? items.find(item => isSibling(food, item.food)) : undefined) ??
    (isSaidToBe ? closest(items, food) : undefined);
  if (mistaken) return exchanged(items, mistaken.food, better, language);
  const holding = dish => (canHold(dish.food, food) ? kindsOf(dish) : []);
  if (isBare) return ofOtherKind(items, holding, language, true);
  if (!isSaidToBe) return undefined;

  const isMistaken = (dish, other) =>
    isLike(other, food) ||
    (wrong && isSame(other, wrong.food)) ||
    [other, food].every(kind => canHold(dish.food, kind));
  const renamed = dish => nameWith(dish.name, other => isMistaken(dish, other), name, language);
  const inDish = closest(all, food);
  return (
    ofOtherKind(items, dish => [renamed(dish)].filter(Boolean), language, true) ??
    ofOtherKind(items, namesOf, language) ??
    (inDish && exchanged(items, inDish.food, better, language)) ??
    ofOtherKind(items, holding, language, true)
  );
}

/** Who had a burger and not what was thought had no pizza, but the drink beside it. */
function withoutMain(items, { unit }) {
  const [main] = items
    .filter(item => item.food.unit === unit || items.length === 1)
    .sort((one, other) => energyOf([other]) - energyOf([one]));
  return items.filter(item => item !== main);
}

/** What a line says whose words aren't all known: "it was diet", "the rice was brown", "8 wings". */
function withUnknown(items, said, language) {
  const { unknown, roles, rest } = said;
  const [named] = said.items;
  const words = unknown.join(' ');
  if (named) {
    const meant = findMeant(items, named, language);
    const phrases = inBothOrders(words, named.name, language);
    return ofOtherKind(items, item => (item === meant ? phrases : []), language);
  }
  const [called] = findCalled(items, unknown, language);
  if (called && rest) {
    return withSaidOf(items, called, { ...called, quantity: rest }, roles.has('only'));
  }
  return ofOtherKind(items, ({ name }) => inBothOrders(words, name, language), language);
}

/**
 * The meal as somebody corrects it, or nothing when that isn't understood.
 *
 * @param {Item[]} items
 * @param {string} line
 * @param {{ language: string, isSample: boolean }} about
 * @returns {Item[] | undefined}
 */
export function corrected(items, line, { language, isSample }) {
  const said = readLine(line, language);
  const { roles, rest, opening } = said;
  const isOnly = roles.has('only');
  if (said.unknown.length) return withUnknown(items, said, language);
  const denied = findCalled(items, said.denied, language);
  if (!said.items.length && !denied.length) return rest && withQuantity(items, rest, isOnly);

  const isMeant = item => !!findMeant(items, item, language);
  const named = said.items.filter(item => !item.isNegated && !item.isWrong);
  const unwanted = [...said.items.filter(item => !named.includes(item)), ...denied];
  const isMore = roles.has('add') || roles.has('also') || opening === 'and';
  const isChange = unwanted.length > 0 || isMore || opening === 'with';
  const isNew = !named.every(isMeant);
  if (isOnly && !isNew && !isChange && !named.some(({ quantity }) => quantity)) {
    const meant = named.map(item => findMeant(items, item, language));
    return items.filter(item => meant.includes(item));
  }

  // "Only a salad" was no burger, but "only five almonds" were mixed nuts.
  const isOther = isOnly && !named.some(item => isMeant(item) || closest(items, item.food));
  let meal = isNew && !isChange && (isSample || isOther) ? [] : items;
  // "30 g with 150 ml of milk"
  if (rest && named.length && named.every(({ isWith }) => isWith)) {
    meal = withQuantity(items, rest, isOnly) ?? items;
  }
  for (const item of named) {
    const { food, name, isUnsure, isInside } = item;
    const quantity = isMore ? { change: CHANGES.more, ...item.quantity } : item.quantity;
    const meant = findMeant(meal, item, language);
    // "It was potatoes" is no mash, but "it was only one taco" may be of shrimps.
    const isOtherFood = meant && !isSame(meant.food, food);
    const isMistake = isOtherFood && roles.has('is') && !quantity && !isOnly;
    // "Also rice", beside a curry with rice
    const isBeside = isOtherFood && isMore && !item.quantity;
    if (meant && !isMistake && !isBeside) {
      // "It was haddock"
      const isOfKind = item.isOfKind || (roles.has('is') && !quantity);
      meal = withSaidOf(meal, meant, { ...item, quantity, isOfKind }, isOnly);
      continue;
    }
    if (!meant && !quantity && isMentioned(meal, item, language)) continue;
    const unit = countedIn(item.quantity);
    const amount = usualAmount(item, [...meal, ...named]);
    if (!amount) continue;
    const better = { food, name, amount, isUnsure, isInside, unit, isMeasured: !!item.quantity };
    const wrong = isMistake ? meant : unwanted[0];
    const isSaidToBe = !!wrong || ((roles.has('is') || isOnly) && !isChange && !item.isWith);
    // What this line has named is no mistake.
    const before = meal.filter(old => items.includes(old));
    const isBare = !isSaidToBe && !isChange && !quantity && !item.isWith;
    const how = { wrong, isSaidToBe, isBare, language };
    const mended = !isMore && withMistakeMended(before, item, better, how);
    if (mended && wrong === unwanted[0]) unwanted.shift();
    if (mended) meal = [...mended, ...meal.filter(old => !before.includes(old))];
    else if (isSaidToBe && !wrong && meal === items) meal = [...withoutMain(items, food), better];
    else meal = [...meal, better];
  }
  const left = unwanted.reduce((now, item) => now && without(now, item, language), meal);
  // What isn't all known and changes nothing was something else: "I picked at the beans".
  const isUnsure = said.denied.length > 0 || named.some(item => item.isUnsure);
  return left === items && isUnsure ? undefined : left;
}
