import { isSame, madeOf } from './dishes.mjs';
import { readFoodWords } from './foodWords.mjs';
import { capitalised } from './names.mjs';
import { amountOf, exactAmountIn, shareIn } from './quantities.mjs';
import { tidy } from './reader.mjs';
import { readLine } from './sentences.mjs';

const HOT_DRINKS = new Set(['coffee', 'tea']);
const POURED_IN = new Set(['milk', 'cream', 'oat milk', 'soy milk', 'almond milk']);
const SPLASH = 30;

const tenths = value => Math.round(value * 10) / 10;

/** The meal with another amount of a food; none takes it away. What dishes are made of counts, too. */
function withAmount(items, food, change) {
  return items.flatMap(item => {
    if (isSame(item.food, food)) {
      const amount = change(item.amount);
      return amount > 0 ? { ...item, amount } : [];
    }
    if (!item.food.recipe?.some(part => isSame(part.food, food))) return item;
    const scale = item.amount / item.food.portion;
    const recipe = withAmount(item.food.recipe, food, amount => change(amount * scale) / scale);
    const dish = madeOf(recipe);
    return { ...item, food: { ...item.food, ...dish }, amount: dish.portion * scale };
  });
}

const isIn = (items, food) =>
  items.some(item => isSame(item.food, food) || (item.food.recipe && isIn(item.food.recipe, food)));

const scaled = (items, factor) => items.map(item => ({ ...item, amount: item.amount * factor }));
const totalOf = items => items.reduce((sum, { amount }) => sum + amount, 0);

/** Of the same sort: somebody who had chicken with rice and says "it was turkey" still had the rice. */
function isLike({ food }, other) {
  const sortOf = ({ diet, perUnit }) =>
    'mf'.includes(diet) ? 'meat' : perUnit.carbs > 0.15 ? 'filling' : 'other';
  return sortOf(food) === sortOf(other);
}

/** "It was diet" says of which kind something is that is there already. */
function withKind(items, words, language) {
  for (const item of items) {
    for (const phrase of [`${words.join(' ')} ${item.name}`, `${item.name} ${words.join(' ')}`]) {
      const [{ meaning }, ...others] = readFoodWords(phrase, language);
      if (meaning?.food && !others.length && !isSame(meaning.food, item.food)) {
        const better = { ...item, food: meaning.food, name: capitalised(phrase) };
        return items.map(old => (old === item ? better : old));
      }
    }
  }
  return undefined;
}

/** Applies what a line says without naming a food: "only half", "it was 300 g", "I ate 2 slices". */
function withQuantity(items, quantity) {
  const exact = exactAmountIn(quantity);
  const factor = exact === undefined ? shareIn(quantity) : exact / totalOf(items);
  if (factor !== undefined) return scaled(items, factor);
  const at = Math.max(
    items.findIndex(({ food }) => Object.hasOwn(food.measures, quantity.unit ?? 'piece')),
    0,
  );
  return items.map((item, i) =>
    i === at ? { ...item, amount: amountOf(item.food, quantity) } : item,
  );
}

/** Milk in a coffee is a splash, if nobody says how much. */
function usualAmount({ food, quantity }, beside) {
  const isPoured =
    POURED_IN.has(food.names[0]) && beside.some(item => HOT_DRINKS.has(item.food.names[0]));
  return isPoured && !quantity ? SPLASH : amountOf(food, quantity);
}

/** The meal after one more line, or nothing when the line isn't understood. */
function withLine(items, line, { language, isSample }) {
  const said = readLine(line, language);
  const { rest, unknown, roles } = said;
  if (unknown.length) return said.items.length ? undefined : withKind(items, unknown, language);
  if (!said.items.length) return rest && items.length ? withQuantity(items, rest) : undefined;

  const named = said.items.filter(item => !item.isNegated);
  const negated = said.items.filter(item => item.isNegated);
  const isChange = negated.length > 0 || roles.has('add') || ['and', 'with'].includes(said.opening);
  const isNew = named.some(({ food }) => !isIn(items, food));
  const isAmount = named.some(({ quantity }) => quantity);
  if (roles.has('only') && !isNew && !isChange && !isAmount) {
    return items.filter(({ food }) => named.some(item => isSame(item.food, food)));
  }

  let meal = isSample && isNew && !isChange ? [] : items;
  for (const item of named) {
    const { food, name, quantity, isUnsure } = item;
    const amount = usualAmount(item, [...meal, ...named]);
    if (isIn(meal, food)) {
      const share = shareIn(quantity ?? {});
      if (quantity) meal = withAmount(meal, food, old => (share ? old * share : amount));
    } else {
      // "It was turkey" takes the place of the chicken.
      const isOther = roles.has('is') && !isChange;
      const mistaken =
        isOther && (items.length === 1 ? items[0] : meal.find(old => isLike(old, food)));
      meal = [...meal.filter(old => old !== mistaken), { food, name, amount, isUnsure }];
    }
  }
  for (const { food } of negated) meal = withAmount(meal, food, () => 0);
  return meal;
}

/**
 * The foods and amounts that a description names. Later lines correct earlier ones: they change the
 * amount of a food, add one, or take one away ("no cheese").
 *
 * @param {string} text
 * @param {{ language?: string, known?: import('./dishes.mjs').Item[], isSample?: boolean }} [about] what the
 *   lines correct, if anything, and whether it only stands for what nobody recognised
 * @returns {{ items: import('./dishes.mjs').Item[], unknown: string[] }} without items when the last line
 *   isn't understood; earlier ones that weren't have failed before
 */
export function understand(text, { language = 'en', known = [], isSample = false } = {}) {
  const lines = tidy(text)
    .split('\n')
    .filter(line => line.trim());
  const unknown = [];
  let items = known;
  let isKnown = true;
  let isGuess = isSample;
  for (const line of lines) {
    const better = withLine(items, line, { language, isSample: isGuess });
    isKnown = !!better?.length;
    if (!isKnown) unknown.push(line);
    else {
      isGuess &&= better.some(({ food }) => isIn(known, food));
      items = better;
    }
  }
  const rounded = items.map(item => ({ ...item, amount: tenths(item.amount) || 0.1 }));
  return { items: isKnown ? rounded : [], unknown };
}
