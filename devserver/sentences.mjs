import { isSameFood, combineMarks } from './dishes.mjs';
import { isInsideOf, isSlicedOn, moveAmount, removeMixedDrink } from './fillings.mjs';
import { foodNamed } from './foods.mjs';
import { CHANGES, readFoodWords } from './foodWords.mjs';
import {
  MODIFIER_AFTER_NOUN,
  LANGUAGES_WITHOUT_SPACES,
  isAlsoKindOf,
  isFilling,
  canModify,
  isTooGeneric,
  isInterchangeable,
  isMadeOfEggs,
  isPreparedDish,
  withModifier,
  canReferTo,
} from './kinds.mjs';
import { capitalized } from './names.mjs';
import { getAmount, getExactAmount, isQuantity, addWord } from './quantities.mjs';
import { STOP_WORD } from './phraseMatcher.mjs';

/** Languages that inflect nouns after a preposition, as in "с курицей". */
const WITH_CASES = new Set('ru uk sr pl cs sk sl lt lv hu fi et el'.split(' '));
/** Languages with "without" after the noun. */
const WITHOUT_LAST = new Set('ja ko tr hu hi'.split(' '));
/** Languages with modifiers before or after the noun, as in "twaróg półtłusty". */
const MODIFIER_ANYWHERE = new Set('pl cs sk sl ru uk bg sr lt lv'.split(' '));
/** Participles after a noun describe how it was prepared: "lentejas estofadas". */
const PARTICIPLE = { es: /[ai]d[oa]s?$/, pt: /[ai]d[oa]s?$/, it: /[aiu]t[aeio]$/, fr: /ée?s?$/ };
/**
 * Languages with a suffix for "with": an unknown word before "kenyérrel" is the dish with the
 * bread.
 */
const WITH_ENDING = { hu: /[^aeiou][ae]l$/, fi: /ll[aä]$/, et: /ga$/ };
/** Languages in which pasta and rice are weighed uncooked. */
const WEIGHED_DRY = new Set(['it']);
const DRY = { Pasta: 'dry pasta', 'Wholegrain pasta': 'dry pasta', Rice: 'uncooked rice' };
const MAX_DRY_WEIGHT = 150;
const INSTEAD_LAST = new Set('fi et lv'.split(' '));
const AMOUNT_LAST = new Set('ja ko th'.split(' '));

