import { isCollection, isTree, type Collection, type Tree } from './edits';

/** How each slice of records keeps them in order, by its name; false for as they were added. */
export type Orders = Readonly<Record<string, false | ((a: never, b: never) => number)>>;

type Compare = (a: Tree, b: Tree) => number;

const asIds = (ids: unknown): string[] => (Array.isArray(ids) ? ids : []);

/** A comparison that damaged records don't break. */
function comparing(entities: Tree, order: Orders[string] | undefined) {
  if (!order) return undefined;
  const recordOf = (id: string) => (isTree(entities[id]) ? entities[id] : {});
  return (a: string, b: string) => (order as Compare)(recordOf(a), recordOf(b));
}

/** Whether the ids name all records in their order: mostly they do. */
function areInOrder({ ids, entities }: Collection, order: Orders[string] | undefined) {
  const compare = comparing(entities, order);
  if (!compare || ids.length !== Object.keys(entities).length) return false;
  return ids.every((id, at) => at === 0 || compare(ids[at - 1] ?? '', id) < 0);
}

/** The ids of all records, in their order. */
function idsOf({ ids, entities }: Collection, order: Orders[string] | undefined) {
  const known = ids.filter(id => id in entities);
  const isKnown = new Set(known);
  const all = [...isKnown, ...Object.keys(entities).filter(id => !isKnown.has(id))];
  const compare = comparing(entities, order);
  return compare ? all.sort(compare) : all;
}

/** Makes the lists of ids name exactly the records that are there, in their order. */
export function mendCollections(slices: Tree, orders: Orders = {}, sound = new Set<string>()) {
  for (const [name, slice] of Object.entries(slices)) {
    if (sound.has(name) || !isTree(slice) || !isTree(slice.entities)) continue;
    if (isCollection(slice) && areInOrder(slice, orders[name])) continue;
    const ids = idsOf({ ...slice, entities: slice.entities, ids: asIds(slice.ids) }, orders[name]);
    const isWhole = Array.isArray(slice.ids) && ids.join() === slice.ids.join();
    if (!isWhole) slices[name] = { ...slice, ids };
  }
}
