import { isSameFood, combineDietaryInfo } from './dishes.mjs';
import { isIngredientOf, isSlicedOn, moveAmountToMainFood, removeMixedDrink } from './fillings.mjs';
import { foodsByName } from './foods.mjs';
import { CHANGES, readFoodWords } from './foodWords.mjs';
import {
  MODIFIER_AFTER_NOUN,
  LANGUAGES_WITHOUT_SPACES,
  isAdditionalFilling,
  isFilling,
  canModify,
  isTooGeneric,
  isInterchangeable,
  isMadeOfEggs,
  isPreparedDish,
  isVegan,
  withModifier,
  canReferTo,
} from './kinds.mjs';
import { capitalize } from './names.mjs';
import { getAmount, getExactAmount, isQuantity, addWord } from './quantities.mjs';
import { STOP_WORD } from './phraseMatcher.mjs';

/** Languages that inflect nouns after a preposition, as in "с курицей". */
const LANGUAGES_WITH_CASES = new Set('ru uk sr pl cs sk sl lt lv hu fi et el'.split(' '));
const WITHOUT_AFTER_NOUN = new Set('ja ko tr hu hi'.split(' '));
/** Languages with modifiers before or after the noun, as in "twaróg półtłusty". */
const MODIFIER_ANYWHERE = new Set('pl cs sk sl ru uk bg sr lt lv'.split(' '));
/** Participles after a noun describe how it was prepared: "lentejas estofadas". */
const PARTICIPLE_ENDING = {
  es: /[ai]d[oa]s?$/,
  pt: /[ai]d[oa]s?$/,
  it: /[aiu]t[aeio]$/,
  fr: /ée?s?$/,
};
/** Languages with a suffix for "with": "qwerty kenyérrel" is an unknown dish with bread. */
const WITH_SUFFIX = { hu: /[^aeiou][ae]l$/, fi: /ll[aä]$/, et: /ga$/ };
/** Languages in which pasta and rice are weighed uncooked. */
const WEIGHED_UNCOOKED = new Set(['it']);
const UNCOOKED_FOODS = {
  Pasta: 'dry pasta',
  'Wholegrain pasta': 'dry pasta',
  Rice: 'uncooked rice',
};
const MAX_UNCOOKED_WEIGHT = 150;
const INSTEAD_AFTER_NOUN = new Set('fi et lv'.split(' '));
const AMOUNT_AFTER_NOUN = new Set('ja ko th'.split(' '));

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

const [BREAD, SANDWICH] = ['bread', 'sandwich'].map(name => foodsByName.get(name));
/** Replaces a sandwich whose filling is a separate food: one piece is two slices. */
const BREAD_OF_SANDWICH = { ...BREAD, measures: { ...BREAD.measures, piece: BREAD.portion } };
/** "Soup with chicken" contains some chicken, not a portion of it. */
const SOUP = /^(.*soup|ramen|pho|broth|borscht)$/;
/** Percentages next to these are their content of fat, cocoa or alcohol. */
const FOODS_WITH_PERCENTAGE =
  /milk|yogurt|kefir|cheese|cheddar|gouda|cream$|chocolate|beer|wine|ground/;
const FILLED_DISH = /^(.*sandwich|burrito|taco|quesadilla)$/;

const isEgg = ({ name }) => name === 'Egg';

/** "On rye" after a sandwich describes its bread. */
const isSandwich = part => !!part?.meaning?.food?.names[0].endsWith('sandwich');

