import { isTree, type Tree } from './edits';

/** Makes the lists of ids name exactly the records that are there. */
export function mendCollections(slices: Tree) {
  for (const [name, slice] of Object.entries(slices)) {
    if (!isTree(slice) || !isTree(slice.entities)) continue;
    const { entities, ids } = slice;
    const known = (Array.isArray(ids) ? ids : []).filter(id => id in entities);
    slices[name] = { ...slice, ids: [...new Set([...known, ...Object.keys(entities)])] };
  }
}
