import { isSameFood, buildDish, combineDietaryInfo } from './dishes.mjs';

/** Languages with the modifier after the noun: "tacos de gambas". */
export const MODIFIER_AFTER_NOUN = new Set(
  'es es_mx fr it pt pt_br ro vi id ms th he ar'.split(' '),
);

/** Languages in which names end with the noun, usually without a space: "Tomatensoße". */
const NOUN_SUFFIX_LANGUAGES = new Set('de nl af sv da no nb fi et hu ja zh ko'.split(' '));

/** Includes Korean, which has spaces, but attaches particles to words. */
export const LANGUAGES_WITHOUT_SPACES = new Set('ja ko zh th'.split(' '));

/** Whether a word is the noun of a name: "tomato sauce" and "salsa de tomate" are sauces. */
export function hasNoun(name, word, language) {
  const [fullName, noun] = [name, word].map(text => text.toLowerCase());
  if (MODIFIER_AFTER_NOUN.has(language)) return `${fullName} `.startsWith(`${noun} `);
  return NOUN_SUFFIX_LANGUAGES.has(language)
    ? fullName.endsWith(noun)
    : ` ${fullName}`.endsWith(` ${noun}`);
}

/** Foods on the same line can replace each other in a correction. */
const INTERCHANGEABLE_FOODS = `
milk, whole milk, skimmed milk, oat milk, soy milk, almond milk, coconut milk, cream, plain yogurt, greek yogurt
meat, fish, beef, steak, ground beef, beef patty, chicken breast, chicken thigh, chicken wings, fried chicken, \
half chicken, turkey breast, turkey mince, pork chop, pork ribs, pulled pork, pork belly, lamb, duck, liver, sausage, \
bacon, ham, turkey ham, cured ham, salami, meatball, schnitzel, salmon, smoked salmon, tuna, tuna steak, cod, \
fried fish, mackerel, sardines, herring, trout, shrimp, squid, mussel, crab, tofu, silken tofu, tempeh, seitan, falafel, halloumi
rice, brown rice, fried rice, quinoa, couscous, bulgur, buckwheat, pasta, wholegrain pasta, rice noodles, gnocchi, \
potato, baked potato, mashed potatoes, potato wedges, french fries, sweet potato, sweet potato fries, barley, polenta
bread, wholegrain bread, rye bread, sourdough, baguette, bread roll, bagel, croissant, pita, naan, tortilla, \
corn tortilla, crispbread
cheddar, gouda, emmental, mozzarella, parmesan, feta, halloumi, goat cheese, brie, cream cheese, cottage cheese
butter, margarine, ghee, lard, olive oil
sugar, sweetener, honey, jam, maple syrup, chocolate spread, peanut butter
tomato sauce, tomato, pesto, gravy, soy sauce, caesar dressing, vinaigrette, mayonnaise, ketchup, mustard, tzatziki
oatmeal, muesli, granola, cornflakes, cereal, rolled oats
plain yogurt, greek yogurt, fat-free greek yogurt, fruit yogurt, kefir, cottage cheese
coffee, cappuccino, latte, flavoured latte, tea, hot chocolate
cola, diet cola, orange juice, apple juice, pineapple juice, tomato juice, apple spritzer, iced tea, water, smoothie, \
energy drink, beer, wheat beer, alcohol-free beer, red wine, white wine, cider, cocktail
fruit salad, apple, banana, orange, mandarin, pear, peach, plum, apricot, grapes, kiwi, mango, pineapple, melon, \
watermelon, berries, strawberries, blueberries, raspberries, cherries
nuts, almonds, walnuts, cashews, hazelnuts, pistachios, peanuts
vegetables, grilled vegetables, broccoli, cauliflower, carrot, peas, green beans, spinach, cabbage, zucchini, corn
`
  .trim()
  .split('\n')
  .map(line => line.split(', '));

export const isInterchangeable = (food, other) =>
  INTERCHANGEABLE_FOODS.some(names =>
    [food, other].every(({ names: [name] }) => names.includes(name)),
  );

const toSingular = name => name.replace(/e?s$/, '');

/** Whether a food is a variety of another one: brown rice of rice, chicken wings of chicken. */
export const isSubtypeOf = (food, generalFood) => {
  const name = toSingular(food.names[0]);
  return generalFood.names
    .map(toSingular)
    .some(
      generalName =>
        name.endsWith(` ${generalName}`) ||
        (name.startsWith(`${generalName} `) && isInterchangeable(food, generalFood)),
    );
};

/** Whether two foods are varieties of the same one, such as fried and scrambled eggs. */
export const areVarietiesOfSameFood = (food, other) => {
  const [words, otherWords] = [food, other].map(({ names: [name] }) => toSingular(name).split(' '));
  return words.length > 1 && words.at(-1) === otherWords.at(-1);
};

const PASTA_DISHES = /^(spaghetti bolognese|carbonara|alfredo|pasta bake|lasagna)$/;

/**
 * Whether a general name can refer to a food: "the fish" to salmon, "the pasta" to a carbonara. In
 * the food table, "cheese" is another name of cheddar, and "fruit" of fruit salad.
 */