/** Groups words into foods, quantities and unknown words. */
function groupWords(parts, language) {
  const groups = [];
  let isAfterOf = false;
  for (const part of parts) {
    const { meaning, start, end } = part;
    const { isGuess, isCorrected, isInflected } = part;
    const name =
      isCorrected || isInflected || LANGUAGES_WITH_CASES.has(language) ? part.phrase : undefined;
    const last = groups.at(-1);
    // "Lentejas estofadas" are stewed lentils, not lentils with a stew.
    const isParticiple =
      last?.food && !part.isExact && PARTICIPLE_ENDING[language.slice(0, 2)]?.test(part.word);
    if (meaning === STOP_WORD || (isParticiple && meaning?.food)) continue;
    if (isQuantity(part)) {
      const extendedQuantity = last?.quantity && addWord(last.quantity, part);
      if (extendedQuantity) last.quantity = extendedQuantity;
      else groups.push({ quantity: addWord({}, part) });
    } else if (
      meaning?.food &&
      last?.food &&
      (isSameFood(meaning.food, last.food) ||
        (isAfterOf && isInterchangeable(meaning.food, last.food)) ||
        canReferTo(meaning.food, last.food) ||
        (isEgg(last.food) && isMadeOfEggs(meaning.food) && !groups.at(-2)?.quantity) ||
        canReferTo(last.food, meaning.food))
    ) {
      // "Adana dürüm" is one kebab, "filete de ternera" one steak, "gouda cheese" one cheese.
      if (!canReferTo(meaning.food, last.food)) last.food = meaning.food;
      last.end = end;
      last.name = undefined;
    } else if (meaning?.food && last?.food) {
      const isModifierLast =
        MODIFIER_AFTER_NOUN.has(language) || (isAfterOf && !AMOUNT_AFTER_NOUN.has(language));
      const [dish, modifier] = isModifierLast
        ? [last.food, meaning.food]
        : [meaning.food, last.food];
      // In Hindi, the side dish comes right before the main dish.
      if (language !== 'hi' && canModify(modifier, dish)) {
        last.food = withModifier(dish, modifier);
        last.isSpecific = true;
        last.end = end;
        last.name = undefined;
        // "Chicken salad sandwich", "dürüm tavuk döner"
        const groupBefore = groups.at(-2);
        const isPartOfName = food =>
          isSameFood(food, dish) || (isFilling(food) && canModify(food, dish));
        if (!isModifierLast && groupBefore?.food && isPartOfName(groupBefore.food)) {
          last.food = { ...last.food, ...combineDietaryInfo([last.food, groupBefore.food]) };
          last.start = groupBefore.start;
          groups.splice(-2, 1);
        }
      } else groups.push({ food: meaning.food, start, end, name, isGuess });
    } else if (meaning?.food) groups.push({ food: meaning.food, start, end, name, isGuess });
    else if (!meaning && !/^[a-z]$/i.test(part.word)) groups.push({ unknown: part.word });
    isAfterOf = ['of', 'on'].includes(meaning?.role);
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
    // Words such as "at" have the role "after": "at Qwerty's" is a place, not a food.
    if (!foods.length) return role !== 'after';
    if (MODIFIER_ANYWHERE.has(language) && unknownGroups.length <= foods.length) {
      return foods.some(({ food }) => isTooGeneric(food, language));
    }
    const describedFood = MODIFIER_AFTER_NOUN.has(language)
      ? foods.findLast(food => groups.indexOf(food) < index)
      : foods.find(food => groups.indexOf(food) > index);
    const hasWithSuffix = WITH_SUFFIX[language]?.test(
      text.slice(describedFood?.start, describedFood?.end),
    );
    const isMostlyUnknown =
      unknownGroups.length > foods.length &&
      unknownGroups.length > 1 &&
      !LANGUAGES_WITHOUT_SPACES.has(language);
    return (
      !describedFood ||
      hasWithSuffix ||
      isMostlyUnknown ||
      isTooGeneric(describedFood.food, language)
    );
  });

  const groupsWithoutArticles = groups.filter(({ food, quantity }) => food ?? !quantity?.isArticle);
  const isAmountLast =
    groupsWithoutArticles[0]?.food &&
    (AMOUNT_AFTER_NOUN.has(language) ||
      groupsWithoutArticles.findLast(group => !group.unknown)?.quantity);
  const items = [];
  let looseQuantity;
  for (const [index, group] of groups.entries()) {
    const { food, quantity, start, end, name, isGuess, isSpecific } = group;
    const last = items.at(-1);
    if (food) {
      const displayName = capitalize(name ?? text.slice(start, end));
      const isUncertain = isGuess || unknownGroups.length > 0;
      items.push({
        ...{ food, name: displayName, quantity: looseQuantity, isNegated, isUncertain, start, end },
        isSpecific: isSpecific || / /.test(displayName),
      });
      looseQuantity = undefined;
    } else if (!quantity) {
      // The unknown word in "two qwerties of pizza" may be a small unit.
      if (looseQuantity) looseQuantity = { ...looseQuantity, isVague: true };
    } else if (last && !quantity.unit && groups[index + 1]?.unknown) {
      // "Pizza 4 stagioni" isn't four pizzas.
    } else if (last?.quantity?.count && !quantity.count && index === groups.length - 1) {
      // "4 chicken strips", "one egg less"
      last.quantity = { ...quantity, ...last.quantity };
    } else if (last && isAmountLast) {
      last.quantity = quantity;
      last.hasAmountAfter = true;
    } else looseQuantity = quantity;
  }
  return { items, looseQuantity, unknown: unknown.map(group => group.unknown) };
}

