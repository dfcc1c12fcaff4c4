import { mendCollections, type Orders } from './collections';
import { createEditor, isTree, type Collection, type Edit, type Tree } from './edits';
import { readEdits, unreadPart } from './unread';

/*
 * Steps are counted by the hour: years of them are more than all else that a start reads, which wants
 * the latest days alone. The slice has those at hand, and is whole for whoever looks at all of it.
 */

/** Kept as its newest records first. */
const SLICES = new Set(['steps', 'physicalActivities']);

const LATEST = Symbol('latest');

interface Latest {
  /** The first day of which all records are there. */
  since: string;
  records: Collection;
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
export const hasOlder = (slice: unknown) => isTree(slice) && LATEST in slice;

/** A slice, or the part of it that holds all of that day. */
export function partWith<Records extends Slice>(slice: Records, day: string): Records {
  const latest = slice[LATEST];
  return latest && day >= latest.since ? (latest.records as object as Records) : slice;
}

/** All records of a slice: what their lines say, and what has changed since. */
export function createOlder(name: string, lines: Iterator<string>) {
  const changes: Edit[] = [];
  const { state, apply, adopt } = createEditor({});
  const entities: Tree = adopt({});
  state[name] = adopt({ ids: [], entities });

  function takeLine() {
    const line = lines.next();
    for (const edit of line.done ? [] : readEdits(line.value)) apply(edit);
    return !line.done;
  }

  function readAll(orders: Orders) {
    while (takeLine());
    changes.forEach(apply);
    mendCollections(state, orders);
    return state[name] as Collection;
  }

  return {
    /** Reads the next line, so that less is left for who looks. */
    takeLine,
    addChange: (edit: Edit) => changes.push(edit),
    leave(since: string, records: Collection, orders: Orders): Collection {
      let all: Collection | undefined;
      const read = () => (all ??= readAll(orders));
      const slice = Object.defineProperties({} as Collection, {
        ids: unreadPart('ids', () => read().ids),
        entities: unreadPart('entities', () => read().entities),
      });
      return Object.defineProperty(slice, LATEST, { value: { since, records } });
    },
  };
}
