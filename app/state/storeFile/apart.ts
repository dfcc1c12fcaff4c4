import { readableDay } from '@/app/state/meals/readableDay';
import { type MealsDiaryDay } from '@/app/state/meals/types';
import { type Stretches } from '@/platform/storage/types';
import { isCollection, isTree, type Tree } from './edits';
import { isSoundLine } from './lines';
import { isUnread, leaveUnread, type List } from './unread';

/*
 * Nearly all of a long diary is meals and drinks of days that nobody looks at. The lines of all records
 * stand apart from the others, and a start leaves them there: it reads tables of them, which is
 * quicker, and in which the older days have no meals or drinks. Their text is brought in behind the
 * start, and read when somebody looks at a day.
 */

/** The long lists of days, by their slices. */
const LISTS: Partial<Record<string, List>> = { mealsDiary: 'meals', water: 'items' };

/** So many of the latest days have their lists at once. */
const LATEST_DAYS = 28;

/** The records of a slice by their ids, where the first one's line begins, and how long each is. */
export interface Table {
  start: number;
  lengths: number[];
  entities: Record<string, Tree>;
}

function canWait(day: unknown, list: List) {
  if (!isTree(day)) return false;
  if (isUnread(day)) return true;
  const items = day[list];
  if (!Array.isArray(items) || items.length === 0) return false;
  // Whoever reads a diary's day with gaps needs all of it.
  const known: unknown = day;
  return list !== 'meals' || readableDay(known as MealsDiaryDay) === known;
}

/** The records whose lines stand apart, by their slices: those of longer lists. */
export function findApart(slices: Tree) {
  const found = new Map<string, string[]>();
  for (const [name, slice] of Object.entries(slices)) {
    if (!isCollection(slice) || slice.ids.length <= LATEST_DAYS) continue;
    const { ids, entities } = slice;
    const list = LISTS[name];
    const apart = list ? ids.slice(0, -LATEST_DAYS).filter(id => canWait(entities[id], list)) : ids;
    if (apart.length > 0) found.set(name, apart);
  }
  return found;
}

/** What a table says of a record. */
export function toTable(name: string, record: Tree): Tree {
  const list = LISTS[name];
  if (!list) return record;
  const keys = Object.keys(record).filter(key => key !== list);
  return Object.fromEntries(keys.map(key => [key, record[key]]));
}

const PIECE = 131_072;

/** So long it may hold up the app, in milliseconds. */
const LONGEST_WORK = 8;

const pause = () => new Promise(resolve => setTimeout(resolve, 0));

export interface LostRecord {
  name: string;
  id: string;
  record: Tree;
}

/** Reads the lines apart: behind everything else, and at once where somebody looks. */
export function createApart(stored: Stretches) {
  const pieces: string[] = [];
  const tables: (Omit<Table, 'entities'> & { name: string; days: [id: string, day: Tree][] })[] =
    [];

  const bounds = (at: number) => [at * PIECE, Math.min(stored.length, (at + 1) * PIECE)] as const;

  const text = {
    at(start: number, end: number) {
      let found = '';
      for (let at = Math.floor(start / PIECE); at * PIECE < end; at++) {
        const piece = (pieces[at] ??= stored.readNow(...bounds(at)));
        found += piece.slice(Math.max(0, start - at * PIECE), end - at * PIECE);
      }
      return found;
    },
  };

  let begun = performance.now();

  async function areSound(start: number, end: number) {
    const at = Math.floor((end - 1) / PIECE);
    if (pieces[at] === undefined) {
      if (performance.now() - begun > LONGEST_WORK) {
        await pause();
        begun = performance.now();
      }
      pieces[at] ??= await stored.read(...bounds(at));
    }
    const lines = text.at(start, end).split('\n');
    return lines.every(line => !line || isSoundLine(line));
  }

  async function bringIn() {
    const lost: LostRecord[] = [];
    let isDamaged = false;
    let end = 0;
    for (const { name, start, lengths, days } of tables) {
      // What opens the slice's records.
      if (!(await areSound(end, start))) isDamaged = true;
      end = start;
      for (const [at, length] of lengths.entries()) {
        const begin = end;
        end += length;
        if (await areSound(begin, end)) continue;
        isDamaged = true;
        // The tables have all other records whole.
        const [id, record] = days[at] ?? [];
        if (id && record) lost.push({ name, id, record });
      }
    }
    tables.length = 0;
    return { lost, isDamaged };
  }

  let whole: ReturnType<typeof bringIn> | undefined;

  return {
    /** Makes the records of a table complete without their lines. */
    open(name: string, { start, lengths, entities }: Table) {
      const list = LISTS[name];
      const days = list ? Object.entries(entities) : [];
      tables.push({ name, start, lengths, days });
      if (!list) return;
      let end = start;
      days.forEach(([, day], at) => {
        const begin = end;
        end += lengths[at] ?? 0;
        leaveUnread(day, list, { text, start: begin, end });
      });
    },
    isOpen: () => tables.length > 0,
    /** All lines, for when the tables can't be relied on. */
    readAll: () => stored.read(0, stored.length),
    /** Has the whole text in memory then, so that the stored one may go; tells which records are lost. */
    bringIn: () => (whole ??= bringIn()),
  };
}

export type Apart = ReturnType<typeof createApart>;
