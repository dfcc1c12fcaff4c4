import { isPlainObject, type PlainObject } from '../persistence/patches';
import { asList, asTree, mapValues, without } from './tree';

const withoutCoach = (meal: PlainObject) => without(meal, 'wasAnalyzedByCoachChat');

const forgetInDay = (day: unknown) =>
  isPlainObject(day) ? { ...day, meals: asList(day.meals).map(withoutCoach) } : day;

/** Removes the data of a former chat assistant. */
export function migration6(state: PlainObject): PlainObject {
  if (Object.keys(state).length === 0) return state;
  const { favoriteMeals, mealsDiary, userProperties, ...rest } = state;
  const migrated = without(rest, 'assistantChat', 'assistantChatHistory');

  if (userProperties !== undefined) {
    migrated.userProperties = without(asTree(userProperties), 'dovuCoachModalWasShown');
  }
  if (favoriteMeals !== undefined) {
    migrated.favoriteMeals =
      isPlainObject(favoriteMeals) && Array.isArray(favoriteMeals.meals)
        ? { ...favoriteMeals, meals: asList(favoriteMeals.meals).map(withoutCoach) }
        : favoriteMeals;
  }
  if (mealsDiary !== undefined) {
    migrated.mealsDiary =
      isPlainObject(mealsDiary) && isPlainObject(mealsDiary.entities)
        ? { ...mealsDiary, entities: mapValues(mealsDiary.entities, forgetInDay) }
        : mealsDiary;
  }
  return migrated;
}