const isComma = word => /^[,;:()、，。]$/.test(word);

/** Whether two adjacent foods are separate, instead of a noun and its modifier. */
function isSeparateFood(first, second, language) {
  if (!second || isSameFood(first, second)) return false;
  if (isInterchangeable(first, second)) return true;
  return MODIFIER_AFTER_NOUN.has(language) ? !canModify(second, first) : !canModify(first, second);
}

/** Splits a sentence at its keywords. Foods in negated clauses weren't eaten. */
function splitClauses(parts, language) {
  const clauses = [{ parts: [], isNegated: false }];
  for (const part of parts) {
    const role = part.meaning?.role;
    const last = clauses.at(-1);
    if (['without', 'instead'].includes(role)) {
      const isAfterNoun =
        WITHOUT_AFTER_NOUN.has(language) ||
        (role === 'instead' && INSTEAD_AFTER_NOUN.has(language));
      const isAboutLast = isAfterNoun && last.parts.some(({ meaning }) => meaning !== STOP_WORD);
      // The replacement may come first: "pastaa riisin sijaan".
      const index = last.parts.findLastIndex(({ meaning }) => meaning?.food);
      if (isAboutLast && role === 'instead' && index > 0) {
        clauses.splice(-1, 0, { ...last, parts: last.parts.splice(0, index) });
      }
      last.isNegated ||= isAboutLast;
      clauses.push({ role, parts: [], isNegated: !isAboutLast });
    } else if (CLAUSE_KEYWORDS.has(role) && !(role === 'on' && isSandwich(last.parts.at(-1)))) {
      const staysNegated = last.isNegated && (role === 'or' || !last.parts.length);
      const isNegated = staysNegated && !WITHOUT_AFTER_NOUN.has(language);
      clauses.push({ role: isComma(part.word) ? 'comma' : role, parts: [], isNegated });
    } else {
      // "Instead of rice I had potatoes"
      const isReplacement =
        last.role === 'instead' &&
        part.meaning !== STOP_WORD &&
        last.parts.at(-1)?.meaning === STOP_WORD &&
        last.parts.some(({ meaning }) => meaning?.food);
      // "Instead of fries potato salad"
      const lastFood = last.parts.at(-1)?.meaning?.food;
      const isNextFood =
        last.role === 'instead' &&
        !!lastFood &&
        isSeparateFood(lastFood, part.meaning?.food, language) &&
        last.isNegated;
      // "No chicken, only fish"
      const startsClause = last.isNegated && (role === 'only' || isReplacement || isNextFood);
      if (startsClause) clauses.push({ role, parts: [part], isNegated: false });
      else last.parts.push(part);
    }
  }
  // "The bread I didn't eat"
  const hasContent = clause => clause.parts.some(({ meaning }) => meaning !== STOP_WORD);
  const index = clauses.findLastIndex(hasContent);
  const isNegatedLater = clauses.slice(index + 1).some(({ role }) => role === 'without');
  if (isNegatedLater && index >= 0) clauses[index].isNegated = true;
  return clauses;
}

