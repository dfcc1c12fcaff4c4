import { sanitizeMacros } from '@/app/state/formulas/macros';
import { sanitizeDay } from '@/app/state/meals/sanitizeDay';
import { type MealsDiaryDay } from '@/app/state/meals/types';
import { type SavedState } from '@/app/state/rootReducer';
import { type RangeReader } from '@/platform/storage/types';
import { type SortComparers } from './collections';
import {
  isEntitySlice,
  isPlainObject,
  type EntitySlice,
  type Patch,
  type PlainObject,
} from './patches';
import { createYieldToMain } from './yieldToMain';
import { isLineValid } from './lines';
import { subjectOf } from './missingRecords';
import { createLazySlice, findLatest } from './lazySlice';
import { isLazy, lazyPart, makeLazy, readDay, readLine, wasLazy, type List } from './lazy';

/*
 * Nearly all of a long diary is meals and drinks of days that nobody looks at. The lines of long lists
 * of records make up the archive, before all others, and a start leaves them there: it reads tables of
 * them, which is quicker, and in which the older days' meals and drinks are lazy. The archive is loaded
 * behind the start, and read when somebody looks at a day.
 */

/** The long lists of days, by their slices. */
const LISTS: Partial<Record<string, List>> = {
  mealsDiary: 'meals',
  water: 'items',
} satisfies Partial<Record<keyof SavedState, List>>;

/** What else of a day is left for later. Statistics want it of years at once: it has a line of its own. */
const TOTAL = 'macrosTotal';

/** The totals of days as lists of numbers, which are read in a third of the time. */
interface Totals {
  keys: string[];
  days: Record<string, number[]>;
}

const NUTRIENTS = Object.keys(sanitizeMacros(undefined));

/** So many of the latest days have their lists at once. */
const LATEST_DAYS = 28;

/** The records of a slice, and where their lines stand. */
export interface ArchiveIndex {
  /** Where the first record's line begins, and how long each is. */
  start: number;
  lengths: number[];
  /** How long the line is that follows them, with the days' totals. */
  totalsLength?: number;
  ids?: string[];
  records?: Record<string, PlainObject>;
  /** The first day of which all records are in the table, where a start wants the latest alone. */
  since?: string;
  /** What the first tables had instead, without the latest days. */
  entities?: Record<string, PlainObject>;
}

/** Whether the slice's records belong in the archive: all of them must be in its list, and nothing else in it. */
export function belongsInArchive(slice: unknown): slice is EntitySlice {
  if (!isEntitySlice(slice) || slice.ids.length <= LATEST_DAYS) return false;
  const { ids, entities, ...others } = slice;
  return (
    Object.keys(others).length === 0 &&
    Object.keys(entities).length === ids.length &&
    ids.every(id => isPlainObject(entities[id]))
  );
}

function canWait(day: PlainObject, list: List) {
  if (isLazy(day)) return true;
  const items = day[list];
  if (!Array.isArray(items) || items.length === 0) return false;
  if (list !== 'meals') return true;
  // Whoever reads a diary's day with gaps needs all of it.
  const known = day as unknown as MealsDiaryDay;
  return sanitizeDay(known) === known && Object.keys(known[TOTAL]).length === NUTRIENTS.length;
}

function headOf(day: PlainObject, list: List): PlainObject {
  const keys = Object.keys(day).filter(key => key !== list && (list !== 'meals' || key !== TOTAL));
  return Object.fromEntries(keys.map(key => [key, day[key]]));
}

/** What a table says of the records. */
function recordsOf(name: string, { ids, entities }: EntitySlice) {
  const list = LISTS[name];
  const told = ids.map((id, index) => {
    const record = entities[id] as PlainObject;
    const isHead = list && index < ids.length - LATEST_DAYS && canWait(record, list);
    return [id, isHead ? headOf(record, list) : record];
  });
  return Object.fromEntries(told) as Record<string, PlainObject>;
}

/** The records that a start reads. */
export const createArchiveIndex = (
  name: string,
  slice: EntitySlice,
): Pick<ArchiveIndex, 'ids' | 'records' | 'since'> =>
  findLatest(name, slice, LATEST_DAYS) ?? { ids: slice.ids, records: recordsOf(name, slice) };

/** What is said of days later, together; nothing of other records. */
export function totalsOf(name: string, { ids, entities }: EntitySlice): Totals | undefined {
  if (LISTS[name] !== 'meals') return undefined;
  const valuesOf = (id: string) => {
    const total = (entities[id] as PlainObject)[TOTAL] as Record<string, number> | undefined;
    return NUTRIENTS.map(nutrient => total?.[nutrient] ?? 0);
  };
  return { keys: NUTRIENTS, days: Object.fromEntries(ids.map(id => [id, valuesOf(id)])) };
}

const PIECE = 131_072;

export interface LostRecord {
  name: string;
  id: string;
  /** None for one that nobody has looked at. */
  record?: PlainObject;
}

