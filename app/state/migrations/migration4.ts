/*
 * Rebuilds the nutrition diary as `mealsDiary`, with a new shape for days and meals, and removes
 * the old slice. Fields that the new shapes don't list are dropped.
 */
import { MealDisplayMode, MealUnits } from '../meals/types';
import { type PlainObject } from '../persistence/patches';
import { toObjectList, toPlainObject, mapValues, without } from './plainObjects';

const SERVING_GRAMS = 300;

/** Converts an old meal to one serving with the same totals. */
function toMeal({ id, datetime, name, usefulness, imgPath, ...item }: PlainObject): PlainObject {
  const macrosTotal = {
    kcal: item.calories,
    protein: item.protein,
    fats: item.fats,
    carbs: item.carbs,
  };
  // An item with 600 kcal becomes 300 g with 2 kcal per gram, so multiplying them gives the old
  // total again. A missing total counts as 0 per gram.
  return {
    id,
    datetime,
    name,
    usefulness,
    imgPath,
    displayMode: MealDisplayMode.serving,
    units: MealUnits.g,
    amount: SERVING_GRAMS,
    amountPerServing: SERVING_GRAMS,
    macrosTotal,
    macrosPerUnit: mapValues(macrosTotal, total => Number(total ?? 0) / SERVING_GRAMS),
  };
}

const toDiaryDay = (day: PlainObject): PlainObject => ({
  date: day.date,
  macrosTotal: {
    kcal: day.totalCalories,
    protein: day.totalProtein,
    fats: day.totalFats,
    carbs: day.totalCarbs,
  },
  kcalNorm: day.calorieNorm,
  meals: toObjectList(day.items).map(toMeal),
});

/** Replaces the old nutrition diary with the meal diary. */
export function migration4(state: PlainObject): PlainObject {
  const days = toPlainObject(toPlainObject(state.nutritions).days);
  const entities = Object.entries(toPlainObject(days.entities)).map(([key, old]) => {
    // The spread comes second, so the key is only used as the date if the day has none. The new
    // entity is then keyed by that date.
    const day = toDiaryDay({ date: key, ...toPlainObject(old) });
    return [day.date, day];
  });
  return {
    ...without(state, 'nutritions'),
    mealsDiary: { ids: days.ids ?? [], entities: Object.fromEntries(entities) },
  };
}
