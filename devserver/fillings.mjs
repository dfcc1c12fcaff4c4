/** @typedef {import('./sentences.mjs').Mention} Mention */

const DISHES_WITH_FILLING =
  /soup|broth|borscht|ramen|sandwich|pizza|taco|burrito|wrap|dumpling|turnover|borek|pie|kebab|curry|stew|sushi|pancake|crepe|quesadilla|spring roll|pilaf|rice bowl/;
const BREADS = /bread|roll|toast|bagel|baguette|sourdough|pita/;
const EGG_DISHES = /omelette|scrambled eggs|fried egg|shakshuka/;
const HOT_DRINKS = /coffee|tea$|cappuccino|latte/;
/** In g or ml. A sandwich, soup or coffee contains less of a food than a portion. */
export const MAX_FILLING = 30;
/** Rice and pasta can be in a soup, but are served beside other dishes, as bread always is. */
const MAX_CARBS = { soup: 0.35, other: 0.25 };

export const isEggOf = (food, dish) => food.name === 'Egg' && EGG_DISHES.test(dish.names[0]);

/** Whether one food can be in another one: ham in a sandwich, or milk in coffee. */
export function canContain(dish, food) {
  const [name, foodName] = [dish, food].map(({ names }) => names[0]);
  if (food.recipe || DISHES_WITH_FILLING.test(foodName) || HOT_DRINKS.test(foodName)) return false;
  if (HOT_DRINKS.test(name)) return food.unit === 'ml' || food.portion <= MAX_FILLING;
  // "Roll with salmon", but not "toast with beans"
  if (BREADS.test(name) && food.isIngredient && ['m', 'f'].includes(food.diet)) return true;
  const maxCarbs = /soup|broth/.test(name) ? MAX_CARBS.soup : MAX_CARBS.other;
  const hasFilling = DISHES_WITH_FILLING.test(name) || EGG_DISHES.test(name);
  return hasFilling && food.unit === 'g' && food.perUnit.carbs < maxCarbs;
}

/**
 * Marks the foods that are in a dish, as in "ham pizza" and "pizza with ham and mushrooms".
 * @param {{ role?: string, foods: Mention[] }[]} parts of a sentence
 * @param {import('./dishes.mjs').Item} [correctedItem] the dish that the sentence is about
 * @returns {Mention[]}
 */
export function findFillings(parts, correctedItem) {
  const mentions = [];
  for (const { role, foods } of parts) {
    const continuesFilling = role === 'and' && mentions.at(-1)?.isFilling;
    for (const [index, mention] of foods.entries()) {
      const next = foods[index + 1];
      const dish = mentions.findLast(({ isFilling }) => !isFilling) ?? correctedItem;
      const isInside = index > 0 || role === 'with' || continuesFilling;
      const isBeforeDish = !!next && canContain(next.food, mention.food);
      // "Three chicken tacos"
      if (isBeforeDish && !next.quantity) [next.quantity, mention.quantity] = [mention.quantity];
      const isDescription = mention.isModifier && !foods.some(({ food }) => food.name === 'Salad');
      mention.isFilling =
        isBeforeDish ||
        isDescription ||
        (isInside && !!dish && canContain(dish.food, mention.food));
      mentions.push(mention);
    }
  }
  return mentions;
}
