/*
 * Turns a text table of composite dishes into objects shaped like foods, once, when the module
 * loads. Each row passes through `parseDish`, which finds its ingredients in `foodsByName` and
 * derives unit, diet, allergens, nutrients and portion from them, so a change to a food in
 * foods.mjs also changes the dishes that contain it. The result carries a `recipe`, and that is
 * how `canContain` tells a dish from a plain food. foodWords.mjs puts `DISHES` in the same word
 * list as `FOODS`, so both need the same basic fields.
 */
import { foodsByName } from './foods.mjs';
import { capitalize } from './names.mjs';
import { totalPerUnit } from './nutrients.mjs';

/** One dish per line: names; healthiness; grams of each ingredient. */
const TABLE = `
Greek salad; 8; 120 tomato, 100 cucumber, 60 feta, 50 bell pepper, 30 olives, 20 onion, 10 olive oil
Caesar salad; 6; 120 chicken breast, 100 lettuce, 30 caesar dressing, 20 bread, 15 parmesan
Caprese salad; 7; 150 tomato, 125 mozzarella, 10 olive oil
Goat cheese salad, warm goat cheese salad; 6; 100 lettuce, 80 goat cheese, 60 tomato, 50 toast, 10 olive oil
Tuna salad; 8; 120 tuna, 60 lettuce, 80 tomato, 50 egg, 50 corn, 10 olive oil
Poke bowl, poke; 8; 150 rice, 100 salmon, 60 avocado, 60 cucumber, 50 edamame, 15 soy sauce
Chicken with rice and broccoli; 8; 150 chicken breast, 180 rice, 120 broccoli, 5 olive oil
Salmon with potatoes and green beans; 8; 150 salmon, 200 potato, 120 green beans, 10 butter
Steak and fries; 4; 200 steak, 150 french fries, 40 salad
Spaghetti with tomato sauce; 6; 220 spaghetti, 120 tomato sauce, 15 parmesan
Avocado toast with egg; 7; 64 wholegrain bread, 75 avocado, 50 egg
Oatmeal with banana and walnuts; 8; 250 oatmeal, 80 banana, 15 walnuts
Yogurt with berries and granola; 7; 170 greek yogurt, 80 berries, 40 granola
Pancakes with strawberries; 4; 120 pancake, 80 strawberries, 20 maple syrup
Full breakfast, full english breakfast, full english, fry up; 4; 100 fried egg, 80 sausage, 100 baked beans, 60 tomato, 30 bacon, 30 toast
Vegetable stir-fry with tofu; 8; 150 tofu, 80 broccoli, 70 bell pepper, 60 carrot, 15 soy sauce, 10 oil
Hamburger, burger, beef burger; 3; 70 bun, 110 beef patty, 15 ketchup, 10 onion
Double burger, double hamburger; 3; 70 bun, 160 beef patty, 15 ketchup, 10 onion
Chicken burger, turkey burger; 5; 70 bun, 110 chicken breast, 20 lettuce, 15 mayonnaise
Fish burger; 4; 70 bun, 110 fried fish, 20 lettuce, 15 mayonnaise
Cheeseburger, cheese burger, big mac, whopper, quarter pounder; 3; 70 bun, 110 beef patty, 25 cheese, 15 ketchup, 10 onion
Double cheeseburger, double cheese burger; 2; 70 bun, 160 beef patty, 40 cheese, 15 ketchup, 10 onion
Fish and chips, fish n chips, fish & chips; 3; 180 fried fish, 200 french fries
Mussels and fries, moules frites; 5; 200 mussel, 150 french fries
Burger meal, big mac meal, burger menu, burger and fries meal; 3; 70 bun, 110 beef patty, 15 ketchup, 10 onion, 120 french fries, 330 cola
Huevos rotos; 4; 100 fried egg, 150 french fries
Cauliflower cheese; 5; 200 cauliflower, 40 cheese, 60 milk, 10 butter
Latte, caffe latte, flat white, white coffee; 6; 30 coffee, 220 milk
Oat latte, oat milk latte; 6; 30 coffee, 220 oat milk
Soy latte, soya latte, soy milk latte; 7; 30 coffee, 220 soy milk
Cappuccino; 6; 50 coffee, 150 milk
Beef bowl; 5; 250 rice, 120 beef, 50 onion, 15 soy sauce
Curry rice; 5; 200 rice, 250 curry
Nicoise salad; 8; 70 tuna, 60 lettuce, 60 tomato, 50 egg, 40 green beans, 40 potato, 15 olives, 10 olive oil
Lentil salad; 9; 180 lentils, 80 tomato, 60 cucumber, 40 feta, 10 olive oil
`;

