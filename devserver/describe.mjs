import { madeOf, marksOf } from './dishes.mjs';
import { readFoodWords } from './foodWords.mjs';
import { capitalised } from './names.mjs';
import { amountOf, exactAmountIn, isQuantity, shareIn, withWord } from './quantities.mjs';
import { NOTHING, tidy } from './reader.mjs';

/** These say first what it is, then of which kind: "tacos de gambas". */
const KIND_LAST = new Set([
  'es',
  'es_mx',
  'fr',
  'it',
  'pt',
  'pt_br',
  'ro',
  'vi',
  'id',
  'ms',
  'th',
  'he',
  'ar',
]);
/** These change a noun's end by what stands before it, as in "с курицей". */
const WITH_CASES = new Set(['ru', 'uk', 'sr', 'pl', 'cs', 'sk', 'sl', 'lt', 'lv']);
/** These say "without" after what it is about. */
const WITHOUT_LAST = new Set(['ja', 'ko', 'tr', 'hu']);
const AMOUNT_LAST = new Set(['ja', 'ko', 'th']);

/** Whole in themselves: another food beside them says of which kind they are, as in "beef dumplings". */
const WHOLE = new Set(
  `taco, fish taco, burrito, quesadilla, sandwich, ham sandwich, tuna sandwich, hamburger, veggie burger, hot dog, kebab, pizza, sushi, curry, dumplings,
  soup, ramen, lasagna, risotto, stir fry, beef stir fry, french fries, potato chips, apple pie, cake, cheesecake, muffin,
  cookie, brownie, doughnut, smoothie, orange juice, tea, ice cream, jam, olive oil, tomato sauce, protein shake, protein bar,
  granola bar, plain yogurt, spaghetti bolognese, carbonara, chili, goulash, quiche, spring roll, pilaf, fruit yogurt, milk chocolate`.split(
    /,\s+/,
  ),
);

/** What parts a sentence into what it names. */
const BETWEEN = new Set(['and', 'with', 'or', 'is', 'add', 'replace', 'after']);

const HOT_DRINKS = new Set(['coffee', 'tea']);
const POURED_IN = new Set(['milk', 'cream', 'oat milk', 'soy milk', 'almond milk']);
const SPLASH = 30;

const tenths = value => Math.round(value * 10) / 10;
const isSame = (food, other) => food.name === other.name;

const isKindOf = (kind, whole) =>
  WHOLE.has(whole.names[0]) || !!whole.recipe?.some(({ food }) => isSame(food, kind));

/** Foods, quantities and unknown words in their order; what belongs together is one. */
function groupsOf(parts, language) {
  const groups = [];
  let isOf = false;
  for (const part of parts) {
    const { meaning, start, end } = part;
    const name = !part.isExact && WITH_CASES.has(language) ? part.phrase : undefined;
    const last = groups.at(-1);
    if (meaning === NOTHING) continue;
    if (isQuantity(part)) {
      const more = last?.quantity && withWord(last.quantity, part);
      if (more) last.quantity = more;
      else groups.push({ quantity: withWord({}, part) });
    } else if (meaning?.food && last?.food) {
      const isKindLast = isOf || KIND_LAST.has(language);
      const [whole, kind] = isKindLast ? [last.food, meaning.food] : [meaning.food, last.food];
      if (isKindOf(kind, whole)) {
        last.food = { ...whole, ...marksOf([whole, kind]) };
        last.end = end;
        last.name = undefined;
      } else groups.push({ food: meaning.food, start, end, name });
    } else if (meaning?.food) groups.push({ food: meaning.food, start, end, name });
    else if (!meaning && !/^[a-z]$/i.test(part.word)) groups.push({ unknown: part.word });
    isOf = meaning?.role === 'of';
  }
  return groups;
}

/**
 * What stands between two "and", as "2 shrimp tacos" or "chicken 200 g".
 *
 * Unknown words may say of which kind a food is, but not what it is: "crunchy granola" is granola,
 * "chocolate hobnobs" are no chocolate.
 */
