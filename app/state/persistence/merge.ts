import { byTime } from '@/app/state/meals/byTime';
import { type MealRecord, type MealsDiaryDay } from '@/app/state/meals/types';
import { type SavedState } from '@/app/state/rootReducer';
import { isEntitySlice, isPlainObject, type PlainObject } from './patches';

const idOf = (item: unknown) => (isPlainObject(item) ? item.id : item);

const byId = (list: unknown[]) => new Map(list.map(item => [idOf(item), item]));

/** If both sides changed an item, the local one wins: a mix could be inconsistent. */
function mergeLists(base: unknown[], mine: unknown[], theirs: unknown[]) {
  const was = byId(base);
  const here = byId(mine);
  const there = byId(theirs);
  if (here.has(undefined) || there.has(undefined)) return mine;

  const merged = theirs
    .filter(item => here.has(idOf(item)) || !was.has(idOf(item)))
    .map(item => {
      const own = here.get(idOf(item));
      return own === undefined || own === was.get(idOf(item)) ? item : own;
    });
  mine.forEach((item, index) => {
    const id = idOf(item);
    if (there.has(id) || was.get(id) === item) return;
    const previous =
      index === 0 ? -1 : merged.findIndex(other => idOf(other) === idOf(mine[index - 1]));
    merged.splice(previous + 1, 0, item);
  });
  return merged;
}

function mergeTrees(base: PlainObject, mine: PlainObject, theirs: PlainObject) {
  const merged: PlainObject = {};
  for (const key of Object.keys({ ...theirs, ...mine })) {
    const value = merge(base[key], mine[key], theirs[key]);
    if (value !== undefined) merged[key] = value;
  }
  return merged;
}

/** Three-way merge. If both sides changed a value, the local one wins. */
function merge(base: unknown, mine: unknown, theirs: unknown): unknown {
  if (Object.is(mine, base)) return theirs;
  if (Object.is(theirs, base)) return mine;
  if (isPlainObject(mine) && isPlainObject(theirs))
    return mergeTrees(isPlainObject(base) ? base : {}, mine, theirs);
  if (Array.isArray(mine) && Array.isArray(theirs)) {
    return mergeLists(Array.isArray(base) ? base : [], mine, theirs);
  }
  return mine;
}

/** Returns the new value with equal parts of the old one, so that they are equal by reference. */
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

function* daysBetween<Day>(days: Days<Day>, mine: Days<Day>, theirs: Days<Day>) {
  for (const [date, day] of Object.entries(days)) {
    if (day && mine[date] !== theirs[date]) yield [date, day] as const;
  }
}

interface Place {
  date: string;
  meal: MealRecord;
}

const placesOf = (days: Days<MealsDiaryDay>, dates: string[]) =>
  new Map(
    dates.flatMap(date =>
      (days[date]?.meals ?? []).map((meal): [string, Place] => [meal.id, { date, meal }]),
    ),
  );

/**
 * Meals can be moved between days, so merging each day on its own could lose or duplicate them. If
 * both sides changed, moved or deleted a meal, the local change wins.
 */
function resolveDiaryConflicts(
  days: Days<MealsDiaryDay>,
  mine: Days<MealsDiaryDay>,
  theirs: Days<MealsDiaryDay>,
  base: Days<MealsDiaryDay>,
) {
  const changed = [...daysBetween(days, mine, theirs)];
  const dates = changed.map(([date]) => date);
  const was = placesOf(base, dates);
  const here = placesOf(mine, dates);
  const places = placesOf(theirs, dates);
  for (const id of new Set([...was.keys(), ...here.keys()])) {
    const [before, now] = [was.get(id), here.get(id)];
    if (before?.date === now?.date && before?.meal === now?.meal) continue;
    if (now) places.set(id, now);
    else places.delete(id);
  }

  const settled = [...places.values()];
  for (const [date, day] of changed) {
    const listed = day.meals ?? [];
    const meals = settled.filter(place => place.date === date).map(({ meal }) => meal);
    const isWhole =
      meals.length === listed.length && listed.every(meal => places.get(meal.id)?.meal === meal);
    if (isWhole && (day === mine[date] || day === theirs[date])) continue;
    meals.sort(byTime);
    days[date] = { ...day, meals };
  }
}

const DIARY = 'mealsDiary' satisfies keyof SavedState;

/** Functions that recalculate the derived fields of a record, by slice; false if there are none. */
export type Recounts = Readonly<Record<string, false | ((record: never) => unknown)>>;

/** Merges the saved slices of two tabs and recalculates derived fields, such as daily totals. */
export function mergeSlices(
  base: PlainObject,
  mine: PlainObject,
  theirs: PlainObject,
  recounts: Recounts,
) {
  const merged = mergeTrees(base, mine, theirs);
  for (const [name, recount] of Object.entries(recounts)) {
    const [slice, here, there, was] = [merged[name], mine[name], theirs[name], base[name]];
    // If only one side changed the slice, its derived fields are correct.
    if (!recount || here === was || there === was) continue;
    if (!isEntitySlice(slice) || !isEntitySlice(here) || !isEntitySlice(there)) continue;
    const entities = { ...slice.entities };
    if (name === DIARY) {
      const days = [
        entities,
        here.entities,
        there.entities,
        isEntitySlice(was) ? was.entities : {},
      ];
      resolveDiaryConflicts(...(days as Parameters<typeof resolveDiaryConflicts>));
    }
    for (const [id, record] of Object.entries(entities)) {
      const isMerged = record && record !== here.entities[id] && record !== there.entities[id];
      if (isMerged) entities[id] = recount(record as never);
    }
    merged[name] = { ...slice, entities };
  }
  return merged;
}
