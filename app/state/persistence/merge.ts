import { byTime } from '@/app/state/meals/byTime';
import { type MealRecord, type MealsDiaryDay } from '@/app/state/meals/types';
import { type SavedState } from '@/app/state/rootReducer';
import { isEntitySlice, isPlainObject, type PlainObject } from './patches';

const getId = (item: unknown) => (isPlainObject(item) ? item.id : item);

const mapById = (list: unknown[]) => new Map(list.map(item => [getId(item), item]));

/** If both sides changed an item, the local one wins: a mix could be inconsistent. */
function mergeArrays(base: unknown[], local: unknown[], remote: unknown[]) {
  const baseItems = mapById(base);
  const localItems = mapById(local);
  const remoteItems = mapById(remote);
  if (localItems.has(undefined) || remoteItems.has(undefined)) return local;

  const merged = remote
    // A change on either side wins over a removal on the other one.
    .filter(item => localItems.has(getId(item)) || baseItems.get(getId(item)) !== item)
    .map(item => {
      const localItem = localItems.get(getId(item));
      return localItem === undefined || localItem === baseItems.get(getId(item)) ? item : localItem;
    });
  local.forEach((item, index) => {
    const id = getId(item);
    if (remoteItems.has(id) || baseItems.get(id) === item) return;
    const previous =
      index === 0 ? -1 : merged.findIndex(other => getId(other) === getId(local[index - 1]));
    merged.splice(previous + 1, 0, item);
  });
  return merged;
}

function mergeObjects(base: PlainObject, local: PlainObject, remote: PlainObject) {
  const merged: PlainObject = {};
  for (const key of Object.keys({ ...remote, ...local })) {
    const value = merge(base[key], local[key], remote[key]);
    if (value !== undefined) merged[key] = value;
  }
  return merged;
}

/**
 * Three-way merge of this tab's state (`local`) with what other tabs have saved (`remote`). If both
 * changed a value, the local one wins.
 */
function merge(base: unknown, local: unknown, remote: unknown): unknown {
  if (Object.is(local, base)) return remote;
  if (Object.is(remote, base)) return local;
  if (isPlainObject(local) && isPlainObject(remote))
    return mergeObjects(isPlainObject(base) ? base : {}, local, remote);
  if (Array.isArray(local) && Array.isArray(remote)) {
    return mergeArrays(Array.isArray(base) ? base : [], local, remote);
  }
  return local;
}

/** Returns `value`, but reuses equal parts of `old`, so that they stay equal by reference. */
export function shareStructure(old: unknown, value: unknown): unknown {
  if (Object.is(old, value)) return old;
  if (Array.isArray(old) && Array.isArray(value)) {
    const items = value.map((item, index) => shareStructure(old[index], item));
    return items.length === old.length && items.every((item, index) => item === old[index])
      ? old
      : items;
  }
  if (isPlainObject(old) && isPlainObject(value)) {
    const keys = Object.keys(value);
    const parts = Object.fromEntries(keys.map(key => [key, shareStructure(old[key], value[key])]));
    const isSame =
      keys.length === Object.keys(old).length && keys.every(key => parts[key] === old[key]);
    return isSame ? old : parts;
  }
  return value;
}

type Days<Day> = Record<string, Day | undefined>;

function* getDifferingDays<Day>(days: Days<Day>, local: Days<Day>, remote: Days<Day>) {
  for (const [date, day] of Object.entries(days)) {
    if (day && local[date] !== remote[date]) yield [date, day] as const;
  }
}

interface MealLocation {
  date: string;
  meal: MealRecord;
}

const locateMeals = (days: Days<MealsDiaryDay>, dates: string[]) =>
  new Map(
    dates.flatMap(date =>
      (days[date]?.meals ?? []).map((meal): [string, MealLocation] => [meal.id, { date, meal }]),
    ),
  );

/**
 * Meals can be moved between days, so merging each day on its own could lose or duplicate them. If
 * both sides changed, moved or deleted a meal, the local change wins. Updates the merged `days`.
 */
function resolveDiaryConflicts(
  days: Days<MealsDiaryDay>,
  local: Days<MealsDiaryDay>,
  remote: Days<MealsDiaryDay>,
  base: Days<MealsDiaryDay>,
) {
  const changed = [...getDifferingDays(days, local, remote)];
  const dates = changed.map(([date]) => date);
  const baseLocations = locateMeals(base, dates);
  const localLocations = locateMeals(local, dates);
  const locations = locateMeals(remote, dates);
  for (const id of new Set([...baseLocations.keys(), ...localLocations.keys()])) {
    const [before, after] = [baseLocations.get(id), localLocations.get(id)];
    if (before?.date === after?.date && before?.meal === after?.meal) continue;
    if (after) locations.set(id, after);
    else locations.delete(id);
  }

  const resolved = [...locations.values()];
  for (const [date, day] of changed) {
    const currentMeals = day.meals ?? [];
    const meals = resolved.filter(location => location.date === date).map(({ meal }) => meal);
    const isUnchanged =
      meals.length === currentMeals.length &&
      currentMeals.every(meal => locations.get(meal.id)?.meal === meal);
    if (isUnchanged && (day === local[date] || day === remote[date])) continue;
    meals.sort(byTime);
    days[date] = { ...day, meals };
  }
}

const DIARY = 'mealsDiary' satisfies keyof SavedState;

/** Functions that recalculate the derived fields of a record, by slice; false if there are none. */
export type Recalculators = Readonly<Record<string, false | ((record: never) => unknown)>>;

/** Merges the saved slices of two tabs and recalculates derived fields, such as daily totals. */
export function mergeSlices(
  base: PlainObject,
  local: PlainObject,
  remote: PlainObject,
  recalculators: Recalculators,
) {
  const merged = mergeObjects(base, local, remote);
  for (const [name, recalculate] of Object.entries(recalculators)) {
    const [slice, localSlice, remoteSlice, baseSlice] = [
      merged[name],
      local[name],
      remote[name],
      base[name],
    ];
    // If only one side changed the slice, its derived fields are correct.
    if (!recalculate || localSlice === baseSlice || remoteSlice === baseSlice) continue;
    if (!isEntitySlice(slice) || !isEntitySlice(localSlice) || !isEntitySlice(remoteSlice))
      continue;
    const entities = { ...slice.entities };
    if (name === DIARY) {
      const days = [
        entities,
        localSlice.entities,
        remoteSlice.entities,
        isEntitySlice(baseSlice) ? baseSlice.entities : {},
      ];
      resolveDiaryConflicts(...(days as Parameters<typeof resolveDiaryConflicts>));
    }
    for (const [id, record] of Object.entries(entities)) {
      const isMerged =
        record && record !== localSlice.entities[id] && record !== remoteSlice.entities[id];
      if (isMerged) entities[id] = recalculate(record as never);
    }
    merged[name] = { ...slice, entities };
  }
  return merged;
}
