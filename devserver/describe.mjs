import { DISHES } from './dishes.mjs';
import { FOODS } from './foods.mjs';

const NUMBERS = {
  one: 1,
  two: 2,
  three: 3,
  four: 4,
  five: 5,
  six: 6,
  seven: 7,
  eight: 8,
  nine: 9,
  ten: 10,
  twelve: 12,
  couple: 2,
  few: 3,
  dozen: 12,
  quarter: 0.25,
  '½': 0.5,
  '¼': 0.25,
  '¾': 0.75,
};

/** Units that weigh the same whatever they hold, in grams or millilitres. */
const EXACT_UNITS = {
  g: 1,
  gr: 1,
  gram: 1,
  gramme: 1,
  kg: 1000,
  kilo: 1000,
  kilogram: 1000,
  oz: 28.35,
  ounce: 28.35,
  lb: 453.6,
  lbs: 453.6,
  pound: 453.6,
  ml: 1,
  milliliter: 1,
  millilitre: 1,
  cl: 10,
  dl: 100,
  l: 1000,
  liter: 1000,
  litre: 1000,
};

/** Household measures, for foods that name no weight of their own for them. */
const MEASURES = {
  cup: 200,
  glass: 250,
  mug: 300,
  bottle: 500,
  can: 330,
  tbsp: 15,
  tsp: 5,
  bowl: 300,
  plate: 300,
  slice: 30,
  handful: 30,
  scoop: 30,
  pinch: 1,
};
const SAME_MEASURE = {
  tablespoon: 'tbsp',
  spoon: 'tbsp',
  spoonful: 'tbsp',
  teaspoon: 'tsp',
  tin: 'can',
};
const PORTION_WORDS = new Set(['portion', 'serving', 'helping']);
const SIZES = { small: 0.75, large: 1.25, big: 1.25 };
const NEGATIONS = new Set(['no', 'not', 'without', 'minus']);
const FILLERS = new Set(['of', 'the', 'some', 'x', 'fresh', 'with', 'and', 'about', 'around']);

/** One form for singular and plural: "berries" and "berry", "cookies" and "cookie". */
function stem(word) {
  if (word.length < 4 || /(ss|us)$/.test(word)) return word;
  if (word.length > 4 && /ies?$/.test(word)) return word.replace(/ies?$/, 'y');
  if (/(o|ch|sh|ss|x)es$/.test(word)) return word.slice(0, -2);
  return word.replace(/s$/, '');
}

const stems = text => text.split(/[\s-]+/).map(stem);

const byPhrase = new Map(
  [...FOODS, ...DISHES].flatMap(food => food.names.map(name => [stems(name).join(' '), food])),
);
const LONGEST_PHRASE = Math.max(...[...byPhrase.keys()].map(phrase => phrase.split(' ').length));

