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
 * Most of a long diary is meals and drinks of past days. Their lines are stored in an archive
 * before all others. At startup only the archive's index is parsed, in which the lists of older
 * days are lazy. The archive itself is loaded in the background after startup, or when a lazy day
 * is accessed.
 */

/** Slices whose days contain a long list, and the name of that list. */
const LISTS: Partial<Record<string, List>> = {
  mealsDiary: 'meals',
  water: 'items',
} satisfies Partial<Record<keyof SavedState, List>>;

/** This field is lazy, too. Charts need it for years at once, so all totals share one line. */
const TOTAL = 'macrosTotal';

/** Daily totals as arrays of numbers, which parse three times as fast as objects. */
interface Totals {
  keys: string[];
  days: Record<string, number[]>;
}

const NUTRIENTS = Object.keys(sanitizeMacros(undefined));

/** The lists of these days are never lazy. */
const LATEST_DAYS = 28;

/** The records that are restored at startup. The fields are part of the file format. */
export interface ArchiveIndex {
  /** Offset of the first record's line, and the length of each line. */
  start: number;
  lengths: number[];
  /** Length of the line with the daily totals, which follows the records. */
  totalsLength?: number;
  ids?: string[];
  records?: Record<string, PlainObject>;
  /** First complete day, if only the latest records are included. */
  since?: string;
  /** Used by older app versions instead of `records`, without the latest days. */
  entities?: Record<string, PlainObject>;
}

/** Requires all records to be listed in `ids`, and no other fields in the slice. */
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
  // Days with invalid data are loaded in full, because sanitizing them needs every meal.
  const known = day as unknown as MealsDiaryDay;
  return sanitizeDay(known) === known && Object.keys(known[TOTAL]).length === NUTRIENTS.length;
}

function headOf(day: PlainObject, list: List): PlainObject {
  const keys = Object.keys(day).filter(key => key !== list && (list !== 'meals' || key !== TOTAL));
  return Object.fromEntries(keys.map(key => [key, day[key]]));
}

/** Omits the lazy fields of older days. */
function recordsOf(name: string, { ids, entities }: EntitySlice) {
  const list = LISTS[name];
  const told = ids.map((id, index) => {
    const record = entities[id] as PlainObject;
    const isHead = list && index < ids.length - LATEST_DAYS && canWait(record, list);
    return [id, isHead ? headOf(record, list) : record];
  });
  return Object.fromEntries(told) as Record<string, PlainObject>;
}

export const createArchiveIndex = (
  name: string,
  slice: EntitySlice,
): Pick<ArchiveIndex, 'ids' | 'records' | 'since'> =>
  findLatest(name, slice, LATEST_DAYS) ?? { ids: slice.ids, records: recordsOf(name, slice) };

/** Only the meal diary has daily totals. */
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
  /** Undefined if the record was never loaded. */
  record?: PlainObject;
}

/** Reads the archive in chunks: in the background, or synchronously when a lazy day is accessed. */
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
    // The line with the daily totals can span several chunks.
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
      // The slice's header line.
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
        // The last line contains the daily totals.
        if (id === undefined) continue;
        const record = records[id];
        // Records without lazy fields don't depend on their lines.
        if (record && wasLazy(record)) lost.push({ name, id, record });
      }
    }
    tables.length = 0;
    return { lost, isDamaged };
  }

  function lazyTotal(line: () => string) {
    let totals: Totals | undefined;
    return lazyPart(TOTAL, day => {
      // Parsed once for all days, since charts need years of them.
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
    /** Returns a slice in which the lists of older days are lazy. */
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
    /** Adds a patch that was written after the archive. Only needed for lazy slices. */
    addChange: (name: string, edit: Patch) =>
      tables.find(table => table.name === name)?.older?.addChange(edit),
    /** Replaces slices that contain only the latest records with lazy ones that contain all. */
    addOlder(slices: PlainObject, sortComparers: SortComparers) {
      for (const { name, since, older } of tables) {
        const latest = slices[name];
        if (older && since && isEntitySlice(latest))
          slices[name] = older.toSlice(since, latest, sortComparers);
      }
    },
    isOpen: () => tables.length > 0,
    /** For files whose index is missing or damaged. */
    readAll: () => stored.read(0, stored.length),
    /** Loads the archive into memory, so that the file can be replaced. Returns damaged records. */
    load: () => (whole ??= load()),
  };
}

export type Archive = ReturnType<typeof createArchive>;
