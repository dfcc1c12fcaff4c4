import { isSame, madeOf } from './dishes.mjs';
import { readFoodWords } from './foodWords.mjs';
import { isCalled } from './kinds.mjs';
import { capitalised } from './names.mjs';
import { amountOf, exactAmountIn, shareIn } from './quantities.mjs';
import { tidy } from './reader.mjs';
import { readLine } from './sentences.mjs';

const HOT_DRINKS = new Set(['coffee', 'tea', 'latte', 'cappuccino', 'flavoured latte']);
const POURED_IN = new Set([
  'milk',
  'whole milk',
  'skimmed milk',
  'cream',
  'oat milk',
  'soy milk',
  'almond milk',
]);
const SPLASH = 30;
/** In a soup or a sandwich there is some of a food, no portion of it. */
const MOST_INSIDE = 60;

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
const energyOf = items =>
  items.reduce((sum, { food, amount }) => sum + amount * food.perUnit.kcal, 0) || 1;
const totalOf = items => items.reduce((sum, { amount }) => sum + amount, 0);

/** Somebody who had chicken with rice and says "it was turkey" still had the rice. */
function mostLike(items, food) {
  const sortOf = ({ diet, perUnit }) =>
    'mf'.includes(diet) ? 'meat' : perUnit.carbs > 0.15 ? 'filling' : 'other';
  const distanceTo = item =>
    Math.abs(item.food.perUnit.kcal - food.perUnit.kcal) + (item.food.unit === food.unit ? 0 : 1);
  return items
    .filter(item => sortOf(item.food) === sortOf(food))
    .sort((one, other) => distanceTo(one) - distanceTo(other))[0];
}

/** "Oat milk" says which milk it was. */
const namedShorter = (items, name, language) =>
  items.find(item => isCalled(name, item.name, language));

/** "No sauce" takes the tomato sauce away. */
function withoutNamed(items, words, language) {
  const isMeant = ({ name }) => words.some(word => isCalled(name, word, language));
  return items.some(isMeant) ? items.filter(item => !isMeant(item)) : undefined;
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
  const share = exact === undefined ? shareIn(quantity) : exact / totalOf(items);
  const isEnergy = quantity.unit === 'kcal' && quantity.count;
  const factor = isEnergy ? quantity.count / energyOf(items) : share;
  if (factor !== undefined) return scaled(items, factor);
  // After "3 slices", "2" are slices.
  const unit = quantity.unit ?? items.find(item => item.unit)?.unit ?? 'piece';
  const at = Math.max(
    items.findIndex(({ food }) => Object.hasOwn(food.measures, unit)),
    0,
  );
  return items.map((item, i) =>
    i === at ? { ...item, unit, amount: amountOf(item.food, { ...quantity, unit }) } : item,
  );
}

/** Milk in a coffee is a splash, if nobody says how much. */
function usualAmount({ food, quantity, isInside }, beside) {
  const amount = amountOf(food, quantity);
  if (quantity) return amount;
  const isPoured =
    POURED_IN.has(food.names[0]) && beside.some(item => HOT_DRINKS.has(item.food.names[0]));
  if (isPoured) return SPLASH;
  return isInside && food.unit === 'g' ? Math.min(amount, MOST_INSIDE) : amount;
}

/** The meal after one more line, or nothing when the line isn't understood. */
function withLine(items, line, { language, isSample }) {
  const said = readLine(line, language);
  const { rest, unknown, roles } = said;
  if (unknown.length && said.items.length) return undefined;
  if (unknown.length) {
    return (
      (roles.has('without') && withoutNamed(items, unknown, language)) ||
      withKind(items, unknown, language)
    );
  }
  if (!said.items.length) return rest && items.length ? withQuantity(items, rest) : undefined;

  const named = said.items.filter(item => !item.isNegated);
  const negated = said.items.filter(item => item.isNegated);
  const isMore = roles.has('add') || roles.has('also') || ['and', 'with'].includes(said.opening);
  const isChange = negated.length > 0 || isMore;
  const isNew = named.some(({ food }) => !isIn(items, food));
  const isAmount = named.some(({ quantity }) => quantity);
  if (roles.has('only') && !isNew && !isChange && !isAmount) {
    return items.filter(({ food }) => named.some(item => isSame(item.food, food)));
  }

  let meal = isSample && isNew && !isChange ? [] : items;
  for (const item of named) {
    const { food, name, quantity, isUnsure } = item;
    const isInside =
      item.isInside ||
      meal.some(old => old.isInside && negated.some(no => isSame(no.food, old.food)));
    const amount = usualAmount({ ...item, isInside }, [...meal, ...named]);
    if (isIn(meal, food)) {
      const share = shareIn(quantity ?? {});
      if (quantity) meal = withAmount(meal, food, old => (share ? old * share : amount));
    } else {
      // "It was turkey" takes the place of the chicken.
      const isOther = roles.has('is') && !isChange;
      const mistaken =
        (!isChange && namedShorter(items, name, language)) ||
        (isOther && (items.length === 1 ? items[0] : mostLike(meal, food)));
      const unit = exactAmountIn(quantity ?? {}) === undefined ? quantity?.unit : undefined;
      const better = { food, name, amount, isUnsure, isInside, unit };
      meal = [...meal.filter(old => old !== mistaken), better];
    }
  }
  for (const { food, name } of negated) {
    meal = isIn(meal, food)
      ? withAmount(meal, food, () => 0)
      : (withoutNamed(meal, [name], language) ?? meal);
  }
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