function tokenize(text) {
  const words =
    text.toLowerCase().match(/\d+\s*\/\s*\d+|\d+(?:[.,]\d+)?|[½¼¾]|[\p{L}']+|[,;.()+&]/gu) ?? [];
  return { words, tokens: words.map(word => (/^\p{L}/u.test(word) ? stem(word) : word)) };
}

function numberFrom(token) {
  if (token === undefined) return undefined;
  if (/^\d+\s*\/\s*\d+$/.test(token)) {
    const [top, bottom] = token.split('/').map(Number);
    return bottom ? top / bottom : undefined;
  }
  if (/^\d/.test(token)) return Number(token.replace(',', '.'));
  return Object.hasOwn(NUMBERS, token) ? NUMBERS[token] : undefined;
}

const exactUnit = token => (Object.hasOwn(EXACT_UNITS, token ?? '') ? EXACT_UNITS[token] : 0);

function foodAt(tokens, at) {
  for (let length = Math.min(LONGEST_PHRASE, tokens.length - at); length > 0; length--) {
    const food = byPhrase.get(tokens.slice(at, at + length).join(' '));
    if (food) return { food, length };
  }
  return undefined;
}

function amountOf(food, { count, unit, size }) {
  const exact = exactUnit(unit);
  if (exact) return (count ?? 1) * exact;
  if (unit && !PORTION_WORDS.has(unit)) {
    return (count ?? 1) * size * (food.measures[unit] ?? MEASURES[unit]);
  }
  const piece = food.measures.piece ?? food.portion;
  // "150 rice" means grams, "30 almonds" means almonds.
  if (!unit && count >= 30 && piece > 15) return count;
  return count === undefined || unit ? (count ?? 1) * size * food.portion : count * size * piece;
}

const tenths = value => Math.round(value * 10) / 10;
const capitalised = text => text[0].toUpperCase() + text.slice(1);
const nothingYet = () => ({ count: undefined, unit: undefined, size: 1, isArticle: false });

function readLine(line) {
  const { words, tokens } = tokenize(line);
  const items = [];
  let quantity = nothingYet();
  let isNegated = false;

  for (let at = 0; at < tokens.length; at++) {
    const token = tokens[at];
    const found = foodAt(tokens, at);
    if (found) {
      const name = words.slice(at, at + found.length).join(' ');
      at += found.length - 1;
      // "rice 200 g", "chicken (150 g)"
      const after = tokens[at + 1] === '(' ? at + 2 : at + 1;
      const trailing = numberFrom(tokens[after]);
      const isBare = quantity.count === undefined || quantity.isArticle;
      if (isBare && trailing !== undefined && exactUnit(tokens[after + 1])) {
        if (!foodAt(tokens, after + 2) && tokens[after + 2] !== 'of') {
          quantity = { ...nothingYet(), count: trailing, unit: tokens[after + 1] };
          at = after + 1;
        }
      }
      const amount = tenths(amountOf(found.food, quantity)) || found.food.portion;
      items.push({ food: found.food, name: capitalised(name), amount, isNegated });
      quantity = nothingYet();
      isNegated = false;
    } else if (NEGATIONS.has(token)) {
      isNegated = true;
    } else if (token === 'a' || token === 'an') {
      if (quantity.count === undefined) quantity = { ...quantity, count: 1, isArticle: true };
    } else if (token === 'half') {
      const isMore = quantity.count !== undefined && !quantity.isArticle;
      quantity = { ...quantity, count: isMore ? quantity.count + 0.5 : 0.5, isArticle: false };
    } else if (numberFrom(token) !== undefined) {
      const isFractionOfMore = /[/½¼¾]/.test(token) && !quantity.isArticle;
      const whole = isFractionOfMore ? (quantity.count ?? 0) : 0;
      quantity = { ...quantity, count: whole + numberFrom(token), isArticle: false };
    } else if (Object.hasOwn(SIZES, token)) {
      quantity.size = SIZES[token];
    } else {
      const unit = Object.hasOwn(SAME_MEASURE, token) ? SAME_MEASURE[token] : token;
      const isUnit = exactUnit(unit) || Object.hasOwn(MEASURES, unit) || PORTION_WORDS.has(unit);
      if (isUnit || unit === 'piece') quantity.unit = unit === 'piece' ? undefined : unit;
      else if (!FILLERS.has(token) && /^\p{L}/u.test(token)) isNegated = false;
    }
  }
  return { items, rest: quantity };
}

/**
 * The foods and amounts that a description names. Later lines correct earlier ones: they change the
 * amount of a food, add one, or take one away ("no cheese").
 *
 * @param {string} text
 * @param {import('./dishes.mjs').Item[]} known what the lines correct, if anything
 * @returns {import('./dishes.mjs').Item[]}
 */
export function understand(text, known = []) {
  let items = known;
  for (const line of text.split('\n')) {
    const read = readLine(line);
    for (const { isNegated, ...item } of read.items) {
      const others = items.filter(({ food }) => food !== item.food);
      if (isNegated) items = others;
      else if (others.length === items.length) items = [...items, item];
      else items = items.map(old => (old.food === item.food ? item : old));
    }
    // "it was 300 g" speaks of the whole meal.
    const grams = exactUnit(read.rest.unit) * (read.rest.count ?? 0);
    if (!read.items.length && grams > 0) {
      const before = items.reduce((sum, item) => sum + item.amount, 0);
      items = items.map(item => ({ ...item, amount: tenths((item.amount * grams) / before) }));
    }
  }
  return items;
}
