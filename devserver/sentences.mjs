import { isSame, marksOf } from './dishes.mjs';
import { foodNamed } from './foods.mjs';
import { CHANGES, readFoodWords } from './foodWords.mjs';
import {
  KIND_LAST,
  NEVER_BLANKS,
  isAlsoKindOf,
  isFilling,
  isKindOf,
  isLeastOfDish,
  isLike,
  isMadeOfEggs,
  isWhole,
  ofKind,
} from './kinds.mjs';
import { capitalised } from './names.mjs';
import { amountOf, exactAmountIn, isQuantity, withWord } from './quantities.mjs';
import { NOTHING } from './reader.mjs';

/** These change a noun's end by what stands before it, as in "с курицей". */
const WITH_CASES = new Set('ru uk sr pl cs sk sl lt lv'.split(' '));
/** These say "without" after what it is about, if there is anything before it. */
const WITHOUT_LAST = new Set('ja ko tr hu hi'.split(' '));
const INSTEAD_LAST = new Set('fi et lv'.split(' '));
const AMOUNT_LAST = new Set('ja ko th'.split(' '));

/** What parts a sentence into what it names. */
const BETWEEN = new Set([
  'and',
  'also',
  'with',
  'on',
  'or',
  'is',
  'add',
  'replace',
  'after',
  'meal',
]);

const [BREAD, SANDWICH] = ['bread', 'sandwich'].map(name => foodNamed.get(name));
/** Its two slices */
const BREAD_OF_SANDWICH = { ...BREAD, measures: { ...BREAD.measures, piece: BREAD.portion } };
/** "Soup with chicken" has some chicken in it, no portion beside it. */
const SOUP = /^(.*soup|ramen|pho|broth|borscht)$/;
const HOLDS_OTHERS = /^(.*sandwich|burrito|taco|quesadilla)$/;

/** What a sandwich is on is its own bread. */
const isSandwich = part => !!part?.meaning?.food?.names[0].endsWith('sandwich');

/** Foods, quantities and unknown words in their order; what belongs together is one. */
function groupsOf(parts, language) {
  const groups = [];
  let isOf = false;
  for (const part of parts) {
    const { meaning, start, end } = part;
    const name = part.isCorrected || WITH_CASES.has(language) ? part.phrase : undefined;
    const { isGuess } = part;
    const last = groups.at(-1);
    if (meaning === NOTHING) continue;
    if (isQuantity(part)) {
      const more = last?.quantity && withWord(last.quantity, part);
      if (more) last.quantity = more;
      else groups.push({ quantity: withWord({}, part) });
    } else if (
      meaning?.food &&
      last?.food &&
      (isSame(meaning.food, last.food) || (isOf && isLike(meaning.food, last.food)))
    ) {
      // "Adana dürüm" is one kebab, "filete de ternera" one steak.
      last.food = meaning.food;
      last.end = end;
      last.name = undefined;
    } else if (meaning?.food && last?.food) {
      const isKindLast = KIND_LAST.has(language) || (isOf && !AMOUNT_LAST.has(language));
      const [whole, kind] = isKindLast ? [last.food, meaning.food] : [meaning.food, last.food];
      // Hindi names what goes with a food right before it.
      if (language !== 'hi' && isKindOf(kind, whole)) {
        last.food = ofKind(whole, kind);
        last.isOfKind = true;
        last.end = end;
        last.name = undefined;
        // "Chicken salad sandwich"
        const before = groups.at(-2);
        if (!isKindLast && before?.food && isFilling(before.food) && isKindOf(before.food, whole)) {
          last.food = { ...last.food, ...marksOf([last.food, before.food]) };
          last.start = before.start;
          groups.splice(-2, 1);
        }
      } else groups.push({ food: meaning.food, start, end, name, isGuess });
    } else if (meaning?.food) groups.push({ food: meaning.food, start, end, name, isGuess });
    else if (!meaning && !/^[a-z]$/i.test(part.word)) groups.push({ unknown: part.word });
    isOf = ['of', 'on'].includes(meaning?.role);
  }
  return groups;
}

/**
 * What stands between two "and", as "2 shrimp tacos" or "chicken 200 g".
 *
 * An unknown word may say of which kind a food is, but not what it is: "crunchy granola" is granola,
 * "chocolate hobnobs" are no chocolate. Two of them may say anything.
 */
