import { isTree, type Tree } from './edits';

/** Amounts that add up a record's entries: what both sides added counts. */
const SUMS = new Set(['macrosTotal', 'totalVolume']);

const idOf = (item: unknown) => (isTree(item) ? item.id : item);

const byId = (list: unknown[]) => new Map(list.map(item => [idOf(item), item]));

function mergeLists(base: unknown[], mine: unknown[], theirs: unknown[]) {
  const was = byId(base);
  const here = byId(mine);
  const there = byId(theirs);
  if (here.has(undefined) || there.has(undefined)) return mine;

  const merged = theirs
    .filter(item => here.has(idOf(item)) || !was.has(idOf(item)))
    .map(item => {
      const id = idOf(item);
      return here.has(id) ? merge(was.get(id), here.get(id), item) : item;
    });
  mine.forEach((item, at) => {
    const id = idOf(item);
    if (there.has(id) || was.get(id) === item) return;
    const previous = at === 0 ? -1 : merged.findIndex(other => idOf(other) === idOf(mine[at - 1]));
    merged.splice(previous + 1, 0, item);
  });
  return merged;
}

function addUp(base: unknown, mine: unknown, theirs: unknown): unknown {
  if (typeof mine === 'number' && typeof theirs === 'number') {
    return mine + theirs - (typeof base === 'number' ? base : 0);
  }
  if (!isTree(mine) || !isTree(theirs)) return mine;
  const before = isTree(base) ? base : {};
  return Object.fromEntries(
    Object.keys({ ...theirs, ...mine }).map(key => [
      key,
      addUp(before[key], mine[key] ?? 0, theirs[key] ?? 0),
    ]),
  );
}

function mergeTrees(base: Tree, mine: Tree, theirs: Tree) {
  const merged: Tree = {};
  for (const key of Object.keys({ ...theirs, ...mine })) {
    const isSum = SUMS.has(key) && mine[key] !== base[key] && theirs[key] !== base[key];
    const value = (isSum ? addUp : merge)(base[key], mine[key], theirs[key]);
    if (value !== undefined) merged[key] = value;
  }
  return merged;
}

/** Brings together what two sides made of one state; where both changed one value, mine stays. */
export function merge(base: unknown, mine: unknown, theirs: unknown): unknown {
  if (Object.is(mine, base)) return theirs;
  if (Object.is(theirs, base)) return mine;
  if (isTree(mine) && isTree(theirs)) return mergeTrees(isTree(base) ? base : {}, mine, theirs);
  if (Array.isArray(mine) && Array.isArray(theirs)) {
    return mergeLists(Array.isArray(base) ? base : [], mine, theirs);
  }
  return mine;
}

/** The new value, with the old one's parts wherever both say the same. */
export function reuse(old: unknown, value: unknown): unknown {
  if (Array.isArray(old) && Array.isArray(value)) {
    const items = value.map((item, at) => reuse(old[at], item));
    return items.length === old.length && items.every((item, at) => item === old[at]) ? old : items;
  }
  if (isTree(old) && isTree(value)) {
    const keys = Object.keys(value);
    const parts = Object.fromEntries(keys.map(key => [key, reuse(old[key], value[key])]));
    const isSame =
      keys.length === Object.keys(old).length && keys.every(key => parts[key] === old[key]);
    return isSame ? old : parts;
  }
  return Object.is(old, value) ? old : value;
}
