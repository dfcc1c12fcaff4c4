import { getMacrosByIngredients } from '@/app/state/formulas/IngredientMacrosUtils';
import { mapMacros } from '@/app/state/formulas/macros';
import { getPerUnits, getTotals } from '@/app/state/formulas/MealTotalsUtils';
import { isSameFood, isSameName, matchIngredients, restoreIngredients } from './matchIngredients';
import { type MealIngredient, type MealRecord, type Portion } from './types';

/** A recognised meal that the user may have edited. */
interface EditedMeal {
  meal: MealRecord;
  /** Positions of the removed ingredients. */
  removed: number[];
  /** The meal without the user's changes. Its ingredients come first in `meal`, in order. */
  recognised: MealRecord;
}

interface Correction {
  comment: string;
  response: MealRecord;
  earlierResponses: MealRecord[];
}

interface EditedIngredient {
  ingredient: MealIngredient;
  isRemoved: boolean;
  /** Without the user's changes; undefined if the user added the ingredient. */
  recognised?: MealIngredient;
}

/** An ingredient of the response, and the one that it replaces. */
interface Match {
  next: MealIngredient;
  before?: EditedIngredient;
}

/** Factors by which a correction changes the recognised amounts, and those that the user edited. */
interface Growth {
  recognised: number;
  edited: number;
}

/** Arabic and Persian digits. The last hexadecimal digit of their character codes is their value. */
const EASTERN_DIGITS = /[٠-٩۰-۹]/g;

const getNumbers = (comment: string) =>
  comment
    .normalize('NFKC')
    .replace(EASTERN_DIGITS, digit => String(digit.charCodeAt(0) % 16))
    .match(/\d+/g)
    ?.map(Number) ?? [];

const hasNumber = (comment: string, value: number) =>
  getNumbers(comment).includes(Math.round(value));

/** Changes that comments can describe without a number: "half", "a third", "double". */
const FACTORS_IN_WORDS = [1 / 4, 1 / 3, 1 / 2, 2 / 3, 3 / 4, 2, 3];

const isDescribedInWords = (comment: string, factor: number) =>
  getNumbers(comment).length === 0 &&
  FACTORS_IN_WORDS.some(value => Math.abs(factor / value - 1) < 0.01);

/** Amounts in responses are rounded. */
const isSameAmount = (a: number, b: number) => Math.abs(a - b) < 0.2;

/** A meal without ingredients counts as a single ingredient. */
function getIngredients(meal: MealRecord): MealIngredient[] {
  if (meal.ingredients?.length || meal.amount === 0) return meal.ingredients ?? [];
  const { name, units, amount, macrosPerUnit, macrosTotal } = meal;
  return [{ name, units, amount, macrosPerUnit, macrosTotal }];
}

const withAmount = (ingredient: MealIngredient, amount: number): MealIngredient =>
  amount === ingredient.amount
    ? ingredient
    : { ...ingredient, amount, macrosTotal: getTotals({ ...ingredient, amount }) };

function getEditedIngredients({ meal, removed, recognised }: EditedMeal): EditedIngredient[] {
  const old = getIngredients(recognised);
  return getIngredients(meal).map((ingredient, position) => ({
    ingredient,
    isRemoved: removed.includes(position),
    recognised: old[position],
  }));
}

const isSamePortion = (a: MealIngredient | MealRecord, b: MealIngredient | MealRecord) =>
  a.amount === b.amount && isSameFood(a, b);

const isEdited = ({ ingredient, isRemoved, recognised }: EditedIngredient) =>
  isRemoved ||
  !recognised ||
  ingredient.name !== recognised.name ||
  !isSamePortion(ingredient, recognised);

/** Returns the factor by which all ingredients grew, or 1 if they changed individually. */
function getCommonGrowth(matches: Match[], comment: string): number {
  const amount = matches.reduce((sum, { next }) => sum + next.amount, 0);
  const oldAmount = matches.reduce((sum, { before }) => sum + (before?.recognised?.amount ?? 0), 0);
  const factor = amount / oldAmount;
  const haveAllGrownBy = (growth: number) =>
    matches.every(({ next, before: { recognised: old } = {} }) => {
      return old && isSameFood(next, old) && isSameAmount(next.amount, old.amount * growth);
    });
  // The amount of a single ingredient may just have been corrected.
  const canBeCommon = matches.length > 1 || isDescribedInWords(comment, factor);
  return canBeCommon && !haveAllGrownBy(1) && haveAllGrownBy(factor) ? factor : 1;
}

/** "It was 300 g" refers to the edited meal, but the service only has the recognised one. */
function getEditedGrowth({ meal }: EditedMeal, { comment, response }: Correction, growth: number) {
  const amounts = [response.amount, meal.amount] as const;
  const energies = [response.macrosTotal.kcal, meal.macrosTotal.kcal] as const;
  const stated = [amounts, energies].find(([next, old]) => old > 0 && hasNumber(comment, next));
  return stated ? stated[0] / stated[1] : growth;
}

