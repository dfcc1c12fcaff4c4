import { type PlainObject } from '../persistence/patches';
import { DietType } from '../userProperties/enums';
import { asList, asTree, mapValues } from './tree';

/** Items without a time get midnight UTC. */
function withDatetimes(day: PlainObject, date: string): PlainObject {
  const midnight = `${date}T00:00:00.000Z`;
  const items = asList(day.items).map(item => ({ ...item, datetime: item.datetime || midnight }));
  return { ...day, items };
}

/** Adds missing meal times and diets. */
export function migration2(state: PlainObject): PlainObject {
  const userProperties = asTree(state.userProperties);
  const nutritions = asTree(state.nutritions);
  const days = asTree(nutritions.days);
  const entities = mapValues(asTree(days.entities), (day, date) =>
    withDatetimes(asTree(day), date),
  );
  return {
    ...state,
    userProperties: { ...userProperties, dietType: userProperties.dietType || DietType.balanced },
    nutritions: { ...nutritions, days: { ...days, entities } },
  };
}
