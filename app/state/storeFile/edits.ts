/** A value without its class: what JSON can tell. */
export type Tree = Record<string, unknown>;

type Path = (string | number)[];

/** Sets a value, removes it (no value given), or replaces some items of a list. */
export type Edit =
  | [path: Path, value: unknown]
  | [path: Path]
  | [path: Path, start: number, removed: number, ...added: unknown[]];

const isListEdit = (edit: Edit): edit is Extract<Edit, { 2: unknown }> => edit.length > 2;

export const isTree = (value: unknown): value is Tree =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function collectInList(before: unknown[], after: unknown[], path: Path, edits: Edit[]) {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let kept = 0;
  while (kept < shorter - start && before.at(-1 - kept) === after.at(-1 - kept)) kept++;
  const removed = before.length - start - kept;
  const added = after.slice(start, after.length - kept);
  if (removed + added.length > 0) edits.push([path, start, removed, ...added]);
}

interface Collection extends Tree {
  ids: string[];
  entities: Tree;
}

/** A slice of records by id, beside the list of their ids. */
const isCollection = (value: unknown): value is Collection =>
  isTree(value) && Array.isArray(value.ids) && isTree(value.entities);

/** The ids tell what to compare: asking thousands of records for their keys takes longer. */
function collectInCollection(before: Collection, after: Collection, path: Path, edits: Edit[]) {
  const { entities: old } = before;
  const { entities } = after;
  if (old !== entities) {
    for (const id of after.ids) {
      if (old[id] !== entities[id])
        collect(old[id], entities[id], [...path, 'entities', id], edits);
    }
    if (before.ids !== after.ids) {
      for (const id of before.ids) if (!(id in entities)) edits.push([[...path, 'entities', id]]);
    }
  }
  collectInTree({ ...before, entities }, after, path, edits);
}

function collectInTree(before: Tree, after: Tree, path: Path, edits: Edit[]) {
  for (const key of Object.keys(after)) {
    if (before[key] !== after[key]) collect(before[key], after[key], [...path, key], edits);
  }
  for (const key of Object.keys(before)) if (!(key in after)) edits.push([[...path, key]]);
}

function collect(before: unknown, after: unknown, path: Path, edits: Edit[]) {
  if (Object.is(before, after)) return;
  if (after === undefined) {
    edits.push([path]);
  } else if (Array.isArray(before) && Array.isArray(after)) {
    collectInList(before, after, path, edits);
  } else if (isCollection(before) && isCollection(after)) {
    collectInCollection(before, after, path, edits);
  } else if (isTree(before) && isTree(after)) {
    collectInTree(before, after, path, edits);
  } else {
    edits.push([path, after]);
  }
}

/** What changed between two states; what they share by reference isn't looked at. */
export function editsBetween(before: Tree, after: Tree): Edit[] {
  const edits: Edit[] = [];
  collect(before, after, [], edits);
  return edits;
}

type Container = Record<string | number, unknown>;

/**
 * Applies edits to a state that others may hold too: each part that changes is copied, but once.
 * An edit of something that isn't there is left out.
 */
export function createEditor(state: Tree) {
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

  function apply(edit: Edit) {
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

  return { state: root as Tree, apply };
}
