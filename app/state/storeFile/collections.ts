import { isCollection, isTree, type Collection, type Tree } from './edits';

/** Where a slice keeps its records by time: 1 for the oldest first, -1 for the newest. */
const DIRECTIONS: Record<string, 1 | -1> = {
  mealsDiary: 1,
  water: 1,
  weights: -1,
  steps: -1,
  physicalActivities: -1,
  fastingHistory: -1,
};

const asIds = (ids: unknown): string[] => (Array.isArray(ids) ? ids : []);

function timeOf(record: unknown) {
  const { date, fastingStartDate } = isTree(record) ? record : {};
  return (date ?? fastingStartDate ?? '') as string | number;
}

const compare = (a: string | number, b: string | number) => (a < b ? -1 : a > b ? 1 : 0);

/** Whether the ids name all records, each later than the one before: mostly they do. */
function areInOrder({ ids, entities }: Collection, direction: 1 | -1 | undefined) {
  if (!direction || ids.length !== Object.keys(entities).length) return false;
  let before: string | number | undefined;
  for (const id of ids) {
    const time = timeOf(entities[id]);
    if (before !== undefined && direction * compare(before, time) >= 0) return false;
    before = time;
  }
  return true;
}

/** The ids of all records, in their order. */
function idsOf(name: string, { ids, entities }: Collection) {
  const known = ids.filter(id => id in entities);
  const isKnown = new Set(known);
  const all = [...isKnown, ...Object.keys(entities).filter(id => !isKnown.has(id))];
  const direction = DIRECTIONS[name];
  if (!direction) return all;
  return all.sort((a, b) => direction * compare(timeOf(entities[a]), timeOf(entities[b])));
}

/** Makes the lists of ids name exactly the records that are there, in their order. */
export function mendCollections(slices: Tree, sound = new Set<string>()) {
  for (const [name, slice] of Object.entries(slices)) {
    if (sound.has(name) || !isTree(slice) || !isTree(slice.entities)) continue;
    if (isCollection(slice) && areInOrder(slice, DIRECTIONS[name])) continue;
    const ids = idsOf(name, { ...slice, entities: slice.entities, ids: asIds(slice.ids) });
    const isWhole = Array.isArray(slice.ids) && ids.join() === slice.ids.join();
    if (!isWhole) slices[name] = { ...slice, ids };
  }
}