/** Meat, fish, vegetarian and vegan: a dish has the first diet that one of its ingredients has. */
const DIET_PRIORITY = ['m', 'f', 'v', 'n'];

/**
 * @typedef {{ food: import('./foods.mjs').Food, name: string, amount: number, dishName?: string,
 *   isUncertain?: boolean }} Item a food of a meal, with its amount in g or ml.
 *   `dishName` is the dish that it was an ingredient of
 * @typedef {import('./foods.mjs').Food & { recipe: Item[] }} Dish
 */

/** @returns {Dish} */
function parseDish(line) {
  // The separator is a semicolon with exactly one space, and nothing is trimmed afterwards. A row
  // with fewer than three fields leaves `ingredients` undefined, and the split below throws.
  const [names, healthiness, ingredients] = line.split('; ');
  // The first name keeps the capitals of the table and becomes the displayed name, while `names`
  // below is lower-cased for matching: "Latte, caffe latte, flat white" is shown as "Latte" and
  // also found as "flat white".
  const [name] = names.split(', ');
  // Commas separate ingredients, so a food name used here can't contain one. The recipe keeps the
  // order of the row.
  const recipe = ingredients.split(', ').map(ingredient => {
    // Takes a whole number, one space and the rest as the name: "30 caesar dressing" gives "30"
    // and "caesar dressing". An amount such as "2.5" doesn't match, and destructuring the null
    // result throws.
    const [, amount, foodName] = /^(\d+) (.+)$/.exec(ingredient);
    // Any name of a food works, not just its first, but the spelling and lower case must match the
    // table of foods exactly: "toast" finds the food whose first name is "bread".
    const food = foodsByName.get(foodName);
    // Thrown while the module loads, so a misspelt ingredient, or a food renamed in foods.mjs,
    // stops the import and the message tells which dish needs changing.
    if (!food) throw new Error(`${name}: no food is called "${foodName}"`);
    // The label comes from the wording of the recipe, not from `food.name`, so an ingredient
    // written as "toast" isn't labelled as bread.
    return { food, name: capitalize(foodName), amount: Number(amount) };
  });
  // Caesar salad, traced: chicken breast has diet "m", which comes first in the priority, so the
  // dish is "m"; the dressing, bread and parmesan add "L", "G" and "L", which the set reduces to
  // "LG"; the portion is 120 + 100 + 30 + 20 + 15 = 285. One ingredient in g makes the whole dish
  // g, so a latte of coffee and milk is 250 ml, but a burger meal with cola is in g. Empty
  // `measures` make `getAmount` use the portion as the weight of one piece.
  return {
    name,
    names: names.toLowerCase().split(', '),
    healthiness: Number(healthiness),
    unit: recipe.every(({ food }) => food.unit === 'ml') ? 'ml' : 'g',
    measures: {},
    diet: DIET_PRIORITY.find(diet => recipe.some(({ food }) => food.diet === diet)),
    allergens: [...new Set(recipe.flatMap(({ food }) => [...food.allergens]))].join(''),
    perUnit: totalPerUnit(recipe),
    portion: recipe.reduce((sum, item) => sum + item.amount, 0),
    recipe,
  };
}

/**
 * Without `trim`, the line breaks at both ends of the template would give empty rows, and
 * `parseDish` throws on those. A blank line between rows fails in the same way. foodWords.mjs
 * lists dishes after foods in a map, so a name that is in both tables would mean the dish there.
 */
export const DISHES = TABLE.trim().split('\n').map(parseDish);
