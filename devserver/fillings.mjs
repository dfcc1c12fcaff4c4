import { foodsByName } from './foods.mjs';
import { isFilling, isInterchangeable, isPreparedDish } from './kinds.mjs';
import { getExactAmount, getDefaultAmount } from './quantities.mjs';

/** @typedef {import('./sentences.mjs').MentionedFood} MentionedFood */

const [CHICKEN, MILK, BANANA] = ['chicken', 'milk', 'banana'].map(name => foodsByName.get(name));

const BREADS = /bread|roll|toast|bagel|baguette|sourdough|pita/;
/** A bread with one of these has a few slices on it, not a portion. */
const SLICED_TOPPINGS = new Set(
  'chicken breast, turkey breast, beef, meat, pork chop, salmon, tuna'.split(', '),
);
/** Foods after "with" are the filling of these dishes, unless they are toppings. */
const FILLED_DISHES = new Set(
  'dumplings, pelmeni, turnover, borek, spring roll, meat pie, croquette, steamed bun'.split(', '),
);
const TOPPING =
  /butter|cream|sauce|dressing|oil|mayo|ketchup|mustard|yogurt|onion|sugar|honey|jam|vinegar|bacon|lard/;
/** Meat after "with" is an ingredient of these dishes. */
const DISHES_WITH_MEAT = new Set(
  `kebab, burrito, taco, quesadilla, enchilada, fajita, curry, goulash, chicken wrap, pilaf, risotto, paella, pad thai, \
fried rice, fried noodles, stir fry, rice bowl with meat, kimbap, tamale, piadina, pizza`.split(
    ', ',
  ),
);
/** Fruit and milk after "with" are ingredients of these drinks. */
const MIXED_DRINKS = new Set(['protein shake', 'smoothie', 'milkshake', 'hot chocolate']);
/** An amount above this multiple of the default portion can't belong to a side dish. */
const MAX_SIDE_DISH_RATIO = 4;

/** Whether a food after "with" is part of the dish: "dumplings with potatoes", "pilaf with chicken". */
export function isIngredientOf(food, dish) {
  const name = dish?.food.names[0];
  if (isPreparedDish(food)) return false;
  if (DISHES_WITH_MEAT.has(name)) return isInterchangeable(food, CHICKEN);
  if (MIXED_DRINKS.has(name))
    return isInterchangeable(food, MILK) || isInterchangeable(food, BANANA);
  return (
    FILLED_DISHES.has(name) && food.unit === 'g' && isFilling(food) && !TOPPING.test(food.names[0])
  );
}

/**
 * Moves an amount after two foods to the first one if it doesn't fit the side dish: "crackers with
 * hummus, 6 pieces", "buckwheat with butter 200 g".
 * @param {MentionedFood[]} items modified in place
 */
export function moveAmountToMainFood(items) {
  const last = items.at(-1);
  const main = items.findLast(item => !item.isSideDish);
  if (!last?.isSideDish || !last.hasAmountAfter || !main || main.quantity) return;
  const { quantity } = last;
  const isCounted = (quantity.unit ?? 'piece') === 'piece' && quantity.count;
  const isServed = last.hasSeparateAmount && ['plate', 'bowl', 'portion'].includes(quantity.unit);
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
  const drink = items.find(({ food, quantity }) => MIXED_DRINKS.has(food.names[0]) && !quantity);
  const isMeasured = items.some(({ isAfterWith, quantity }) => isAfterWith && quantity?.unit);
  return drink && isMeasured ? items.filter(item => item !== drink) : items;
}

/** Whether a food is on a bread in slices: "bread with turkey breast". */
export const isSlicedOn = (food, dish) =>
  BREADS.test(dish?.food.names[0]) && SLICED_TOPPINGS.has(food.names[0]);