/** Reads the archive: behind everything else, and at once where somebody looks. */
export function createArchive(stored: RangeReader) {
  const pieces: string[] = [];
  const tables: {
    name: string;
    lines: ReturnType<typeof linesFrom>;
    ids: string[];
    records: Record<string, PlainObject>;
    since?: string;
    older?: ReturnType<typeof createLazySlice>;
  }[] = [];

  const bounds = (at: number) => [at * PIECE, Math.min(stored.length, (at + 1) * PIECE)] as const;

  function textBetween(start: number, end: number) {
    let found = '';
    for (let at = Math.floor(start / PIECE); at * PIECE < end; at++) {
      const piece = (pieces[at] ??= stored.readSync(...bounds(at)));
      found += piece.slice(Math.max(0, start - at * PIECE), end - at * PIECE);
    }
    return found;
  }

  function linesFrom(start: number, lengths: number[]) {
    let ends: number[] | undefined;
    const endOf = (index: number) => {
      let end = start;
      ends ??= lengths.map(length => (end += length));
      return ends[index] ?? start;
    };
    const at = (index: number) => textBetween(endOf(index - 1), endOf(index));
    return { count: lengths.length, endOf, at };
  }

  const pause = createYieldToMain();

  async function areSound(start: number, end: number) {
    // The line of all totals is longer than a piece.
    for (let at = Math.floor(start / PIECE); at * PIECE < end; at++) {
      if (pieces[at] !== undefined) continue;
      await pause();
      pieces[at] ??= await stored.read(...bounds(at));
    }
    const found = textBetween(start, end);
    return (
      found.length === end - start && found.split('\n').every(line => !line || isLineValid(line))
    );
  }

  async function load() {
    const lost: LostRecord[] = [];
    let isDamaged = false;
    let end = 0;
    for (const { name, lines, ids, records, older } of tables) {
      // What opens the slice's records.
      if (!(await areSound(end, lines.endOf(-1)))) isDamaged = true;
      for (let index = 0; index < lines.count; index++) {
        const begin = lines.endOf(index - 1);
        end = lines.endOf(index);
        if (await areSound(begin, end)) continue;
        isDamaged = true;
        if (older) {
          const { id = '' } = subjectOf(lines.at(index));
          if (!(id in records)) lost.push({ name, id });
          continue;
        }
        const id = ids[index];
        // The line that follows all records has the days' totals.
        if (id === undefined) continue;
        const record = records[id];
        // Others are whole without their lines.
        if (record && wasLazy(record)) lost.push({ name, id, record });
      }
    }
    tables.length = 0;
    return { lost, isDamaged };
  }

  function lazyTotal(line: () => string) {
    let totals: Totals | undefined;
    return lazyPart(TOTAL, day => {
      // Who looks at one day's looks at those of years.
      totals ??= (readLine(line()) ?? { keys: [], days: {} }) as Totals;
      const values = totals.days[day.date as string];
      if (!values) return readDay(day)?.[TOTAL] ?? sanitizeMacros(undefined);
      const total: Record<string, number | undefined> = {};
      totals.keys.forEach((key, index) => (total[key] = values[index]));
      return total;
    });
  }

  let whole: ReturnType<typeof load> | undefined;

  return {
    /** The records of a table, complete without their lines. */
    open(name: string, table: ArchiveIndex): EntitySlice {
      const { start, lengths, totalsLength, since, entities = {}, records = entities } = table;
      const { ids = Object.keys(records) } = table;
      const lines = linesFrom(start, totalsLength ? [...lengths, totalsLength] : lengths);
      const older = since === undefined ? undefined : createLazySlice(name, lines);
      const total = totalsLength ? lazyTotal(() => lines.at(lengths.length)) : undefined;
      const list = LISTS[name];
      ids.forEach((id, index) => {
        const day = records[id] as PlainObject;
        if (!list || list in day) return;
        if (total) Object.defineProperty(day, TOTAL, total);
        makeLazy(day, list, lines, index);
      });
      tables.push({ name, lines, ids, records, since, older });
      return { ids, entities: records };
    },
    /** Tells what has changed of a table's slice since it was written. */
    addChange: (name: string, edit: Patch) =>
      tables.find(table => table.name === name)?.older?.addChange(edit),
    /** Puts whole slices in the places of those that have their latest records alone. */
    addOlder(slices: PlainObject, sortComparers: SortComparers) {
      for (const { name, since, older } of tables) {
        const latest = slices[name];
        if (older && since && isEntitySlice(latest))
          slices[name] = older.toSlice(since, latest, sortComparers);
      }
    },
    isOpen: () => tables.length > 0,
    /** All lines, for when the tables can't be relied on. */
    readAll: () => stored.read(0, stored.length),
    /** Has the whole text in memory then, so that the stored one may go; tells which records are lost. */
    load: () => (whole ??= load()),
  };
}

export type Archive = ReturnType<typeof createArchive>;
