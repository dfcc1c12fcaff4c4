import { isTree, type Tree } from './edits';

/** Where a slice keeps its records by time: 1 for the oldest first, -1 for the newest. */
const DIRECTIONS: Record<string, 1 | -1> = {
  mealsDiary: 1,
  water: 1,
  weights: -1,
  steps: -1,
  physicalActivities: -1,
  fastingHistory: -1,
};

function timeOf(record: unknown) {
  const { date, fastingStartDate } = isTree(record) ? record : {};
  return (date ?? fastingStartDate ?? '') as string | number;
}

function inOrder(ids: string[], entities: Tree, direction: 1 | -1) {
  const compare = (a: string | number, b: string | number) => (a < b ? -1 : a > b ? 1 : 0);
  return ids.sort((a, b) => direction * compare(timeOf(entities[a]), timeOf(entities[b])));
}

/** Makes the lists of ids name exactly the records that are there, in their order. */
export function mendCollections(slices: Tree) {
  for (const [name, slice] of Object.entries(slices)) {
    if (!isTree(slice) || !isTree(slice.entities)) continue;
    const { entities, ids } = slice;
    const known = (Array.isArray(ids) ? ids : []).filter(id => id in entities);
    const all = [...new Set([...known, ...Object.keys(entities)])];
    const direction = DIRECTIONS[name];
    const mended = direction ? inOrder(all, entities, direction) : all;
    const isWhole = Array.isArray(ids) && mended.join() === ids.join();
    if (!isWhole) slices[name] = { ...slice, ids: mended };
  }
}
