import { isTree, type Tree } from './edits';

/** Makes the lists of ids name exactly the records that are there. */
export function mendCollections(slices: Tree) {
  for (const [name, slice] of Object.entries(slices)) {
    if (!isTree(slice) || !isTree(slice.entities)) continue;
    const { entities, ids } = slice;
    const known = (Array.isArray(ids) ? ids : []).filter(id => id in entities);
    const mended = [...new Set([...known, ...Object.keys(entities)])];
    const isWhole = Array.isArray(ids) && mended.join() === ids.join();
    if (!isWhole) slices[name] = { ...slice, ids: mended };
  }
}
