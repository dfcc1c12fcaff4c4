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
import { parseRecordPath } from './missingRecords';
import { createLazySlice, getLatestDays } from './lazySlice';
import {
  isLazy,
  createLazyProperty,
  makeLazy,
  parseSourceLine,
  parseRecord,
  wasLazy,
  type ListField,
} from './lazy';

/*
 * Most of a long diary is meals and drinks of past days. Their lines are stored in an archive
 * before all others. At startup only the archive's index is parsed, in which the lists of older
 * days are lazy: they are parsed on first access. The archive itself is loaded in the background
 * after startup, or when a lazy day is accessed. `lazySlice.ts` does the same with whole slices.
 */

/** Slices whose days contain a long list, and the name of that list. */
const LIST_FIELDS: Partial<Record<string, ListField>> = {
  mealsDiary: 'meals',
  water: 'items',
} satisfies Partial<Record<keyof SavedState, ListField>>;

/** This field is lazy, too. Charts need it for years at once, so all totals share one line. */
const TOTAL_FIELD = 'macrosTotal';

/** Daily totals as arrays of numbers, which parse three times as fast as objects. */
interface Totals {
  keys: string[];
  days: Record<string, number[]>;
}

const NUTRIENTS = Object.keys(sanitizeMacros(undefined));

/** The records of this many latest days are always parsed at startup. */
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
  /** Older app versions wrote this instead of `records`, without the latest days. */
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

function canBeLazy(day: PlainObject, list: ListField) {
  if (isLazy(day)) return true;
  const items = day[list];
  if (!Array.isArray(items) || items.length === 0) return false;
  if (list !== 'meals') return true;
  // Days with invalid data are loaded in full, because sanitizing them needs every meal.
  const diaryDay = day as unknown as MealsDiaryDay;
  return (
    sanitizeDay(diaryDay) === diaryDay &&
    Object.keys(diaryDay[TOTAL_FIELD]).length === NUTRIENTS.length
  );
}

function omitLazyFields(day: PlainObject, list: ListField): PlainObject {
  const keys = Object.keys(day).filter(
    key => key !== list && (list !== 'meals' || key !== TOTAL_FIELD),
  );
  return Object.fromEntries(keys.map(key => [key, day[key]]));
}

/** Omits the lazy fields of older days. */
function createIndexRecords(name: string, { ids, entities }: EntitySlice) {
  const list = LIST_FIELDS[name];
  const entries = ids.map((id, index) => {
    const record = entities[id] as PlainObject;
    const isLazyDay = list && index < ids.length - LATEST_DAYS && canBeLazy(record, list);
    return [id, isLazyDay ? omitLazyFields(record, list) : record];
  });
  return Object.fromEntries(entries) as Record<string, PlainObject>;
}

export const createArchiveIndex = (
  name: string,
  slice: EntitySlice,
): Pick<ArchiveIndex, 'ids' | 'records' | 'since'> =>
  getLatestDays(name, slice, LATEST_DAYS) ?? {
    ids: slice.ids,
    records: createIndexRecords(name, slice),
  };

/** Only the meal diary has daily totals. */
export function createTotals(name: string, { ids, entities }: EntitySlice): Totals | undefined {
  if (LIST_FIELDS[name] !== 'meals') return undefined;
  const getValues = (id: string) => {
    const total = (entities[id] as PlainObject)[TOTAL_FIELD] as Record<string, number> | undefined;
    return NUTRIENTS.map(nutrient => total?.[nutrient] ?? 0);
  };
  return { keys: NUTRIENTS, days: Object.fromEntries(ids.map(id => [id, getValues(id)])) };
}

const CHUNK_LENGTH = 131_072;

/** A record whose line in the archive is damaged. */
export interface LostRecord {
  name: string;
  id: string;
  /** The incomplete record that was restored from the index, if any. */
  record?: PlainObject;
}

