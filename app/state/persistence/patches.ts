/** A value without its class: what JSON can tell. */
export type PlainObject = Record<string, unknown>;

type Path = (string | number)[];

/** Sets a value, removes it (no value given), or, in older files, replaces some items of a list. */
export type Patch =
  | [path: Path, value: unknown]
  | [path: Path]
  | [path: Path, start: number, removed: number, ...added: unknown[]];

const isListEdit = (edit: Patch): edit is Extract<Patch, { 2: unknown }> => edit.length > 2;

export const isPlainObject = (value: unknown): value is PlainObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export interface EntitySlice extends PlainObject {
  ids: string[];
  entities: PlainObject;
}

/** A slice of records by id, beside the list of their ids. */
export const isEntitySlice = (value: unknown): value is EntitySlice =>
  isPlainObject(value) && Array.isArray(value.ids) && isPlainObject(value.entities);

const setTo = (path: Path, value: unknown): Patch => (value === undefined ? [path] : [path, value]);

/** The ids tell what to compare: asking thousands of records for their keys takes longer. */
function* recordsBetween(name: string, before: EntitySlice, after: EntitySlice): Generator<Patch> {
  const { ids: _, entities: old, ...others } = before;
  const { ids, entities, ...rest } = after;
  if (old !== entities) {
    for (const id of ids) {
      if (old[id] !== entities[id]) yield setTo([name, 'entities', id], entities[id]);
    }
    for (const id of before.ids) if (!(id in entities)) yield [[name, 'entities', id]];
  }
  for (const key of Object.keys({ ...others, ...rest })) {
    if (others[key] !== rest[key]) yield setTo([name, key], rest[key]);
  }
}

/**
 * What changed between two states, each record whole: a collection's by itself, another slice as
 * one. What they share by reference isn't looked at. Lists of ids follow from the records.
 */
export function* diffState(before: PlainObject, after: PlainObject): Generator<Patch> {
  for (const [name, slice] of Object.entries(after)) {
    const old = before[name];
    if (Object.is(old, slice)) continue;
    if (isEntitySlice(old) && isEntitySlice(slice) && slice.ids.length > 0) {
      yield* recordsBetween(name, old, slice);
    } else {
      yield setTo([name], slice);
    }
  }
  for (const name of Object.keys(before)) if (!(name in after)) yield [[name]];
}

type Container = Record<string | number, unknown>;

/**
 * Applies edits to a state that others may hold too: each part that changes is copied, but once.
 * An edit of something that isn't there is left out.
 */
export function createPatchApplier(state: PlainObject) {
  const root: Container = { ...state };
  const own = new WeakSet<object>([root]);

  function ownChild(parent: Container, key: string | number) {
    const child = parent[key];
    if (typeof child !== 'object' || child === null) return undefined;
    if (own.has(child)) return child as Container;
    const copy = Array.isArray(child) ? [...child] : { ...child };
    own.add(copy);
    parent[key] = copy;
    return copy as Container;
  }

  function apply(edit: Patch) {
    const [path] = edit;
    let parent: Container | undefined = root;
    for (const key of path.slice(0, -1)) parent = parent && ownChild(parent, key);
    const key = path.at(-1);
    if (!parent || key === undefined) return;
    if (isListEdit(edit)) {
      const list = ownChild(parent, key);
      const [, start, removed, ...added] = edit;
      if (Array.isArray(list)) list.splice(start, removed, ...added);
    } else if (edit.length === 1) {
      delete parent[key];
    } else {
      parent[key] = edit[1];
    }
  }

  /** Takes over what nobody else holds: it needn't be copied. */
  function adopt<Part extends object>(part: Part) {
    own.add(part);
    return part;
  }

  return { state: root as PlainObject, apply, adopt };
}