function readClause({ parts, isNegated, role }, text, language) {
  const groups = groupsOf(parts, language);
  const foods = groups.filter(({ food }) => food);
  const [from, to] = [groups.indexOf(foods[0]), groups.indexOf(foods.at(-1))];
  const strangers = groups.filter(({ unknown }) => unknown);
  const unknown = strangers.filter(group => {
    const at = groups.indexOf(group);
    if (!foods.length) return role !== 'after';
    return KIND_LAST.has(language) ? at < from : at > to;
  });

  const counted = groups.filter(({ food, quantity }) => food ?? !quantity?.isArticle);
  const isAmountLast =
    counted[0]?.food &&
    (AMOUNT_LAST.has(language) || counted.findLast(group => !group.unknown)?.quantity);
  const items = [];
  let rest;
  for (const { food, quantity, start, end, name } of groups) {
    const last = items.at(-1);
    if (food) {
      const said = capitalised(name ?? text.slice(start, end));
      items.push({ food, name: said, quantity: rest, isNegated, isUnsure: strangers.length > 0 });
      rest = undefined;
    } else if (quantity && last && isAmountLast) last.quantity = quantity;
    else rest = quantity ?? rest;
  }
  return { items, rest, unknown: unknown.map(group => group.unknown) };
}

/** @returns {{ items: object[], rest?: import('./quantities.mjs').Quantity, unknown: string[], roles: Set<string> }} */
function readLine(line, language) {
  const parts = readFoodWords(line, language);
  const roles = new Set(parts.map(({ meaning }) => meaning?.role));
  const clauses = [{ parts: [], isNegated: false }];
  for (const part of parts) {
    const role = part.meaning?.role;
    const last = clauses.at(-1);
    if (['without', 'instead'].includes(role)) {
      if (WITHOUT_LAST.has(language)) last.isNegated = true;
      clauses.push({ role, parts: [], isNegated: !WITHOUT_LAST.has(language) });
    } else if (BETWEEN.has(role)) {
      const isStill = last.isNegated && (role === 'or' || !last.parts.length);
      clauses.push({ role, parts: [], isNegated: isStill && !WITHOUT_LAST.has(language) });
    } else last.parts.push(part);
  }

  const items = [];
  const unknown = [];
  let rest;
  for (const clause of clauses) {
    const read = readClause(clause, line, language);
    const last = read.items.at(-1) ?? items.at(-1);
    items.push(...read.items);
    unknown.push(...read.unknown);
    // "sushi, 8 pieces", "2 eggs (120 g)"
    const isOfLast = read.rest && last && (!last.quantity || exactAmountIn(read.rest));
    if (isOfLast) last.quantity = read.rest;
    else rest = read.rest ?? rest;
  }
  const [first] = roles.has('replace') ? items : [];
  if (first) first.isNegated = true;
  const opening = parts.find(({ meaning }) => meaning !== NOTHING && meaning?.role !== 'is');
  return { items, rest, unknown, roles, opening: opening?.meaning?.role };
}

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

/** The meal after one more line, or nothing when the line isn't understood. */
function withLine(items, line, { language, isSample }) {
  const said = readLine(line, language);
  if (said.unknown.length)
    return said.items.length ? undefined : withKind(items, said.unknown, language);
  const named = said.items.filter(item => !item.isNegated);
  const negated = said.items.filter(item => item.isNegated);
  if (!said.items.length)
    return said.rest && items.length ? withQuantity(items, said.rest) : undefined;

  let meal = items;
  const isChange =
    negated.length > 0 || ['and', 'with', 'add'].includes(said.opening) || said.roles.has('add');
  const isNew = named.some(({ food }) => !isIn(items, food));
  if (isSample && isNew && !isChange) meal = [];
  if (said.roles.has('only') && !isNew && !isChange && !named.some(({ quantity }) => quantity)) {
    return meal.filter(item => named.some(({ food }) => isSame(item.food, food)));
  }

  for (const { food, name, quantity, isUnsure } of named) {
    const isPoured =
      POURED_IN.has(food.names[0]) &&
      [...meal, ...named].some(item => HOT_DRINKS.has(item.food.names[0]));
    const usual = !quantity && isPoured ? SPLASH : amountOf(food, quantity);
    if (isIn(meal, food)) {
      const share = shareIn(quantity ?? {});
      meal = withAmount(meal, food, amount => (share ? amount * share : quantity ? usual : amount));
    } else {
      const isNamed = said.roles.has('is') && !isChange;
      const replaced = isNamed
        ? items.length === 1
          ? items[0]
          : meal.find(item => isLike(item, food))
        : undefined;
      meal = [...meal.filter(item => item !== replaced), { food, name, amount: usual, isUnsure }];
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
      isGuess &&= better.some(item => known.includes(item));
      items = better;
    }
  }
  return {
    items: isKnown ? items.map(item => ({ ...item, amount: tenths(item.amount) || 0.1 })) : [],
    unknown,
  };
}
