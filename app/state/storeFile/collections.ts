import { isTree, type Tree } from './edits';

/**
 * Freezes restored slices down to their lists and collections, as the reducers' library does with
 * what it makes: an unfrozen one it walks through at the first change, years of meals to log one.
 */
export function freezeSlices(slices: Tree) {
  for (const slice of Object.values(slices)) {
    if (!isTree(slice)) continue;
    Object.values(slice).forEach(Object.freeze);
    Object.freeze(slice);
  }
}

/** Makes the lists of ids name exactly the records that are there. */
export function mendCollections(slices: Tree) {
  for (const [name, slice] of Object.entries(slices)) {
    if (!isTree(slice) || !isTree(slice.entities)) continue;
    const { entities, ids } = slice;
    const known = (Array.isArray(ids) ? ids : []).filter(id => id in entities);
    slices[name] = { ...slice, ids: [...new Set([...known, ...Object.keys(entities)])] };
  }
}
