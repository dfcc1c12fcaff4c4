import { isSame } from './dishes.mjs';

/** These say first what it is, then of which kind: "tacos de gambas". */
export const KIND_LAST = new Set('es es_mx fr it pt pt_br ro vi id ms th he ar'.split(' '));

/** "Tomato sauce" is a sauce, and so is "salsa de tomate". */
export function isCalled(name, word, language) {
  const [whole, part] = [name, word].map(text => text.toLowerCase());
  return KIND_LAST.has(language) ? whole.startsWith(part) : whole.endsWith(part);
}

/** Whole in themselves: another food beside them says of which kind they are, as in "beef dumplings". */
const WHOLE = new Set(
  `
taco, fish taco, burrito, quesadilla, sandwich, cheese sandwich, ham sandwich, tuna sandwich, hamburger, veggie burger,
hot dog, kebab, pizza, sushi, curry, dumplings, soup, ramen, lasagna, risotto, stir fry, beef stir fry,
french fries, potato chips, apple pie, cake, cheesecake, muffin, cookie, brownie, doughnut, smoothie,
orange juice, ice cream, jam, olive oil, tomato sauce, protein shake, protein bar, granola bar,
plain yogurt, fruit yogurt, latte, cappuccino, meatball, curry rice, spaghetti bolognese, carbonara, chili, goulash, quiche, spring roll, pilaf,
milk chocolate, turnover, croquette, borek, paratha, dosa, milkshake, fried noodles, potato gratin, tuna sandwich,
meat pie, cheese omelette, satay, stuffed vegetables, ceviche, rice bowl with meat, rice ball`
    .split(',')
    .map(name => name.trim()),
);

export const isWhole = food =>
  WHOLE.has(food.names[0]) || /soup$/.test(food.names[0]) || !!food.recipe;

const OF_PLANTS = /juice|smoothie|jam|oil|sauce/;

/** "Burger fries" are two, whoever says it without a comma; so are a coffee and a muffin. */
export const isKindOf = (kind, whole) =>
  isWhole(whole) &&
  !isWhole(kind) &&
  (kind.unit === 'g' || whole.unit === 'ml') &&
  (kind.diet === 'n' || !OF_PLANTS.test(whole.names[0])) &&
  (!whole.recipe || whole.recipe.some(({ food }) => isSame(food, kind)));

export const isFilling = food => food.perUnit.carbs < 0.25 && food.name !== 'Salad';

/** "Leek and potato soup" is one. */
export const isAlsoKindOf = (one, whole) =>
  !one.quantity &&
  !whole.quantity &&
  whole.isOfKind &&
  isKindOf(one.food, whole.food) &&
  isFilling(one.food) &&
  /soup|sandwich|pie|pizza|burrito|taco|quesadilla/.test(whole.food.names[0]);