function readClause({ parts, isNegated, role }, text, language) {
  const groups = groupsOf(parts, language);
  const foods = groups.filter(({ food }) => food);
  const strangers = groups.filter(({ unknown }) => unknown);
  const unknown = strangers.filter(group => {
    const at = groups.indexOf(group);
    if (!foods.length) return role !== 'after';
    const described = KIND_LAST.has(language)
      ? foods.findLast(food => groups.indexOf(food) < at)
      : foods.find(food => groups.indexOf(food) > at);
    const isMostlyUnknown =
      strangers.length > foods.length && strangers.length > 1 && !NEVER_BLANKS.has(language);
    return !described || isMostlyUnknown || isLeastOfDish(described.food, language);
  });

  const counted = groups.filter(({ food, quantity }) => food ?? !quantity?.isArticle);
  const isAmountLast =
    counted[0]?.food &&
    (AMOUNT_LAST.has(language) || counted.findLast(group => !group.unknown)?.quantity);
  const items = [];
  let rest;
  for (const [at, group] of groups.entries()) {
    const { food, quantity, start, end, name, isGuess, isOfKind } = group;
    const last = items.at(-1);
    if (food) {
      const said = capitalised(name ?? text.slice(start, end));
      const isUnsure = isGuess || strangers.length > 0;
      const place = { start, end, isOfKind: isOfKind || / /.test(said) };
      items.push({ food, name: said, quantity: rest, isNegated, isUnsure, ...place });
      rest = undefined;
    } else if (!quantity) {
      // "Two qwerties of pizza" may be two small ones.
      if (rest) rest = { ...rest, isVague: true };
    } else if (last?.quantity?.count && !quantity.count && at === groups.length - 1) {
      // "4 chicken strips", "one egg less"
      last.quantity = { ...quantity, ...last.quantity };
    } else if (last && isAmountLast) last.quantity = quantity;
    else rest = quantity;
  }
  return { items, rest, unknown: unknown.map(group => group.unknown) };
}

const isComma = word => /^[,;:()、，。]$/.test(word);

/** The parts of a sentence between its small words, and whether each is what somebody did not have. */
function clausesOf(parts, language) {
  const clauses = [{ parts: [], isNegated: false }];
  for (const part of parts) {
    const role = part.meaning?.role;
    const last = clauses.at(-1);
    if (['without', 'instead'].includes(role)) {
      const isLast =
        WITHOUT_LAST.has(language) || (role === 'instead' && INSTEAD_LAST.has(language));
      const isAfter = isLast && last.parts.some(({ meaning }) => meaning !== NOTHING);
      // What somebody had instead may stand before it, too.
      const at = last.parts.findLastIndex(({ meaning }) => meaning?.food);
      if (isAfter && role === 'instead' && at > 0) {
        clauses.splice(-1, 0, { ...last, parts: last.parts.splice(0, at) });
      }
      last.isNegated ||= isAfter;
      clauses.push({ role, parts: [], isNegated: !isAfter });
    } else if (BETWEEN.has(role) && !(role === 'on' && isSandwich(last.parts.at(-1)))) {
      const isStill = last.isNegated && (role === 'or' || !last.parts.length);
      const isNegated = isStill && !WITHOUT_LAST.has(language);
      clauses.push({ role: isComma(part.word) ? 'comma' : role, parts: [], isNegated });
    } else {
      // "Instead of rice I had potatoes"
      const isHadInstead =
        last.role === 'instead' &&
        part.meaning !== NOTHING &&
        last.parts.at(-1)?.meaning === NOTHING &&
        last.parts.some(({ meaning }) => meaning?.food);
      // "No chicken, only fish"
      const isNext = last.isNegated && (role === 'only' || isHadInstead);
      if (isNext) clauses.push({ role, parts: [part], isNegated: false });
      else last.parts.push(part);
    }
  }
  // "The bread I didn't eat"
  const says = ({ parts: said }) => said.some(({ meaning }) => meaning !== NOTHING);
  const at = clauses.findLastIndex(says);
  const isDenied = clauses.slice(at + 1).some(({ role }) => role === 'without');
  if (isDenied && at >= 0) clauses[at].isNegated = true;
  return clauses;
}

