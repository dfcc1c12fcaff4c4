/** @typedef {import('./sentences.mjs').Mention} Mention */

const DISHES_WITH_FILLING =
  /soup|broth|borscht|ramen|sandwich|pizza|taco|burrito|wrap|dumpling|turnover|borek|pie|kebab|curry|stew|sushi|pancake|crepe|quesadilla|spring roll|pilaf|rice bowl|fried rice|paratha/;
const BREADS = /bread|roll|toast|bagel|baguette|sourdough|pita/;
const EGG_DISHES = /omelette|scrambled eggs|fried egg|shakshuka/;
const HOT_DRINKS = /coffee|tea$|cappuccino|latte/;
/** In g or ml. A sandwich, soup or coffee contains less of a food than a portion. */
export const MAX_FILLING = 30;

export const isMilk = food => food.names[0].endsWith('milk');

export const isEggOf = (food, dish) => food.name === 'Egg' && EGG_DISHES.test(dish.names[0]);

/** Whether one food can be in another one: ham in a sandwich, or milk in coffee. */
export function canContain(dish, food) {
  const [name, foodName] = [dish, food].map(({ names }) => names[0]);
  // "Tuna salad sandwich"
  if (food.recipe) return /sandwich|wrap/.test(name) && /salad/.test(foodName);
  if (DISHES_WITH_FILLING.test(foodName) || name === 'fried egg') return false;
  if (HOT_DRINKS.test(name)) return isMilk(food) || food.portion <= MAX_FILLING;
  // "Roll with salmon", but not "toast with beans"
  if (BREADS.test(name) && food.isIngredient && ['m', 'f'].includes(food.diet)) return true;
  // Rice can be in a soup and potatoes in a dumpling, but they are served beside an omelette.
  const maxOfDish = DISHES_WITH_FILLING.test(name) ? 0.25 : 0;
  const maxCarbs = /soup|broth/.test(name) ? 0.35 : EGG_DISHES.test(name) ? 0.2 : maxOfDish;
  return food.unit === 'g' && food.perUnit.carbs < maxCarbs;
}

const countFilling = dish => (dish.fillingCount = (dish.fillingCount ?? 0) + 1);

/**
 * Marks the foods that are in a dish, as in "ham pizza" and "pizza with ham and mushrooms".
 * @param {{ role?: string, isList?: boolean, foods: Mention[] }[]} parts `isList` after a comma
 * @param {import('./dishes.mjs').Item} [correctedItem] the dish that the sentence is about
 */
export function markFillings(parts, correctedItem) {
  let nextDish;
  for (const { role, isList, foods } of parts.toReversed()) {
    for (const mention of foods.toReversed()) {
      mention.isFilling = !!nextDish && canContain(nextDish.food, mention.food);
      if (!mention.isFilling) nextDish = mention;
      else {
        countFilling(nextDish);
        // "Three chicken tacos"
        if (!nextDish.quantity) [nextDish.quantity, mention.quantity] = [mention.quantity];
      }
    }
    // "Chicken and leek pie", but not "chicken, leek pie" or "chicken and a leek pie"
    if (role !== 'and' || isList || !foods[0]?.isFilling || nextDish.quantity) nextDish = undefined;
  }
  const mentions = [];
  for (const { role, foods } of parts) {
    const continuesFilling = role === 'and' && mentions.at(-1)?.isFilling;
    for (const [index, mention] of foods.entries()) {
      const dish = mentions.findLast(({ isFilling }) => !isFilling) ?? correctedItem;
      const isAfterWith = role === 'with' && !mention.food.recipe;
      const isInside = index > 0 || isAfterWith || continuesFilling;
      const isDescription = mention.isModifier && !foods.some(({ food }) => food.name === 'Salad');
      const isInDish = isInside && !!dish && canContain(dish.food, mention.food);
      if (isInDish && !mention.isFilling) countFilling(dish);
      mention.isFilling ||= isDescription || isInDish;
      mentions.push(mention);
    }
  }
}
