/*
 * Gives diary items without a time the midnight of their day in UTC, and profiles without a diet
 * the balanced one. The changed levels are copied down to the items, and the input isn't modified.
 */
import { type PlainObject } from '../persistence/patches';
import { DietType } from '../userProperties/enums';
import { toObjectList, toPlainObject, mapValues } from './plainObjects';

function withDatetimes(day: PlainObject, date: string): PlainObject {
  const midnight = `${date}T00:00:00.000Z`;
  // `||` also replaces null and empty times, while existing times stay as they are.
  const items = toObjectList(day.items).map(item => ({
    ...item,
    datetime: item.datetime || midnight,
  }));
  return { ...day, items };
}

/** Adds missing meal times and diets. */
export function migration2(state: PlainObject): PlainObject {
  const userProperties = toPlainObject(state.userProperties);
  const nutritions = toPlainObject(state.nutritions);
  const days = toPlainObject(nutritions.days);
  const entities = mapValues(toPlainObject(days.entities), (day, date) =>
    withDatetimes(toPlainObject(day), date),
  );
  return {
    ...state,
    userProperties: { ...userProperties, dietType: userProperties.dietType || DietType.balanced },
    nutritions: { ...nutritions, days: { ...days, entities } },
  };
}
