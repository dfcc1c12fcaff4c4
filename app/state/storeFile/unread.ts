import { type Edit, type Tree } from './edits';
import { checkLine, END } from './lines';

interface Place {
  text: { at(start: number, end: number): string };
  start: number;
  end: number;
}

/** Days whose long lists, of meals or drinks, are still text. */
const unread = new WeakMap<object, Place>();

/** Whether nobody has looked at the day's list yet; there is something in it. */
export const isUnread = (day: object) => unread.has(day);

const lineAt = ({ text, start, end }: Place) => text.at(start, end);

/** The day's whole line, while it is unread. */
export function lineOfUnread(day: object) {
  const place = unread.get(day);
  return place && lineAt(place);
}

function readList(line: string, list: string): unknown {
  try {
    const [[, day]] = JSON.parse(checkLine(line.slice(0, -END.length)) ?? '') as [Edit];
    return (day as Tree)[list];
  } catch {
    // What is lost is taken out, and told, when the whole text has been brought in.
    return [];
  }
}

const shown = { configurable: true, enumerable: true };

const createList = (list: string) => ({
  ...shown,
  get(this: object) {
    const place = unread.get(this);
    const value = place ? readList(lineAt(place), list) : [];
    unread.delete(this);
    Object.defineProperty(this, list, { ...shown, writable: true, value });
    return value;
  },
});

/** One for all days: thousands with getters of their own would be slow to make and to use. */
const LISTS = { meals: createList('meals'), items: createList('items') };

export type List = keyof typeof LISTS;

/** Leaves a day's list as text until somebody looks at it. Nobody else sees a difference. */
export function leaveUnread(day: Tree, list: List, place: Place) {
  Object.defineProperty(day, list, LISTS[list]);
  unread.set(day, place);
}