/** Keeps the user's changes, unless the response has changed the ingredient. */
function mergeIngredient(
  { next, before }: Match,
  growth: Growth,
  comment: string,
): EditedIngredient & { isKept: boolean } {
  const replaceWith = (ingredient: MealIngredient) => ({
    ingredient,
    recognised: next,
    isRemoved: false,
    isKept: false,
  });
  if (!before?.recognised) return replaceWith(next);
  const { ingredient, recognised: old, isRemoved } = before;
  if (!isSameFood(next, old)) {
    // "It was turkey" doesn't refer to the amount.
    const isAmountKept = ingredient.amount !== old.amount && getNumbers(comment).length === 0;
    return replaceWith(isAmountKept ? withAmount(next, ingredient.amount) : next);
  }
  const renamed = {
    ...ingredient,
    name: ingredient.name === old.name ? next.name : ingredient.name,
  };
  // The user can also return to the recognised amount: "rice 200 g".
  const isStated =
    comment.toLocaleLowerCase().includes(next.name.toLocaleLowerCase()) &&
    hasNumber(comment, next.amount);
  if (isStated || !isSameAmount(next.amount, old.amount * growth.recognised)) {
    return replaceWith(withAmount(renamed, next.amount));
  }
  const kept = withAmount(renamed, ingredient.amount * growth.edited);
  return { ingredient: kept, recognised: next, isRemoved, isKept: true };
}

/** Keeps a name that the user has entered until most ingredients have changed. */
function mergeName(matches: Match[], { meal, recognised }: EditedMeal, response: MealRecord) {
  if (meal.name === recognised.name) return response.name;
  const kept = matches.filter(
    ({ next, before }) => before?.recognised && isSameName(next, before.recognised),
  );
  return kept.length * 2 >= getIngredients(recognised).length ? meal.name : response.name;
}

/** Keeps the difference between totals that the user has entered and the sum of the ingredients. */
function mergeTotals(sum: Portion, { meal, removed }: EditedMeal, growth: number) {
  const oldSum = getMacrosByIngredients(getIngredients(meal), removed);
  const merge = (getValue: (portion: Portion) => number) =>
    Math.max(0, getValue(sum) + (getValue(meal) - getValue(oldSum)) * growth);
  const amount = merge(portion => portion.amount);
  const macrosTotal = mapMacros(nutrient =>
    merge(portion => portion.amount * portion.macrosPerUnit[nutrient]),
  );
  const macrosPerUnit = getPerUnits({ amount, macrosTotal });
  return { amount, macrosPerUnit, macrosTotal: getTotals({ amount, macrosPerUnit }) };
}

/** Merges the response to a correction with all changes of the user that it doesn't refer to. */
export function mergeRecognizedMeal(edited: EditedMeal, correction: Correction): EditedMeal {
  const { meal, recognised } = edited;
  const { comment, response, earlierResponses } = correction;
  const before = getEditedIngredients(edited);
  const old = getIngredients(recognised);
  const isUntouched = isSamePortion(meal, recognised) && !before.some(isEdited);

  const dishes = getIngredients(response).map(dish =>
    isUntouched ? [dish] : restoreIngredients(dish, earlierResponses),
  );
  const nextIngredients = dishes.flat();
  const positions = matchIngredients(nextIngredients, old, earlierResponses);
  const matches = nextIngredients.map((next, index): Match => ({
    next,
    before: before[positions[index] ?? -1],
  }));
  const newMeal: MealRecord = {
    ...response,
    name: mergeName(matches, edited, response),
    displayMode:
      meal.displayMode === recognised.displayMode ? response.displayMode : meal.displayMode,
  };
  if (isUntouched) return { meal: newMeal, removed: [], recognised: response };

  const growth = matches.length === old.length ? getCommonGrowth(matches, comment) : 1;
  const editedGrowth = growth === 1 ? 1 : getEditedGrowth(edited, correction, growth);
  const recognisedIngredients = dishes.flatMap(dish => {
    const parts = matches.filter(match => dish.includes(match.next));
    const dishGrowth = getCommonGrowth(parts, comment);
    return parts.map(part =>
      mergeIngredient(
        part,
        growth === 1
          ? { recognised: dishGrowth, edited: dishGrowth }
          : { recognised: growth, edited: editedGrowth },
        comment,
      ),
    );
  });
  const addedIngredients = before
    .filter(item => !item.recognised)
    .map(item => ({
      ...item,
      ingredient: withAmount(item.ingredient, item.ingredient.amount * editedGrowth),
    }));
  // Counts an ingredient once if the user has added it and the service now recognises it, too.
  const isRepeated = ({ ingredient, recognised: original }: EditedIngredient) =>
    ingredient.name !== original?.name &&
    matches.some(match => !match.before && isSameName(match.next, ingredient));

  const merged = [...recognisedIngredients, ...addedIngredients].map(item => ({
    ...item,
    isRemoved: item.isRemoved || isRepeated(item),
  }));
  const ingredients = merged.map(({ ingredient }) => ingredient);
  const removed = [...merged.keys()].filter(position => merged[position]!.isRemoved);
  const sum = getMacrosByIngredients(ingredients, removed);
  // If all ingredients were replaced, the totals that the user entered no longer apply.
  const isAnyKept = recognisedIngredients.some(({ isKept }) => isKept);
  return {
    meal: { ...newMeal, ...mergeTotals(sum, edited, isAnyKept ? editedGrowth : 0), ingredients },
    removed,
    recognised: { ...response, ingredients: nextIngredients },
  };
}