/** Keywords that separate clauses. */
const CLAUSE_KEYWORDS = new Set([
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
/** A piece of it is two slices. */
const BREAD_OF_SANDWICH = { ...BREAD, measures: { ...BREAD.measures, piece: BREAD.portion } };
/** "Soup with chicken" contains some chicken, not a portion of it. */
const SOUP = /^(.*soup|ramen|pho|broth|borscht)$/;
/** Percentages next to these are their content of fat, cocoa or alcohol. */
const LABELLED = /milk|yogurt|kefir|cheese|cheddar|gouda|cream$|chocolate|beer|wine|ground/;
const WITH_FILLING = /^(.*sandwich|burrito|taco|quesadilla)$/;

const isEgg = ({ name }) => name === 'Egg';

/** "On rye" after a sandwich describes its bread. */
const isSandwich = part => !!part?.meaning?.food?.names[0].endsWith('sandwich');

/** Groups words into foods, quantities and unknown words. */
function groupWords(parts, language) {
  const groups = [];
  let isOf = false;
  for (const part of parts) {
    const { meaning, start, end } = part;
    const { isGuess, isCorrected, isForm } = part;
    const name = isCorrected || isForm || WITH_CASES.has(language) ? part.phrase : undefined;
    const last = groups.at(-1);
    // "Lentejas estofadas" are stewed lentils, not lentils with a stew.
    const isParticiple =
      last?.food && !part.isExact && PARTICIPLE[language.slice(0, 2)]?.test(part.word);
    if (meaning === STOP_WORD || (isParticiple && meaning?.food)) continue;
    if (isQuantity(part)) {
      const more = last?.quantity && addWord(last.quantity, part);
      if (more) last.quantity = more;
      else groups.push({ quantity: addWord({}, part) });
    } else if (
      meaning?.food &&
      last?.food &&
      (isSameFood(meaning.food, last.food) ||
        (isOf && isInterchangeable(meaning.food, last.food)) ||
        canReferTo(meaning.food, last.food) ||
        (isEgg(last.food) && isMadeOfEggs(meaning.food) && !groups.at(-2)?.quantity) ||
        canReferTo(last.food, meaning.food))
    ) {
      // "Adana dürüm" is one kebab, "filete de ternera" one steak, "gouda cheese" one cheese.
      if (!canReferTo(meaning.food, last.food)) last.food = meaning.food;
      last.end = end;
      last.name = undefined;
    } else if (meaning?.food && last?.food) {
      const isKindLast = MODIFIER_AFTER_NOUN.has(language) || (isOf && !AMOUNT_LAST.has(language));
      const [whole, kind] = isKindLast ? [last.food, meaning.food] : [meaning.food, last.food];
      // In Hindi, the side dish comes right before the main dish.
      if (language !== 'hi' && canModify(kind, whole)) {
        last.food = withModifier(whole, kind);
        last.isOfKind = true;
        last.end = end;
        last.name = undefined;
        // "Chicken salad sandwich", "dürüm tavuk döner"
        const before = groups.at(-2);
        const isPart = food =>
          isSameFood(food, whole) || (isFilling(food) && canModify(food, whole));
        if (!isKindLast && before?.food && isPart(before.food)) {
          last.food = { ...last.food, ...combineMarks([last.food, before.food]) };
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
 * Parses a clause such as "2 shrimp tacos" or "chicken 200 g".
 *
 * An unknown word can be a modifier, but not the noun: "crunchy granola" is granola, "chocolate
 * hobnobs" aren't chocolate. With several unknown words, the clause isn't understood.
 */
function parseClause({ parts, isNegated, role }, text, language) {
  const groups = groupWords(parts, language);
  const foods = groups.filter(({ food }) => food);
  const unknownGroups = groups.filter(({ unknown }) => unknown);
  const unknown = unknownGroups.filter(group => {
    const index = groups.indexOf(group);
    if (!foods.length) return role !== 'after';
    if (MODIFIER_ANYWHERE.has(language) && unknownGroups.length <= foods.length) {
      return foods.some(({ food }) => isTooGeneric(food, language));
    }
    const described = MODIFIER_AFTER_NOUN.has(language)
      ? foods.findLast(food => groups.indexOf(food) < index)
      : foods.find(food => groups.indexOf(food) > index);
    const isBesideIt = WITH_ENDING[language]?.test(text.slice(described?.start, described?.end));
    const isMostlyUnknown =
      unknownGroups.length > foods.length &&
      unknownGroups.length > 1 &&
      !LANGUAGES_WITHOUT_SPACES.has(language);
    return !described || isBesideIt || isMostlyUnknown || isTooGeneric(described.food, language);
  });

  const counted = groups.filter(({ food, quantity }) => food ?? !quantity?.isArticle);
  const isAmountLast =
    counted[0]?.food &&
    (AMOUNT_LAST.has(language) || counted.findLast(group => !group.unknown)?.quantity);
  const items = [];
  let rest;
  for (const [index, group] of groups.entries()) {
    const { food, quantity, start, end, name, isGuess, isOfKind } = group;
    const last = items.at(-1);
    if (food) {
      const said = capitalized(name ?? text.slice(start, end));
      const isUnsure = isGuess || unknownGroups.length > 0;
      const place = { start, end, isOfKind: isOfKind || / /.test(said) };
      items.push({ food, name: said, quantity: rest, isNegated, isUnsure, ...place });
      rest = undefined;
    } else if (!quantity) {
      // The unknown word in "two qwerties of pizza" may be a small unit.
      if (rest) rest = { ...rest, isVague: true };
    } else if (last && !quantity.unit && groups[index + 1]?.unknown) {
      // "Pizza 4 stagioni" isn't four pizzas.
    } else if (last?.quantity?.count && !quantity.count && index === groups.length - 1) {
      // "4 chicken strips", "one egg less"
      last.quantity = { ...quantity, ...last.quantity };
    } else if (last && isAmountLast) {
      last.quantity = quantity;
      last.isMeasuredAfter = true;
    } else rest = quantity;
  }
  return { items, rest, unknown: unknown.map(group => group.unknown) };
}

const isComma = word => /^[,;:()、，。]$/.test(word);

/** Whether two adjacent foods are separate, instead of a noun and its modifier. */
function isOther(old, food, language) {
  if (!food || isSameFood(old, food)) return false;
  if (isInterchangeable(old, food)) return true;
  return MODIFIER_AFTER_NOUN.has(language) ? !canModify(food, old) : !canModify(old, food);
}

/** Splits a sentence at its keywords. Foods in negated clauses weren't eaten. */
function splitClauses(parts, language) {
  const clauses = [{ parts: [], isNegated: false }];
  for (const part of parts) {
    const role = part.meaning?.role;
    const last = clauses.at(-1);
    if (['without', 'instead'].includes(role)) {
      const isLast =
        WITHOUT_LAST.has(language) || (role === 'instead' && INSTEAD_LAST.has(language));
      const isAfter = isLast && last.parts.some(({ meaning }) => meaning !== STOP_WORD);
      // The replacement may come first: "pastaa riisin sijaan".
      const index = last.parts.findLastIndex(({ meaning }) => meaning?.food);
      if (isAfter && role === 'instead' && index > 0) {
        clauses.splice(-1, 0, { ...last, parts: last.parts.splice(0, index) });
      }
      last.isNegated ||= isAfter;
      clauses.push({ role, parts: [], isNegated: !isAfter });
    } else if (CLAUSE_KEYWORDS.has(role) && !(role === 'on' && isSandwich(last.parts.at(-1)))) {
      const isStill = last.isNegated && (role === 'or' || !last.parts.length);
      const isNegated = isStill && !WITHOUT_LAST.has(language);
      clauses.push({ role: isComma(part.word) ? 'comma' : role, parts: [], isNegated });
    } else {
      // "Instead of rice I had potatoes"
      const isHadInstead =
        last.role === 'instead' &&
        part.meaning !== STOP_WORD &&
        last.parts.at(-1)?.meaning === STOP_WORD &&
        last.parts.some(({ meaning }) => meaning?.food);
      // "Instead of fries potato salad"
      const old = last.parts.at(-1)?.meaning?.food;
      const isNextFood =
        last.role === 'instead' &&
        !!old &&
        isOther(old, part.meaning?.food, language) &&
        last.isNegated;
      // "No chicken, only fish"
      const isNext = last.isNegated && (role === 'only' || isHadInstead || isNextFood);
      if (isNext) clauses.push({ role, parts: [part], isNegated: false });
      else last.parts.push(part);
    }
  }
  // "The bread I didn't eat"
  const says = ({ parts: said }) => said.some(({ meaning }) => meaning !== STOP_WORD);
  const index = clauses.findLastIndex(says);
  const isDenied = clauses.slice(index + 1).some(({ role }) => role === 'without');
  if (isDenied && index >= 0) clauses[index].isNegated = true;
  return clauses;
}

/** Removes numbers that aren't amounts: content ("milk 3.5 %") and length ("12 inch pizza"). */
function removeContentNumbers(parts) {
  const isLabelled = part => LABELLED.test(part?.meaning?.food?.names[0]);
  return parts.filter((_, index) => {
    const sign = [index, index + 1].find(
      i => parts[i]?.meaning?.isPercent || parts[i]?.meaning?.isLength,
    );
    if (sign === undefined || !parts[sign - 1]?.number) return true;
    const isKept = !isLabelled(parts[sign - 2]) && !isLabelled(parts[sign + 1]);
    return !parts[sign].meaning.isLength && isKept;
  });
}

/** Uses the uncooked food where people usually weigh it uncooked. */
function toUncooked(item, language) {
  const dry = WEIGHED_DRY.has(language) && DRY[item.food.name];
  const isDry = dry && getExactAmount(item.quantity ?? {}) <= MAX_DRY_WEIGHT;
  return isDry ? { ...item, isDry, food: foodNamed.get(dry) } : item;
}

/** "Omelette with 3 eggs" gives the size of the omelette. */
function mergeEggs(items) {
  const dish = items.find(({ food }) => isMadeOfEggs(food));
  const eggs = items.find(({ food, quantity }) => isEgg(food) && quantity);
  if (!dish || !eggs || eggs.isNegated) return items;
  dish.quantity = { count: getAmount(eggs.food, eggs.quantity), unit: 'g' };
  return items.filter(item => item !== eggs);
}

/** "I left a third" means that the rest was eaten, "I left the fries" that none were. */
function subtractLeftovers(items, rest) {
  for (const item of items) {
    if (item.quantity?.share < 1) item.quantity.share = 1 - item.quantity.share;
    else item.isNegated = true;
  }
  if (rest?.share < 1) rest.share = 1 - rest.share;
}

/**
 * Parses one line of a description.
 * @typedef {import('./quantities.mjs').Quantity} Quantity
 * @typedef {{ food: import('./foods.mjs').Food, name: string, quantity?: Quantity, isNegated: boolean,
 *   isUnsure: boolean, isInside?: boolean, isOfKind: boolean, isWith?: boolean, isBeside?: boolean, isFilled?: boolean, isWrong?: boolean,
 *   isMeasuredAfter?: boolean, isMeasuredApart?: boolean, isDry?: boolean, start: number, end: number }} Named
 * @returns {{ items: Named[], rest?: Quantity, unknown: string[], denied: string[], roles: Set<string>,
 *   opening?: string }} `rest` is a quantity without a food, `unknown` has words that may be unknown
 *   foods, `denied` those of foods that weren't eaten
 */
export function parseLine(line, language) {
  const parts = removeContentNumbers(readFoodWords(line, language));
  const roles = new Set(parts.map(({ meaning }) => meaning?.role));
  const found = [];
  const unknown = [];
  const denied = [];
  let rest;
  /** Keywords that can precede another filling of the same soup or sandwich. */
  let held = [];
  for (const clause of splitClauses(parts, language)) {
    const read = parseClause(clause, line, language);
    const holder = found.at(-1);
    const [first] = read.items;
    const holderName = holder?.food.names[0];
    const isSoup = SOUP.test(holderName);
    // "Soup with little balls" has no amount.
    const isAmount = ['count', 'share', 'change'].some(key => read.rest?.[key]);
    if (clause.role === 'with' && !isAmount) read.rest = undefined;
    if (clause.role === 'with' && first && (isSoup || WITH_FILLING.test(holderName))) {
      const isHeld =
        isSoup || (isFilling(first.food) && !isPreparedDish(first.food) && first.food.unit === 'g');
      held = isSoup ? ['and', 'comma'] : isHeld ? ['and'] : [];
      if (holder.food === SANDWICH && isHeld) holder.food = BREAD_OF_SANDWICH;
    } else if (!held.includes(clause.role)) held = [];
    const isInside = clause.role === 'with' || (clause.role === 'and' && holder?.isFilled);
    if (isInside && first && isInsideOf(first.food, holder) && !clause.isNegated) {
      if (first.isMeasuredAfter || !first.quantity) {
        holder.name = capitalized(line.slice(holder.start, first.end));
        holder.food = { ...holder.food, ...combineMarks([holder.food, first.food]) };
        holder.quantity ??= first.quantity;
        holder.end = first.end;
        holder.isFilled = true;
        read.items.shift();
      }
    }
    for (const item of read.items) {
      item.isWith = clause.role === 'with';
      item.isBeside = item.isWith || (clause.role === 'and' && !!holder?.isBeside);
      item.isInside =
        (item.isWith && isSlicedOn(item.food, holder)) ||
        (held.length > 0 && !isPreparedDish(item.food));
    }
    if (clause.role === 'and' && first && holder && isAlsoKindOf(holder, first)) {
      first.name = capitalized(line.slice(holder.start, first.end));
      first.food = { ...first.food, ...combineMarks([first.food, holder.food]) };
      found.pop();
    } else if (MODIFIER_AFTER_NOUN.has(language) && clause.role === 'and' && first && holder) {
      // "Dos pizzas de jamón y queso"
      const isOfSame = !isSoup || first.food.diet === 'n';
      if (isOfSame && isAlsoKindOf(first, { ...holder, quantity: undefined })) {
        holder.name = capitalized(line.slice(holder.start, first.end));
        holder.food = { ...holder.food, ...combineMarks([holder.food, first.food]) };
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
    const isOfLast = read.rest && last && (!last.quantity || getExactAmount(read.rest));
    if (isOfLast) {
      last.quantity = read.rest;
      last.isMeasuredAfter = true;
      last.isMeasuredApart = true;
    } else if (!clause.isNegated) rest = read.rest ?? rest;
    // "Minus one slice", but not "a cup, not a bowl"
    else rest ??= read.rest && { ...read.rest, change: CHANGES.less };
    moveAmount(found);
  }
  const items = removeMixedDrink(mergeEggs(found)).map(item => toUncooked(item, language));
  if (roles.has('replace') && items.length) items[0].isNegated = true;
  if (roles.has('left')) subtractLeftovers(items, rest);
  const opening = parts.find(
    ({ meaning, word }) => meaning !== STOP_WORD && meaning?.role !== 'is' && !isComma(word),
  );
  return { items, rest, unknown, denied, roles, opening: opening?.meaning?.role };
}