/** Removes numbers that aren't amounts: content ("milk 3.5 %") and length ("12 inch pizza"). */
function removeContentNumbers(parts) {
  const hasPercentage = part => FOODS_WITH_PERCENTAGE.test(part?.meaning?.food?.names[0]);
  return parts.filter((_, index) => {
    const signIndex = [index, index + 1].find(
      i => parts[i]?.meaning?.isPercent || parts[i]?.meaning?.isLength,
    );
    if (signIndex === undefined || !parts[signIndex - 1]?.number) return true;
    const isKept = !hasPercentage(parts[signIndex - 2]) && !hasPercentage(parts[signIndex + 1]);
    return !parts[signIndex].meaning.isLength && isKept;
  });
}

function toUncooked(item, language) {
  const uncookedFood = WEIGHED_UNCOOKED.has(language) && UNCOOKED_FOODS[item.food.name];
  const isUncooked = uncookedFood && getExactAmount(item.quantity ?? {}) <= MAX_UNCOOKED_WEIGHT;
  return isUncooked ? { ...item, isUncooked, food: foodsByName.get(uncookedFood) } : item;
}

/** In "omelette with 3 eggs", the eggs are the amount of the omelette. */
function mergeEggs(items) {
  const dish = items.find(({ food }) => isMadeOfEggs(food));
  const eggs = items.find(({ food, quantity }) => isEgg(food) && quantity);
  if (!dish || !eggs || eggs.isNegated) return items;
  dish.quantity = { count: getAmount(eggs.food, eggs.quantity), unit: 'g' };
  return items.filter(item => item !== eggs);
}

/** After "I left a third", two thirds were eaten. After "I left the fries", none were. */
function subtractLeftovers(items, looseQuantity) {
  for (const item of items) {
    if (item.quantity?.fraction < 1) item.quantity.fraction = 1 - item.quantity.fraction;
    else item.isNegated = true;
  }
  if (looseQuantity?.fraction < 1) looseQuantity.fraction = 1 - looseQuantity.fraction;
}

/**
 * Parses one line of a description.
 * @typedef {import('./quantities.mjs').Quantity} Quantity
 * @typedef {{ food: import('./foods.mjs').Food, name: string, quantity?: Quantity, isNegated: boolean,
 *   isUncertain: boolean, isInsideDish?: boolean, isSpecific: boolean, isAfterWith?: boolean,
 *   isSideDish?: boolean, hasFilling?: boolean, isWrong?: boolean, hasAmountAfter?: boolean,
 *   hasSeparateAmount?: boolean, isUncooked?: boolean, start: number, end: number }} MentionedFood
 *   `isSpecific` if its name has a modifier ("shrimp taco"), `isInsideDish` if it is a filling or
 *   topping. In "with rice and beans", `isAfterWith` is only set for the rice, `isSideDish` for both.
 *   `hasSeparateAmount` if the amount is in another clause ("sushi, 8 pieces")
 * @returns {{ items: MentionedFood[], looseQuantity?: Quantity, unknown: string[],
 *   unknownNegated: string[], roles: Set<string>, firstRole?: string }}
 *   `looseQuantity` is a quantity without a food, `unknown` has words that may be unknown foods,
 *   `unknownNegated` those of foods that weren't eaten
 */
