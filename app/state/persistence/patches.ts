export type PlainObject = Record<string, unknown>;

type Path = (string | number)[];

/** Sets a value, deletes it if none is given or, in older files, replaces items of an array. */
export type Patch =
  | [path: Path, value: unknown]
  | [path: Path]
  | [path: Path, start: number, removed: number, ...added: unknown[]];

const isArrayPatch = (patch: Patch): patch is Extract<Patch, { 2: unknown }> => patch.length > 2;

export const isPlainObject = (value: unknown): value is PlainObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export interface EntitySlice extends PlainObject {
  ids: string[];
  entities: PlainObject;
}

export const isEntitySlice = (value: unknown): value is EntitySlice =>
  isPlainObject(value) && Array.isArray(value.ids) && isPlainObject(value.entities);

const createPatch = (path: Path, value: unknown): Patch =>
  value === undefined ? [path] : [path, value];

/** Iterates over `ids`, since listing the keys of thousands of records is slower. */
function* diffRecords(name: string, before: EntitySlice, after: EntitySlice): Generator<Patch> {
  const { ids: _, entities: oldEntities, ...oldFields } = before;
  const { ids, entities, ...newFields } = after;
  if (oldEntities !== entities) {
    for (const id of ids) {
      if (oldEntities[id] !== entities[id]) yield createPatch([name, 'entities', id], entities[id]);
    }
    for (const id of before.ids) if (!(id in entities)) yield [[name, 'entities', id]];
  }
  for (const key of Object.keys({ ...oldFields, ...newFields })) {
    if (oldFields[key] !== newFields[key]) yield createPatch([name, key], newFields[key]);
  }
}

/**
 * Yields the differences between two states: a patch for each changed record, or for a whole slice
 * without records. Values are compared by reference. `ids` are left out, as they can be derived
 * from the records.
 */
export function* diffState(before: PlainObject, after: PlainObject): Generator<Patch> {
  for (const [name, slice] of Object.entries(after)) {
    const old = before[name];
    if (Object.is(old, slice)) continue;
    if (isEntitySlice(old) && isEntitySlice(slice) && slice.ids.length > 0) {
      yield* diffRecords(name, old, slice);
    } else {
      yield createPatch([name], slice);
    }
  }
  for (const name of Object.keys(before)) if (!(name in after)) yield [[name]];
}

type Container = Record<string | number, unknown>;

/** Doesn't mutate `state`: each changed object is copied once. Ignores missing paths. */
export function createPatchApplier(state: PlainObject) {
  const root: Container = { ...state };
  const mutableObjects = new WeakSet<object>([root]);

  function getMutableChild(parent: Container, key: string | number) {
    const child = parent[key];
    if (typeof child !== 'object' || child === null) return undefined;
    if (mutableObjects.has(child)) return child as Container;
    const copy = Array.isArray(child) ? [...child] : { ...child };
    mutableObjects.add(copy);
    parent[key] = copy;
    return copy as Container;
  }

  function apply(patch: Patch) {
    const [path] = patch;
    let parent: Container | undefined = root;
    for (const key of path.slice(0, -1)) parent = parent && getMutableChild(parent, key);
    const key = path.at(-1);
    if (!parent || key === undefined) return;
    if (isArrayPatch(patch)) {
      const list = getMutableChild(parent, key);
      const [, start, removed, ...added] = patch;
      if (Array.isArray(list)) list.splice(start, removed, ...added);
    } else if (patch.length === 1) {
      delete parent[key];
    } else {
      parent[key] = patch[1];
    }
  }

  /** Marks an object as safe to mutate, because nothing else references it. */
  function markMutable<Part extends object>(part: Part) {
    mutableObjects.add(part);
    return part;
  }

  return { state: root as PlainObject, apply, markMutable };
}
