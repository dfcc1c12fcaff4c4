import { countBefore } from '@/app/state/byDate';
import { type SavedState } from '@/app/state/rootReducer';
import { mendCollections, type Orders } from './collections';
import { createEditor, isCollection, isTree, type Collection, type Edit, type Tree } from './edits';
import { lazyPart, lineOfLazy, readEdits, type Lines } from './lazy';
import { createPauses } from './pauses';

/*
 * Steps are counted by the hour: years of them are more than all else that a start reads, which wants
 * the latest days alone. The slice has those at hand, reads another day's when somebody looks at it, and
 * is whole for whoever looks at all of it, which most people never do.
 */

/** Kept as its newest records first. */
const SLICES: ReadonlySet<string> = new Set<keyof SavedState>(['steps', 'physicalActivities']);

const LATEST = Symbol('latest');

interface Latest {
  /** The first day of which all records are there. */
  since: string;
  records: Collection;
  /** The records of an older day; nothing where that can't be told without all others. */
  readDay(day: string): Collection | undefined;
  /** Reads one more record, so that less is left for whoever looks at all; tells whether there was one. */
  readNext(): boolean;
  /** All that the slice says. */
  texts(): Iterable<string>;
}

type Slice = object & { [LATEST]?: Latest };

/** The latest days of a slice that a start needn't read whole; nothing of others, or when there are no more. */
export function findLatest(name: string, { ids, entities }: Collection, dayCount: number) {
  if (!SLICES.has(name)) return undefined;
  const dayOf = (id: string) => String((entities[id] as Tree).date).slice(0, 10);
  const days = new Set<string>();
  const end = ids.findIndex(id => days.add(dayOf(id)).size > dayCount);
  if (end < 0) return undefined;
  const latest = ids.slice(0, end);
  const records = Object.fromEntries(latest.map(id => [id, entities[id] as Tree]));
  return { ids: latest, records, since: [...days].at(-2) ?? '' };
}

/** Whether the slice's older records are read when somebody looks at them. */
export const hasOlder = (slice: unknown): slice is Required<Slice> =>
  isTree(slice) && LATEST in slice;

/** A slice, or the part of it that holds all of that day. */
export function partOfDay<Records extends Slice>(slice: Records, day: string): Records {
  const latest = slice[LATEST];
  const part = latest && (day >= latest.since ? latest.records : latest.readDay(day));
  return (part as object | undefined as Records | undefined) ?? slice;
}

/** Reads a slice's older records in steps, for whoever looks at all of them next. */
export async function readOlder(slice: unknown) {
  const pause = createPauses();
  while (hasOlder(slice) && slice[LATEST].readNext()) await pause();
}

/** All that a slice says, much of which may still be text. */
export function* textsOf(slice: unknown) {
  if (hasOlder(slice)) return yield* slice[LATEST].texts();
  for (const record of isCollection(slice) ? Object.values(slice.entities) : [slice]) {
    yield (isTree(record) && lineOfLazy(record)) || JSON.stringify(record ?? '');
  }
}

const dayOf = (edit: Edit | undefined) =>
  String((edit?.[1] as Tree | undefined)?.date).slice(0, 10);

/** All records of a slice: what their lines say, the newest first, and what has changed since. */
export function createOlder(name: string, lines: Lines) {
  const changes: Edit[] = [];
  const { state, apply, adopt } = createEditor({});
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

  function readAll(orders: Orders) {
    while (readNext());
    changes.forEach(apply);
    mendCollections(state, orders);
    return state[name] as Collection;
  }

  function readDay(day: string, orders: Orders) {
    // What isn't about a single record may be about those of this day.
    let isKnown = changes.every(([path]) => path.length === 3);
    const editAt = (at: number) => {
      const [edit] = readEdits(lines.at(at));
      isKnown &&= edit !== undefined;
      return edit;
    };
    const entities: Tree = {};
    const take = (edit: Edit) => {
      const id = String(edit[0][2]);
      if (dayOf(edit) === day) entities[id] = edit[1];
      else delete entities[id];
    };
    let at = countBefore(lines.count, index => dayOf(editAt(index)) > day);
    for (; at < lines.count; at++) {
      const edit = editAt(at);
      if (!edit || dayOf(edit) !== day) break;
      take(edit);
    }
    changes.forEach(take);
    const part: Tree = { [name]: { ids: [], entities } };
    mendCollections(part, orders);
    return isKnown ? (part[name] as Collection) : undefined;
  }

  return {
    addChange: (edit: Edit) => changes.push(edit),
    toSlice(since: string, records: Collection, orders: Orders): Collection {
      let all: Collection | undefined;
      const read = () => (all ??= readAll(orders));
      const days = new Map<string, Collection | undefined>();
      const latest: Latest = {
        since,
        records,
        readDay(day) {
          if (all) return undefined;
          if (!days.has(day)) days.set(day, readDay(day, orders));
          return days.get(day);
        },
        readNext,
        *texts() {
          for (let at = 0; at < lines.count; at++) yield lines.at(at);
          yield JSON.stringify(changes);
        },
      };
      const slice = Object.defineProperties({} as Collection, {
        ids: lazyPart('ids', () => read().ids),
        entities: lazyPart('entities', () => read().entities),
      });
      return Object.defineProperty(slice, LATEST, { value: latest });
    },
  };
}