export function parseLine(line, language) {
  const parts = removeContentNumbers(readFoodWords(line, language));
  const roles = new Set(parts.map(({ meaning }) => meaning?.role));
  const foundItems = [];
  const unknown = [];
  const unknownNegated = [];
  let looseQuantity;
  /** Keywords that can precede another filling of the same soup or sandwich. */
  let fillingKeywords = [];
  for (const clause of splitClauses(parts, language)) {
    const parsed = parseClause(clause, line, language);
    const previous = foundItems.at(-1);
    const [first] = parsed.items;
    const previousName = previous?.food.names[0];
    const isSoup = SOUP.test(previousName);
    // "Soup with little balls" has no amount.
    const hasAmount = ['count', 'fraction', 'change'].some(key => parsed.looseQuantity?.[key]);
    if (clause.role === 'with' && !hasAmount) parsed.looseQuantity = undefined;
    if (clause.role === 'with' && first && (isSoup || FILLED_DISH.test(previousName))) {
      const isFillingOfPrevious =
        isSoup || (isFilling(first.food) && !isPreparedDish(first.food) && first.food.unit === 'g');
      fillingKeywords = isSoup ? ['and', 'comma'] : isFillingOfPrevious ? ['and'] : [];
      if (previous.food === SANDWICH && isFillingOfPrevious) previous.food = BREAD_OF_SANDWICH;
    } else if (!fillingKeywords.includes(clause.role)) fillingKeywords = [];
    const canBeIngredient =
      clause.role === 'with' || (clause.role === 'and' && previous?.hasFilling);
    if (canBeIngredient && first && isIngredientOf(first.food, previous) && !clause.isNegated) {
      if (first.hasAmountAfter || !first.quantity) {
        previous.name = capitalize(line.slice(previous.start, first.end));
        previous.food = { ...previous.food, ...combineDietaryInfo([previous.food, first.food]) };
        previous.quantity ??= first.quantity;
        previous.end = first.end;
        previous.hasFilling = true;
        parsed.items.shift();
      }
    }
    for (const item of parsed.items) {
      item.isAfterWith = clause.role === 'with';
      item.isSideDish = item.isAfterWith || (clause.role === 'and' && !!previous?.isSideDish);
      item.isInsideDish =
        (item.isAfterWith && isSlicedOn(item.food, previous)) ||
        (fillingKeywords.length > 0 && !isPreparedDish(item.food));
    }
    if (clause.role === 'and' && first && previous && isAdditionalFilling(previous, first)) {
      first.name = capitalize(line.slice(previous.start, first.end));
      first.food = { ...first.food, ...combineDietaryInfo([first.food, previous.food]) };
      foundItems.pop();
    } else if (MODIFIER_AFTER_NOUN.has(language) && clause.role === 'and' && first && previous) {
      // "Dos pizzas de jamón y queso"
      const canBeSameDish = !isSoup || isVegan(first.food);
      if (canBeSameDish && isAdditionalFilling(first, { ...previous, quantity: undefined })) {
        previous.name = capitalize(line.slice(previous.start, first.end));
        previous.food = { ...previous.food, ...combineDietaryInfo([previous.food, first.food]) };
        previous.end = first.end;
        parsed.items.shift();
      }
    }
    // "The chicken was turkey"
    if (clause.role === 'is' && first && previous) previous.isWrong = true;
    foundItems.push(...parsed.items);
    (clause.isNegated ? unknownNegated : unknown).push(...parsed.unknown);
    // "sushi, 8 pieces", "2 eggs (120 g)"
    const last = foundItems.at(-1);
    const isAmountOfLast =
      parsed.looseQuantity && last && (!last.quantity || getExactAmount(parsed.looseQuantity));
    if (isAmountOfLast) {
      last.quantity = parsed.looseQuantity;
      last.hasAmountAfter = true;
      last.hasSeparateAmount = true;
    } else if (!clause.isNegated) looseQuantity = parsed.looseQuantity ?? looseQuantity;
    // "Minus one slice", but not "a cup, not a bowl"
    else
      looseQuantity ??= parsed.looseQuantity && { ...parsed.looseQuantity, change: CHANGES.less };
    moveAmountToMainFood(foundItems);
  }
  const items = removeMixedDrink(mergeEggs(foundItems)).map(item => toUncooked(item, language));
  if (roles.has('replace') && items.length) items[0].isNegated = true;
  if (roles.has('leftover')) subtractLeftovers(items, looseQuantity);
  const firstKeyword = parts.find(
    ({ meaning, word }) => meaning !== STOP_WORD && meaning?.role !== 'is' && !isComma(word),
  );
  return {
    items,
    looseQuantity,
    unknown,
    unknownNegated,
    roles,
    firstRole: firstKeyword?.meaning?.role,
  };
}
