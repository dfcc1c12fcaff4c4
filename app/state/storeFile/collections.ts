import { isTree, type Tree } from './edits';

/** Slices that keep records by id, beside the list of their ids. */
const collectionsOf = (slices: Tree) =>
  Object.entries(slices).flatMap(([name, slice]) =>
    isTree(slice) && isTree(slice.entities) ? [{ name, slice, entities: slice.entities }] : [],
  );

/**
 * Freezes a collection's records, as the reducers' library does with what it makes. It would
 * freeze them at the first change otherwise, walking through years of meals to log one.
 */
export function freezeRecords(slices: Tree) {
  for (const { entities } of collectionsOf(slices)) Object.values(entities).forEach(Object.freeze);
}

/** Makes the lists of ids name exactly the records that are there. */
export function mendCollections(slices: Tree) {
  for (const { name, slice, entities } of collectionsOf(slices)) {
    const known = (Array.isArray(slice.ids) ? slice.ids : []).filter(id => id in entities);
    slices[name] = { ...slice, ids: [...new Set([...known, ...Object.keys(entities)])] };
  }
}
