import { isEntitySlice, isPlainObject, type EntitySlice, type PlainObject } from './patches';

/** Sort comparers of the entity adapters by slice; false if records keep their insertion order. */
export type SortComparers = Readonly<Record<string, false | ((a: never, b: never) => number)>>;

type Compare = (a: PlainObject, b: PlainObject) => number;

const asIds = (ids: unknown): string[] => (Array.isArray(ids) ? ids : []);

/** Compares records by their IDs. Tolerates damaged ones. */
function comparing(entities: PlainObject, order: SortComparers[string] | undefined) {
  if (!order) return undefined;
  const recordOf = (id: string) => (isPlainObject(entities[id]) ? entities[id] : {});
  return (a: string, b: string) => (order as Compare)(recordOf(a), recordOf(b));
}

/** Most slices need no repair, which is quicker to check than to sort. */
function areInOrder({ ids, entities }: EntitySlice, order: SortComparers[string] | undefined) {
  const compare = comparing(entities, order);
  if (!compare || ids.length !== Object.keys(entities).length) return false;
  return ids.every((id, index) => index === 0 || compare(ids[index - 1] ?? '', id) < 0);
}

function idsOf({ ids, entities }: EntitySlice, order: SortComparers[string] | undefined) {
  const known = ids.filter(id => id in entities);
  const isKnown = new Set(known);
  const all = [...isKnown, ...Object.keys(entities).filter(id => !isKnown.has(id))];
  const compare = comparing(entities, order);
  return compare ? all.sort(compare) : all;
}

/** Makes `ids` match the records in `entities`, in sort order. */
export function repairEntityIds(
  slices: PlainObject,
  sortComparers: SortComparers = {},
  sound = new Set<string>(),
) {
  for (const [name, slice] of Object.entries(slices)) {
    if (sound.has(name) || !isPlainObject(slice) || !isPlainObject(slice.entities)) continue;
    if (isEntitySlice(slice) && areInOrder(slice, sortComparers[name])) continue;
    const ids = idsOf(
      { ...slice, entities: slice.entities, ids: asIds(slice.ids) },
      sortComparers[name],
    );
    const isWhole = Array.isArray(slice.ids) && ids.join() === slice.ids.join();
    if (!isWhole) slices[name] = { ...slice, ids };
  }
}
