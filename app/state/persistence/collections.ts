import { isEntitySlice, isPlainObject, type EntitySlice, type PlainObject } from './patches';

/** Sort comparers of the entity adapters by slice; false if records keep their insertion order. */
export type SortComparers = Readonly<Record<string, false | ((a: never, b: never) => number)>>;

type Compare = (a: PlainObject, b: PlainObject) => number;

const toIds = (ids: unknown): string[] => (Array.isArray(ids) ? ids : []);

/** Returns a function that compares two IDs by their records, which may be damaged. */
function createIdComparer(entities: PlainObject, sortComparer: SortComparers[string] | undefined) {
  if (!sortComparer) return undefined;
  const getRecord = (id: string) => (isPlainObject(entities[id]) ? entities[id] : {});
  return (a: string, b: string) => (sortComparer as Compare)(getRecord(a), getRecord(b));
}

/** Usually, the IDs need no repair, and checking them is quicker than sorting. */
function areIdsSorted(
  { ids, entities }: EntitySlice,
  sortComparer: SortComparers[string] | undefined,
) {
  const compare = createIdComparer(entities, sortComparer);
  if (!compare || ids.length !== Object.keys(entities).length) return false;
  return ids.every((id, index) => index === 0 || compare(ids[index - 1] ?? '', id) < 0);
}

function getSortedIds(
  { ids, entities }: EntitySlice,
  sortComparer: SortComparers[string] | undefined,
) {
  const existing = ids.filter(id => id in entities);
  const existingIds = new Set(existing);
  const all = [...existingIds, ...Object.keys(entities).filter(id => !existingIds.has(id))];
  const compare = createIdComparer(entities, sortComparer);
  return compare ? all.sort(compare) : all;
}

/** Makes `ids` match the records in `entities`, in sort order. */
export function repairEntityIds(
  slices: PlainObject,
  sortComparers: SortComparers = {},
  slicesWithValidIds = new Set<string>(),
) {
  for (const [name, slice] of Object.entries(slices)) {
    if (slicesWithValidIds.has(name) || !isPlainObject(slice) || !isPlainObject(slice.entities))
      continue;
    if (isEntitySlice(slice) && areIdsSorted(slice, sortComparers[name])) continue;
    const ids = getSortedIds(
      { ...slice, entities: slice.entities, ids: toIds(slice.ids) },
      sortComparers[name],
    );
    const isUnchanged = Array.isArray(slice.ids) && ids.join() === slice.ids.join();
    if (!isUnchanged) slices[name] = { ...slice, ids };
  }
}
