/*
 * Strips two slices, a profile flag and a flag on diary and favorite meals from a copy of the
 * state, and passes other slices on as they are.
 */
import { isPlainObject, type PlainObject } from '../persistence/patches';
import { toObjectList, toPlainObject, mapValues, without } from './plainObjects';

const withoutCoach = (meal: PlainObject) => without(meal, 'wasAnalyzedByCoachChat');

/**
 * A day that isn't an object is kept as it is.
 */
const cleanDay = (day: unknown) =>
  isPlainObject(day) ? { ...day, meals: toObjectList(day.meals).map(withoutCoach) } : day;

/** Removes the data of a former chat assistant. */
export function migration6(state: PlainObject): PlainObject {
  // An empty state has nothing to remove and is returned as the same object.
  if (Object.keys(state).length === 0) return state;
  const { favoriteMeals, mealsDiary, userProperties, ...rest } = state;
  const migrated = without(rest, 'assistantChat', 'assistantChatHistory');

  // Slices are only added back if they were present, so the result has no new keys with undefined.
  if (userProperties !== undefined) {
    migrated.userProperties = without(toPlainObject(userProperties), 'dovuCoachModalWasShown');
  }
  if (favoriteMeals !== undefined) {
    migrated.favoriteMeals =
      isPlainObject(favoriteMeals) && Array.isArray(favoriteMeals.meals)
        ? { ...favoriteMeals, meals: toObjectList(favoriteMeals.meals).map(withoutCoach) }
        : favoriteMeals;
  }
  // Without an `entities` object there are no days to go through, so the slice is kept unchanged.
  if (mealsDiary !== undefined) {
    migrated.mealsDiary =
      isPlainObject(mealsDiary) && isPlainObject(mealsDiary.entities)
        ? { ...mealsDiary, entities: mapValues(mealsDiary.entities, cleanDay) }
        : mealsDiary;
  }
  return migrated;
}
