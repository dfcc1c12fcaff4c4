import { getMacrosByIngredients } from '@/app/state/formulas/IngredientMacrosUtils';
import { mapMacros } from '@/app/state/formulas/macros';
import { round } from '@/app/state/formulas/MathUtils';
import { type MealState } from '@/app/state/meals/mealState';
import { type Macros, type MealRecord } from '@/app/state/meals/types';
import { omitDeletedIngredients } from '../omitDeletedIngredients';

const INTRODUCTION =
  'The user has confirmed this meal, and only what the following lines say may change. Nutrients are in grams.';

type Contents = Macros & { amount: number };

/** Lists what is eaten, so that it adds up to the totals that the user sees. */
function getFoods(meal: MealRecord) {
  const foods = (meal.ingredients?.length ? meal.ingredients : [meal]).filter(
    food => food.amount > 0,
  );
  const contents = foods.map(({ amount, macrosPerUnit }): Contents => ({
    amount,
    ...mapMacros(nutrient => amount * macrosPerUnit[nutrient]),
  }));
  const sum = getMacrosByIngredients(foods, []);
  const roundedSums: Contents = { ...sum.macrosTotal, amount: sum.amount };
  const totals: Contents = { ...meal.macrosTotal, amount: meal.amount };

  /** Distributes a total that the user has entered for the whole meal. */
  function getValue(food: Contents, key: keyof Contents) {
    if (totals[key] === roundedSums[key]) return food[key];
    const exactSum = contents.reduce((value, other) => value + other[key], 0);
    return exactSum > 0 ? (food[key] * totals[key]) / exactSum : totals[key] / foods.length;
  }

  return foods.map(({ name, units }, index) => {
    const getRounded = (key: keyof Contents) => round(getValue(contents[index]!, key), 4);
    return { name, unit: units, amount: getRounded('amount'), ...mapMacros(getRounded) };
  });
}

/**
 * Returns one line that describes the meal to the recognition service, if the user has changed the
 * meal since the last response. After a change of the language, it replaces text in the old one.
 */
export function getConfirmedMealText(state: MealState, languageCode: string): string | undefined {
  const { responseHistory, lastRequest } = state;
  const recognized = responseHistory?.at(-1)?.meal;
  const meal = omitDeletedIngredients(state);
  if (!recognized || !meal) return undefined;
  const ingredients = getFoods(meal);
  const isUnchanged = JSON.stringify(ingredients) === JSON.stringify(getFoods(recognized));
  const isSameLanguage = !lastRequest || lastRequest.languageCode === languageCode;
  if (isUnchanged && isSameLanguage) return undefined;
  // After a deletion, the name may still contain the ingredient.
  const name = state.ingredientIdsForDelete.length > 0 ? undefined : recognized.name;
  return `${INTRODUCTION} ${JSON.stringify({ name, ingredients })}`;
}
