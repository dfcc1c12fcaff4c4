import { hasLazyMeals } from './lazyMeals';
import { isEntitySlice, isPlainObject, type PlainObject } from './patches';

const getId = (item: unknown) => (isPlainObject(item) ? item.id : item);

const mapById = (list: unknown[]) => new Map(list.map(item => [getId(item), item]));

/** If both sides changed an item, the local one wins: a mix could be inconsistent. */
function mergeArrays(base: unknown[], local: unknown[], remote: unknown[]) {
  const baseItems = mapById(base);
  const localItems = mapById(local);
  const remoteItems = mapById(remote);
  if (localItems.has(undefined) || remoteItems.has(undefined)) return local;

  const merged = remote
    // A removal on either side wins over a change on the other one.
    .filter(item => localItems.has(getId(item)) || !baseItems.has(getId(item)))
    .map(item => {
      const localItem = localItems.get(getId(item));
      return localItem === undefined || localItem === baseItems.get(getId(item)) ? item : localItem;
    });
  local.forEach((item, index) => {
    const id = getId(item);
    if (remoteItems.has(id) || baseItems.has(id)) return;
    const previous =
      index === 0 ? -1 : merged.findIndex(other => getId(other) === getId(local[index - 1]));
    merged.splice(previous + 1, 0, item);
  });
  return merged;
}

function mergeObjects(base: PlainObject, local: PlainObject, remote: PlainObject) {
  const merged: PlainObject = {};
  for (const key of Object.keys({ ...remote, ...local })) {
    const value = merge(base[key], local[key], remote[key]);
    if (value !== undefined) merged[key] = value;
  }
  return merged;
}

/**
 * Three-way merge of this tab's state (`local`) with what other tabs have saved (`remote`). If both
 * changed a value, the local one wins.
 */
function merge(base: unknown, local: unknown, remote: unknown): unknown {
  if (Object.is(local, base)) return remote;
  if (Object.is(remote, base)) return local;
  if (isPlainObject(local) && isPlainObject(remote))
    return mergeObjects(isPlainObject(base) ? base : {}, local, remote);
  if (Array.isArray(local) && Array.isArray(remote)) {
    return mergeArrays(Array.isArray(base) ? base : [], local, remote);
  }
  return local;
}

/** Functions that recalculate the derived fields of a record, by slice; false if there are none. */
export type Recalculators = Readonly<Record<string, false | ((record: never) => unknown)>>;

/** If two tabs have moved the same meal, it is in two days. */
function removeDuplicates(days: PlainObject) {
  const ids = new Set<unknown>();
  for (const [date, day] of Object.entries(days)) {
    if (!isPlainObject(day) || hasLazyMeals(day) || !Array.isArray(day.meals)) continue;
    const meals = day.meals.filter(({ id }) => !ids.has(id));
    if (meals.length < day.meals.length) days[date] = { ...day, meals };
    for (const { id } of meals) ids.add(id);
  }
}

/** Merges the saved slices of two tabs and recalculates derived fields, such as daily totals. */
export function mergeSlices(
  base: PlainObject,
  local: PlainObject,
  remote: PlainObject,
  recalculators: Recalculators,
) {
  const merged = mergeObjects(base, local, remote);
  for (const [name, recalculate] of Object.entries(recalculators)) {
    const [slice, ours, theirs] = [merged[name], local[name], remote[name]];
    // If only one side changed the slice, its derived fields are correct.
    if (!recalculate || slice === ours || slice === theirs) continue;
    if (!isEntitySlice(slice) || !isEntitySlice(ours) || !isEntitySlice(theirs)) continue;
    const entities = { ...slice.entities };
    slice.entities = entities;
    if (name === 'mealsDiary') removeDuplicates(entities);
    for (const [id, record] of Object.entries(entities))
      if (record !== ours.entities[id] && record !== theirs.entities[id])
        entities[id] = recalculate(record as never);
  }
  return merged;
}
