import { foodNamed } from './foods.mjs';
import { isFilling, isInterchangeable, isPreparedDish } from './kinds.mjs';
import { getExactAmount, getDefaultAmount } from './quantities.mjs';

/** @typedef {import('./sentences.mjs').Named} Named */

const [CHICKEN, MILK, BANANA] = ['chicken', 'milk', 'banana'].map(name => foodNamed.get(name));

const BREADS = /bread|roll|toast|bagel|baguette|sourdough|pita/;
/** A bread with one of these has a few slices on it, not a portion. */
const SLICED = new Set(
  'chicken breast, turkey breast, beef, meat, pork chop, salmon, tuna'.split(', '),
);
/** What follows "with" is the filling of these, unless it is a topping. */
const FILLED = new Set(
  'dumplings, pelmeni, turnover, borek, spring roll, meat pie, croquette, steamed bun'.split(', '),
);
const TOPPING =
  /butter|cream|sauce|dressing|oil|mayo|ketchup|mustard|yogurt|onion|sugar|honey|jam|vinegar|bacon|lard/;
/** Meat after "with" is the kind of these dishes. */
const MEATY = new Set(
  `kebab, burrito, taco, quesadilla, enchilada, fajita, curry, goulash, chicken wrap, pilaf, risotto, paella, pad thai, \
fried rice, fried noodles, stir fry, rice bowl with meat, kimbap, tamale, piadina, pizza`.split(
    ', ',
  ),
);
/** Fruit and milk after "with" are ingredients of these drinks. */
const MIXED = new Set(['protein shake', 'smoothie', 'milkshake', 'hot chocolate']);
/** An amount above this multiple of the default portion can't belong to a side dish. */
const MAX_SIDE_DISH_RATIO = 4;

/** Whether a food after "with" is part of the dish: "dumplings with potatoes", "pilaf with chicken". */
export function isInsideOf(food, holder) {
  const name = holder?.food.names[0];
  if (isPreparedDish(food)) return false;
  if (MEATY.has(name)) return isInterchangeable(food, CHICKEN);
  if (MIXED.has(name)) return isInterchangeable(food, MILK) || isInterchangeable(food, BANANA);
  return FILLED.has(name) && food.unit === 'g' && isFilling(food) && !TOPPING.test(food.names[0]);
}

/**
 * Moves an amount after two foods to the first one if it doesn't fit the side dish: "crackers with
 * hummus, 6 pieces", "buckwheat with butter 200 g".
 * @param {Named[]} items modified in place
 */
export function moveAmount(items) {
  const last = items.at(-1);
  const main = items.findLast(item => !item.isBeside);
  if (!last?.isBeside || !last.isMeasuredAfter || !main || main.quantity) return;
  const { quantity } = last;
  const isCounted = (quantity.unit ?? 'piece') === 'piece' && quantity.count;
  const isServed = last.isMeasuredApart && ['plate', 'bowl', 'portion'].includes(quantity.unit);
  const isTooMuch =
    getExactAmount(quantity) >
    MAX_SIDE_DISH_RATIO * getDefaultAmount({ ...last, quantity: undefined }, items);
  const isOfMain = isCounted ? main.food.measures.piece : isServed || isTooMuch;
  if (!isOfMain) return;
  main.quantity = quantity;
  last.quantity = undefined;
}

/** A shake "made with 300 ml of milk and a scoop of whey" consists of these ingredients only. */
export function removeMixedDrink(items) {
  const sum = items.find(({ food, quantity }) => MIXED.has(food.names[0]) && !quantity);
  const isMeasured = items.some(({ isWith, quantity }) => isWith && quantity?.unit);
  return sum && isMeasured ? items.filter(item => item !== sum) : items;
}

/** Whether a food is on a bread in slices: "boterham met kipfilet". */
export const isSlicedOn = (food, holder) =>
  BREADS.test(holder?.food.names[0]) && SLICED.has(food.names[0]);
