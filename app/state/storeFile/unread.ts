import { type Edit, type Tree } from './edits';
import { checkLine, END } from './lines';

interface Place {
  text: { at(start: number, end: number): string };
  start: number;
  end: number;
}

/** Days of the diary whose meals are still text. */
const unread = new WeakMap<object, Place>();

/** Whether nobody has looked at the day's meals yet; there are some. */
export const isUnread = (day: object) => unread.has(day);

const lineAt = ({ text, start, end }: Place) => text.at(start, end);

/** The day's whole line, while it is unread. */
export function lineOfUnread(day: object) {
  const place = unread.get(day);
  return place && lineAt(place);
}

function readMeals(line: string): unknown {
  try {
    const [[, day]] = JSON.parse(checkLine(line.slice(0, -END.length)) ?? '') as [Edit];
    return (day as Tree).meals;
  } catch {
    // What is lost is taken out, and told, when the whole text has been brought in.
    return [];
  }
}

const shown = { configurable: true, enumerable: true };

/** One for all: thousands of days with getters of their own would be slow to make and to use. */
const MEALS = {
  ...shown,
  get(this: object) {
    const place = unread.get(this);
    const value = place ? readMeals(lineAt(place)) : [];
    unread.delete(this);
    Object.defineProperty(this, 'meals', { ...shown, writable: true, value });
    return value;
  },
};

/** Leaves a day's meals as text until somebody looks at them. Nobody else sees a difference. */
export function leaveUnread(day: Tree, place: Place) {
  Object.defineProperty(day, 'meals', MEALS);
  unread.set(day, place);
}