/** An omelette with three eggs is made of them. */
function withoutItsEggs(items) {
  const dish = items.find(({ food }) => isMadeOfEggs(food));
  const eggs = items.find(({ food, quantity }) => food.name === 'Egg' && quantity);
  if (!dish || !eggs || eggs.isNegated) return items;
  dish.quantity = { count: amountOf(eggs.food, eggs.quantity), unit: 'g' };
  return items.filter(item => item !== eggs);
}

/** Who left a third ate the rest; who left the fries had none. */
function leave(items, rest) {
  for (const item of items) {
    if (item.quantity?.share < 1) item.quantity.share = 1 - item.quantity.share;
    else item.isNegated = true;
  }
  if (rest?.share < 1) rest.share = 1 - rest.share;
}

/**
 * What one line names, in its order, and how it says so.
 *
 * @typedef {import('./quantities.mjs').Quantity} Quantity
 * @typedef {{ food: import('./foods.mjs').Food, name: string, quantity?: Quantity, isNegated: boolean,
 *   isUnsure: boolean, isInside?: boolean, isOfKind: boolean, isWith?: boolean, isWrong?: boolean, start: number,
 *   end: number }} Named
 * @returns {{ items: Named[], rest?: Quantity, unknown: string[], denied: string[], roles: Set<string>,
 *   opening?: string }} `rest` is a quantity of none of them, `unknown` what may be a food that isn't known
 *   here, `denied` the same of what somebody did not have
 */
export function readLine(line, language) {
  const parts = readFoodWords(line, language);
  const roles = new Set(parts.map(({ meaning }) => meaning?.role));
  const found = [];
  const unknown = [];
  const denied = [];
  let rest;
  /** What may stand before one more thing in the same soup or sandwich. */
  let held = [];
  for (const clause of clausesOf(parts, language)) {
    const read = readClause(clause, line, language);
    const holder = found.at(-1);
    const [first] = read.items;
    const holderName = holder?.food.names[0];
    const isSoup = SOUP.test(holderName);
    if (clause.role === 'with' && first && (isSoup || HOLDS_OTHERS.test(holderName))) {
      held = isSoup ? ['and', 'comma'] : ['and'];
      if (holder.food === SANDWICH) holder.food = BREAD_OF_SANDWICH;
    } else if (!held.includes(clause.role)) held = [];
    for (const item of read.items) {
      item.isWith = clause.role === 'with';
      item.isInside = held.length > 0 && !isWhole(item.food);
    }
    if (clause.role === 'and' && first && holder && isAlsoKindOf(holder, first)) {
      first.name = capitalised(line.slice(holder.start, first.end));
      first.food = { ...first.food, ...marksOf([first.food, holder.food]) };
      found.pop();
    } else if (KIND_LAST.has(language) && clause.role === 'and' && first && holder) {
      // "Dos pizzas de jamón y queso"
      if (isAlsoKindOf(first, { ...holder, quantity: undefined })) {
        holder.name = capitalised(line.slice(holder.start, first.end));
        holder.food = { ...holder.food, ...marksOf([holder.food, first.food]) };
        holder.end = first.end;
        read.items.shift();
      }
    }
    // "The chicken was turkey"
    if (clause.role === 'is' && first && holder) holder.isWrong = true;
    found.push(...read.items);
    (clause.isNegated ? denied : unknown).push(...read.unknown);
    // "sushi, 8 pieces", "2 eggs (120 g)"
    const last = found.at(-1);
    const isOfLast = read.rest && last && (!last.quantity || exactAmountIn(read.rest));
    if (isOfLast) last.quantity = read.rest;
    else if (!clause.isNegated) rest = read.rest ?? rest;
    // "Minus one slice", but not "a cup, not a bowl"
    else rest ??= read.rest && { ...read.rest, change: CHANGES.less };
  }
  const items = withoutItsEggs(found);
  if (roles.has('replace') && items.length) items[0].isNegated = true;
  if (roles.has('left')) leave(items, rest);
  const opening = parts.find(
    ({ meaning, word }) => meaning !== NOTHING && meaning?.role !== 'is' && !isComma(word),
  );
  return { items, rest, unknown, denied, roles, opening: opening?.meaning?.role };
}