/** Reads the archive in chunks: in the background, or synchronously when a lazy day is accessed. */
export function createArchive(stored: RangeReader) {
  const chunks: string[] = [];
  const archivedSlices: {
    name: string;
    lines: ReturnType<typeof createLines>;
    ids: string[];
    records: Record<string, PlainObject>;
    since?: string;
    lazySlice?: ReturnType<typeof createLazySlice>;
  }[] = [];

  const getChunkRange = (index: number) =>
    [index * CHUNK_LENGTH, Math.min(stored.length, (index + 1) * CHUNK_LENGTH)] as const;

  function readRange(start: number, end: number) {
    let text = '';
    for (let index = Math.floor(start / CHUNK_LENGTH); index * CHUNK_LENGTH < end; index++) {
      const chunk = (chunks[index] ??= stored.readSync(...getChunkRange(index)));
      text += chunk.slice(Math.max(0, start - index * CHUNK_LENGTH), end - index * CHUNK_LENGTH);
    }
    return text;
  }

  function createLines(start: number, lengths: number[]) {
    let ends: number[] | undefined;
    /** -1 returns the start of the first line. */
    const endOf = (index: number) => {
      let end = start;
      ends ??= lengths.map(length => (end += length));
      return ends[index] ?? start;
    };
    const at = (index: number) => readRange(endOf(index - 1), endOf(index));
    return { count: lengths.length, endOf, at };
  }

  const yieldToMain = createYieldToMain();

  async function areLinesValid(start: number, end: number) {
    // The line with the daily totals can span several chunks.
    for (let index = Math.floor(start / CHUNK_LENGTH); index * CHUNK_LENGTH < end; index++) {
      if (chunks[index] !== undefined) continue;
      await yieldToMain();
      chunks[index] ??= await stored.read(...getChunkRange(index));
    }
    const text = readRange(start, end);
    return (
      text.length === end - start && text.split('\n').every(line => !line || isLineValid(line))
    );
  }

  async function load() {
    const lost: LostRecord[] = [];
    let isDamaged = false;
    let end = 0;
    for (const { name, lines, ids, records, lazySlice } of archivedSlices) {
      // The slice's header line precedes its records.
      if (!(await areLinesValid(end, lines.endOf(-1)))) isDamaged = true;
      for (let index = 0; index < lines.count; index++) {
        const start = lines.endOf(index - 1);
        end = lines.endOf(index);
        if (await areLinesValid(start, end)) continue;
        isDamaged = true;
        if (lazySlice) {
          const { id = '' } = parseRecordPath(lines.at(index));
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
    archivedSlices.length = 0;
    return { lost, isDamaged };
  }

  function createLazyTotal(line: () => string) {
    let totals: Totals | undefined;
    return createLazyProperty(TOTAL_FIELD, day => {
      // Parsed once for all days, since charts need years of them.
      totals ??= (parseRecord(line()) ?? { keys: [], days: {} }) as Totals;
      const values = totals.days[day.date as string];
      if (!values) return parseSourceLine(day)?.[TOTAL_FIELD] ?? sanitizeMacros(undefined);
      const total: Record<string, number | undefined> = {};
      totals.keys.forEach((key, index) => (total[key] = values[index]));
      return total;
    });
  }

  let loadPromise: ReturnType<typeof load> | undefined;

  return {
    /** Returns a slice with lazy lists or, if it can be lazy as a whole, its latest records. */
    openSlice(name: string, archived: ArchiveIndex): EntitySlice {
      const { start, lengths, totalsLength, since, entities = {}, records = entities } = archived;
      const { ids = Object.keys(records) } = archived;
      const lines = createLines(start, totalsLength ? [...lengths, totalsLength] : lengths);
      const lazySlice = since === undefined ? undefined : createLazySlice(name, lines);
      const total = totalsLength ? createLazyTotal(() => lines.at(lengths.length)) : undefined;
      const list = LIST_FIELDS[name];
      ids.forEach((id, index) => {
        const day = records[id] as PlainObject;
        if (!list || list in day) return;
        if (total) Object.defineProperty(day, TOTAL_FIELD, total);
        makeLazy(day, list, lines, index);
      });
      archivedSlices.push({ name, lines, ids, records, since, lazySlice });
      return { ids, entities: records };
    },
    /** Adds a patch that was written after the archive. Only needed for lazy slices. */
    addChange: (name: string, patch: Patch) =>
      archivedSlices.find(archived => archived.name === name)?.lazySlice?.addChange(patch),
    /** Replaces slices that contain only the latest records with lazy ones that contain all. */
    addLazySlices(slices: PlainObject, sortComparers: SortComparers) {
      for (const { name, since, lazySlice } of archivedSlices) {
        const latest = slices[name];
        if (lazySlice && since && isEntitySlice(latest))
          slices[name] = lazySlice.toSlice(since, latest, sortComparers);
      }
    },
    hasIndex: () => archivedSlices.length > 0,
    /** For files whose index is missing or damaged. */
    readAll: () => stored.read(0, stored.length),
    /** Loads the archive into memory, so that the file can be replaced. Returns damaged records. */
    load: () => (loadPromise ??= load()),
  };
}

export type Archive = ReturnType<typeof createArchive>;