export const canReferTo = (generalFood, food) =>
  (generalFood.names[0] === 'pasta' && PASTA_DISHES.test(food.names[0])) ||
  (['meat', 'fish', 'cheddar', 'fruit salad', 'vegetables', 'bread', 'nuts'].includes(
    generalFood.names[0],
  ) &&
    isInterchangeable(generalFood, food) &&
    (generalFood.diet === food.diet || isVegan(generalFood)));

/** Another food next to one of these describes its kind, as in "beef dumplings". */
const PREPARED_DISHES = new Set(
  `
taco, burrito, fajita, enchilada, pad thai, fried rice, paella, sauce, goulash, chicken stew, fish stew, russian salad, potato salad, pasta bake, pate, quesadilla, sandwich, cheese sandwich, ham sandwich, tuna sandwich, hamburger, veggie burger,
hot dog, kebab, pizza, sushi, curry, dumplings, soup, ramen, lasagna, risotto, stir fry, beef stir fry,
french fries, potato chips, apple pie, cake, cheesecake, muffin, cookie, brownie, doughnut, smoothie,
orange juice, ice cream, jam, olive oil, tomato sauce, protein shake, protein bar, granola bar,
plain yogurt, fruit yogurt, latte, cappuccino, meatball, curry rice, spaghetti bolognese, carbonara, chili, quiche, spring roll, pilaf,
milk chocolate, turnover, croquette, borek, paratha, dosa, milkshake, fried noodles, potato gratin,
meat pie, cheese omelette, satay, stuffed vegetables, stuffed peppers, stuffed vine leaves, ceviche, rice bowl with meat, rice ball`
    .split(',')
    .map(name => name.trim()),
);

export const isPreparedDish = food =>
  PREPARED_DISHES.has(food.names[0]) || /soup$/.test(food.names[0]) || !!food.recipe;

const BASIC_INGREDIENTS = new Set(
  'rice, pasta, gnocchi, potato, egg, chicken breast, beef, meat, pork chop, lamb, cod, fish, shrimp'.split(
    ', ',
  ),
);

/** `n` is the food table's code for vegan food. */
export const isVegan = ({ diet }) => diet === 'n';

/**
 * Whether a food is so generic that an unknown word next to it probably means another dish: a
 * "waldorf salad" isn't lettuce, "bacalhau à brás" isn't only cod.
 */
export const isTooGeneric = (food, language) =>
  food.name === 'Salad' ||
  (food.name === 'Bread' && LANGUAGES_WITHOUT_SPACES.has(language)) ||
  (MODIFIER_AFTER_NOUN.has(language) && BASIC_INGREDIENTS.has(food.names[0]));

const PLANT_BASED = /juice|smoothie|jam|oil|sauce/;

const SWEET_FOODS =
  /cake|cookie|muffin|brownie|doughnut|ice cream|milkshake|smoothie|yogurt|protein/;
const isChocolate = ({ names: [name] }) => /^(milk|dark) chocolate$/.test(name);

/** Whether one food can describe another: "beef dumplings" are one dish, "burger fries" are two. */
export const canModify = (modifier, dish) =>
  isPreparedDish(dish) &&
  (!isPreparedDish(modifier) || (isChocolate(modifier) && SWEET_FOODS.test(dish.names[0]))) &&
  (modifier.unit === 'g' || dish.unit === 'ml') &&
  (isVegan(modifier) || !PLANT_BASED.test(dish.names[0])) &&
  // "Spaghetti tomato sauce" are two foods.
  !(/sauce$/.test(dish.names[0]) && modifier.perUnit.carbs > 0.18) &&
  (!dish.recipe ||
    dish.recipe.some(({ food }) => isSameFood(food, modifier) || isSubtypeOf(modifier, food)));

/** Applies a modifier to a dish: shrimp to a taco, oat milk to a latte. */
export function withModifier(dish, modifier) {
  if (!dish.recipe) return { ...dish, ...combineDietaryInfo([dish, modifier]) };
  const replaceIngredient = part =>
    isSubtypeOf(modifier, part.food) ? { ...part, food: modifier, name: modifier.name } : part;
  return { ...dish, ...buildDish(dish.recipe.map(replaceIngredient)) };
}

/** Fillings have few carbs, unlike bread and rice. */
export const isFilling = food => food.perUnit.carbs < 0.25 && food.name !== 'Salad';

/** Whether a dish can be named after this filling, as soups and sandwiches are. */
export const canHaveFilling = (dish, filling) =>
  canModify(filling, dish) &&
  isFilling(filling) &&
  /soup|sandwich|pie|pizza|burrito|taco|quesadilla/.test(dish.names[0]);

/** Whether a `MentionedFood` is another filling of a dish: "leek and potato soup" is one dish. */
export const isAdditionalFilling = (filling, dish) =>
  !filling.quantity && !dish.quantity && dish.isSpecific && canHaveFilling(dish.food, filling.food);

export const isMadeOfEggs = ({ names: [name] }) => /omelette|scrambled eggs|fried egg/.test(name);
