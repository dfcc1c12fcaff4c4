import { bisect } from '@/app/state/byDate';
import { type SavedState } from '@/app/state/rootReducer';
import { repairEntityIds, type SortComparers } from './collections';
import {
  createPatchApplier,
  isEntitySlice,
  isPlainObject,
  type EntitySlice,
  type Patch,
  type PlainObject,
} from './patches';
import { lazyPart, getSourceLine, readEdits, type Lines } from './lazy';
import { createYieldToMain } from './yieldToMain';

/*
 * Steps are recorded hourly, so years of them outweigh all other data that is restored at startup.
 * Only the latest days are parsed then. `getSliceForDay` parses a single older day, and accessing
 * `ids` or `entities` parses all records, which most users never need.
 */

/** Slices whose older records are lazy. They must be sorted newest first. */
const SLICES: ReadonlySet<string> = new Set<keyof SavedState>(['steps', 'physicalActivities']);

const LATEST = Symbol('latest');

interface Latest {
  /** The first complete day in `records`. */
  since: string;
  records: EntitySlice;
  /** Undefined if the day can't be restored without parsing all records. */
  readDay(day: string): EntitySlice | undefined;
  /** Parses one more record ahead of time. Returns false if none is left. */
  readNext(): boolean;
  /** The serialized records and patches. */
  texts(): Iterable<string>;
}

type Slice = object & { [LATEST]?: Latest };

/** Returns undefined if the slice can't be lazy or has no older days. */
export function findLatest(name: string, { ids, entities }: EntitySlice, dayCount: number) {
  if (!SLICES.has(name)) return undefined;
  const dayOf = (id: string) => String((entities[id] as PlainObject).date).slice(0, 10);
  const days = new Set<string>();
  const end = ids.findIndex(id => days.add(dayOf(id)).size > dayCount);
  if (end < 0) return undefined;
  const latest = ids.slice(0, end);
  const records = Object.fromEntries(latest.map(id => [id, entities[id] as PlainObject]));
  return { ids: latest, records, since: [...days].at(-2) ?? '' };
}

/** Whether older records are parsed on first access. */
export const isLazySlice = (slice: unknown): slice is Required<Slice> =>
  isPlainObject(slice) && LATEST in slice;

/** Returns a slice that contains all records of the day, but maybe not those of other days. */
export function getSliceForDay<Records extends Slice>(slice: Records, day: string): Records {
  const latest = slice[LATEST];
  const part = latest && (day >= latest.since ? latest.records : latest.readDay(day));
  return (part as object | undefined as Records | undefined) ?? slice;
}

/** Parses the older records ahead of time without blocking the app. */
export async function loadLazySlice(slice: unknown) {
  const pause = createYieldToMain();
  while (isLazySlice(slice) && slice[LATEST].readNext()) await pause();
}

/** Yields all records as JSON without parsing the lazy ones. */
export function* serializedRecordsOf(slice: unknown) {
  if (isLazySlice(slice)) return yield* slice[LATEST].texts();
  for (const record of isEntitySlice(slice) ? Object.values(slice.entities) : [slice]) {
    yield (isPlainObject(record) && getSourceLine(record)) || JSON.stringify(record ?? '');
  }
}

const dayOf = (edit: Patch | undefined) =>
  String((edit?.[1] as PlainObject | undefined)?.date).slice(0, 10);

/** Expects lines in the archive, newest first, and adds the patches written after them. */
export function createLazySlice(name: string, lines: Lines) {
  const changes: Patch[] = [];
  const { state, apply, adopt } = createPatchApplier({});
  const ids: string[] = [];
  state[name] = adopt({ ids, entities: adopt({}) });
  let readCount = 0;

  function readNext() {
    if (readCount === lines.count) return false;
    for (const edit of readEdits(lines.at(readCount++))) {
      apply(edit);
      ids.push(String(edit[0].at(-1)));
    }
    return true;
  }

  function readAll(sortComparers: SortComparers) {
    while (readNext());
    changes.forEach(apply);
    repairEntityIds(state, sortComparers);
    return state[name] as EntitySlice;
  }

  function readDay(day: string, sortComparers: SortComparers) {
    // A patch of the whole slice may affect the records of this day.
    let isKnown = changes.every(([path]) => path.length === 3);
    const editAt = (at: number) => {
      const [edit] = readEdits(lines.at(at));
      isKnown &&= edit !== undefined;
      return edit;
    };
    const entities: PlainObject = {};
    const take = (edit: Patch) => {
      const id = String(edit[0][2]);
      if (dayOf(edit) === day) entities[id] = edit[1];
      else delete entities[id];
    };
    let at = bisect(lines.count, index => dayOf(editAt(index)) > day);
    for (; at < lines.count; at++) {
      const edit = editAt(at);
      if (!edit || dayOf(edit) !== day) break;
      take(edit);
    }
    changes.forEach(take);
    const part: PlainObject = { [name]: { ids: [], entities } };
    repairEntityIds(part, sortComparers);
    return isKnown ? (part[name] as EntitySlice) : undefined;
  }

  return {
    addChange: (edit: Patch) => changes.push(edit),
    toSlice(since: string, records: EntitySlice, sortComparers: SortComparers): EntitySlice {
      let all: EntitySlice | undefined;
      const read = () => (all ??= readAll(sortComparers));
      const days = new Map<string, EntitySlice | undefined>();
      const latest: Latest = {
        since,
        records,
        readDay(day) {
          if (all) return undefined;
          if (!days.has(day)) days.set(day, readDay(day, sortComparers));
          return days.get(day);
        },
        readNext,
        *texts() {
          for (let at = 0; at < lines.count; at++) yield lines.at(at);
          yield JSON.stringify(changes);
        },
      };
      const slice = Object.defineProperties({} as EntitySlice, {
        ids: lazyPart('ids', () => read().ids),
        entities: lazyPart('entities', () => read().entities),
      });
      return Object.defineProperty(slice, LATEST, { value: latest });
    },
  };
}
