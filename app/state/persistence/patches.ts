export type PlainObject = Record<string, unknown>;

/** Sets the value at a path, or deletes it if there is none. */
export type Patch = [path: string[], value?: unknown];

export const isPlainObject = (value: unknown): value is PlainObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export interface EntitySlice extends PlainObject {
  ids: string[];
  entities: PlainObject;
}

export const isEntitySlice = (value: unknown): value is EntitySlice =>
  isPlainObject(value) && Array.isArray(value.ids) && isPlainObject(value.entities);

const createPatch = (path: string[], value: unknown): Patch =>
  value === undefined ? [path] : [path, value];

/**
 * Returns a patch for each changed record, or for a whole slice without records. Values are compared
 * by reference. `ids` are left out, since `sortIds` derives them from the records.
 */
export function diffState(before: PlainObject, after: PlainObject): Patch[] {
  const patches: Patch[] = [];
  for (const [name, slice] of Object.entries(after)) {
    const old = before[name];
    if (slice === old) continue;
    if (!isEntitySlice(old) || !isEntitySlice(slice) || slice.ids.length === 0) {
      patches.push(createPatch([name], slice));
      continue;
    }
    const { entities } = slice;
    for (const id of slice.ids)
      if (entities[id] !== old.entities[id])
        patches.push(createPatch([name, 'entities', id], entities[id]));
    for (const id of old.ids) if (!(id in entities)) patches.push([[name, 'entities', id]]);
    for (const key of Object.keys(slice))
      if (!/^(ids|entities)$/.test(key) && slice[key] !== old[key])
        patches.push(createPatch([name, key], slice[key]));
  }
  return patches;
}

/** Mutates the state, its slices and their `entities`. */
export function applyPatch(state: PlainObject, [path, ...values]: Patch) {
  const [name = ''] = path;
  if (path.length > 1 && !isPlainObject(state[name])) state[name] = { ids: [], entities: {} };
  const key = path.at(-1) ?? '';
  let target: PlainObject | undefined = state;
  for (const part of path.slice(0, -1)) target = target?.[part] as PlainObject | undefined;
  if (!target) return;
  if (values.length === 0) delete target[key];
  else if (values.length === 1) target[key] = values[0];
  // Early app versions stored changes of lists as the arguments of `splice`.
  else (target[key] as unknown[]).splice(...(values as unknown[] as [number, number]));
}

/** Sort comparers of the entity adapters by slice; false if records keep their insertion order. */
export type SortComparers = Readonly<Record<string, false | ((a: never, b: never) => number)>>;

/** Makes `ids` match the records in `entities`, in sort order. */
export function sortIds(state: PlainObject, sortComparers: SortComparers = {}) {
  for (const [name, slice] of Object.entries(state)) {
    if (!isPlainObject(slice) || !isPlainObject(slice.entities)) continue;
    const { entities } = slice;
    const comparer = sortComparers[name] as ((a: unknown, b: unknown) => number) | undefined;
    const compare = (a: string, b: string) =>
      comparer ? comparer(entities[a] ?? {}, entities[b] ?? {}) : 0;
    const ids = Object.keys(entities);
    // Usually, they are sorted, and checking that is quicker than sorting.
    if (ids.some((id, index) => index > 0 && compare(ids[index - 1]!, id) > 0)) ids.sort(compare);
    const old = slice.ids as string[] | undefined;
    const isSame = old?.length === ids.length && ids.every((id, index) => id === old[index]);
    if (!isSame) state[name] = { ...slice, ids };
  }
}
