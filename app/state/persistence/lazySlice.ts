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
import { createLazyProperty, getSourceLine, parsePatches, type Lines } from './lazy';
import { createYieldToMain } from './yieldToMain';

/*
 * Steps are recorded hourly, so years of them outweigh all other data that is restored at startup.
 * Only the latest days are parsed then. `getSliceForDay` parses a single older day, and accessing
 * `ids` or `entities` parses all records, which most users never need.
 */

/** Slices whose older records are lazy. They must be sorted newest first. */
const LAZY_SLICE_NAMES: ReadonlySet<string> = new Set<keyof SavedState>([
  'steps',
  'physicalActivities',
]);

const LAZY_RECORDS = Symbol('lazyRecords');

interface LazyRecords {
  /** The first complete day in `latestRecords`. */
  since: string;
  latestRecords: EntitySlice;
  /** Undefined if the day can't be restored without parsing all records. */
  readDay(day: string): EntitySlice | undefined;
  /** Parses one more record ahead of time. Returns false if none is left. */
  readNext(): boolean;
  serialize(): Iterable<string>;
}

type Slice = object & { [LAZY_RECORDS]?: LazyRecords };

/** Returns undefined if the slice can't be lazy or has no older days. */
export function getLatestDays(name: string, { ids, entities }: EntitySlice, dayCount: number) {
  if (!LAZY_SLICE_NAMES.has(name)) return undefined;
  const getRecordDay = (id: string) => String((entities[id] as PlainObject).date).slice(0, 10);
  const days = new Set<string>();
  const end = ids.findIndex(id => days.add(getRecordDay(id)).size > dayCount);
  if (end < 0) return undefined;
  const latestIds = ids.slice(0, end);
  const records = Object.fromEntries(latestIds.map(id => [id, entities[id] as PlainObject]));
  // The last day in `days` is the first one that isn't included.
  return { ids: latestIds, records, since: [...days].at(-2) ?? '' };
}

export const isLazySlice = (slice: unknown): slice is Required<Slice> =>
  isPlainObject(slice) && LAZY_RECORDS in slice;

/** Returns a slice that contains all records of the day, but maybe not those of other days. */
export function getSliceForDay<Records extends Slice>(slice: Records, day: string): Records {
  const lazyRecords = slice[LAZY_RECORDS];
  const daySlice =
    lazyRecords &&
    (day >= lazyRecords.since ? lazyRecords.latestRecords : lazyRecords.readDay(day));
  return (daySlice as object | undefined as Records | undefined) ?? slice;
}

/** Parses the older records ahead of time without blocking the app. */
export async function loadLazySlice(slice: unknown) {
  const yieldToMain = createYieldToMain();
  while (isLazySlice(slice) && slice[LAZY_RECORDS].readNext()) await yieldToMain();
}

/** Yields all records as JSON without parsing the lazy ones. */
export function* getSerializedRecords(slice: unknown) {
  if (isLazySlice(slice)) return yield* slice[LAZY_RECORDS].serialize();
  for (const record of isEntitySlice(slice) ? Object.values(slice.entities) : [slice]) {
    yield (isPlainObject(record) && getSourceLine(record)) || JSON.stringify(record ?? '');
  }
}

const getPatchDay = (patch: Patch | undefined) =>
  String((patch?.[1] as PlainObject | undefined)?.date).slice(0, 10);

/** Expects lines in the archive, newest first, and adds the patches written after them. */
export function createLazySlice(name: string, lines: Lines) {
  const changes: Patch[] = [];
  const { state, apply, markMutable } = createPatchApplier({});
  const ids: string[] = [];
  state[name] = markMutable({ ids, entities: markMutable({}) });
  let readCount = 0;

  function readNext() {
    if (readCount === lines.count) return false;
    for (const patch of parsePatches(lines.at(readCount++))) {
      apply(patch);
      ids.push(String(patch[0].at(-1)));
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
    // Patches of single records have a path of three keys. Others may affect this day, too.
    let isComplete = changes.every(([path]) => path.length === 3);
    const readPatch = (position: number) => {
      const [patch] = parsePatches(lines.at(position));
      isComplete &&= patch !== undefined;
      return patch;
    };
    const entities: PlainObject = {};
    const applyPatch = (patch: Patch) => {
      const id = String(patch[0][2]);
      if (getPatchDay(patch) === day) entities[id] = patch[1];
      else delete entities[id];
    };
    let position = bisect(lines.count, index => getPatchDay(readPatch(index)) > day);
    for (; position < lines.count; position++) {
      const patch = readPatch(position);
      if (!patch || getPatchDay(patch) !== day) break;
      applyPatch(patch);
    }
    changes.forEach(applyPatch);
    const partialState: PlainObject = { [name]: { ids: [], entities } };
    repairEntityIds(partialState, sortComparers);
    return isComplete ? (partialState[name] as EntitySlice) : undefined;
  }

  return {
    addChange: (patch: Patch) => changes.push(patch),
    toSlice(since: string, latestRecords: EntitySlice, sortComparers: SortComparers): EntitySlice {
      let allRecords: EntitySlice | undefined;
      const getAllRecords = () => (allRecords ??= readAll(sortComparers));
      const daySlices = new Map<string, EntitySlice | undefined>();
      const lazyRecords: LazyRecords = {
        since,
        latestRecords,
        readDay(day) {
          if (allRecords) return undefined;
          if (!daySlices.has(day)) daySlices.set(day, readDay(day, sortComparers));
          return daySlices.get(day);
        },
        readNext,
        *serialize() {
          for (let position = 0; position < lines.count; position++) yield lines.at(position);
          yield JSON.stringify(changes);
        },
      };
      const slice = Object.defineProperties({} as EntitySlice, {
        ids: createLazyProperty('ids', () => getAllRecords().ids),
        entities: createLazyProperty('entities', () => getAllRecords().entities),
      });
      return Object.defineProperty(slice, LAZY_RECORDS, { value: lazyRecords });
    },
  };
}
