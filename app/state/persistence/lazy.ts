import { type Patch, type PlainObject } from './patches';
import { decodeLine, END } from './lines';

/** The lines of a slice's records, in their order. */
export interface Lines {
  count: number;
  at(index: number): string;
}

/** A class, since a reducer's draft of a day would keep a copy of a plain record. */
class LineReference {
  isListLazy = true;

  constructor(
    private lines: Lines,
    private index: number,
  ) {}

  line() {
    return this.lines.at(this.index);
  }
}

/**
 * Where a day's line stands, when parts of it are lazy. Copies of the day don't have it, and
 * nobody else sees it: a start makes thousands, for which a weak map would take several times as long.
 */
const LINE_REFERENCE = Symbol('place');

type Day = object & { [LINE_REFERENCE]?: LineReference };

/** Whether the day's line is needed for parts of it. */
export const wasLazy = (day: Day) => LINE_REFERENCE in day;

/** Whether nobody has looked at the day's list yet; there is something in it. */
export const isLazy = (day: Day) => day[LINE_REFERENCE]?.isListLazy === true;

/** The day's whole line, when parts of it are lazy: it says what the day holds. */
export const getSourceLine = (day: Day) => day[LINE_REFERENCE]?.line();

/** What a line says; nothing when it is damaged. */
export function readEdits(line: string): Patch[] {
  try {
    return JSON.parse(decodeLine(line.slice(0, -END.length)) ?? '') as Patch[];
  } catch {
    return [];
  }
}

/** What a line says of a record. */
export const readLine = (line: string): unknown => readEdits(line)[0]?.[1];

export const readDay = (day: PlainObject) =>
  readLine(getSourceLine(day) ?? '') as PlainObject | undefined;

const shown = { configurable: true, enumerable: true };

/**
 * A part that is read when somebody looks at it; nobody else sees a difference. One serves all days:
 * thousands with getters of their own would be slow to make and to use.
 */
export const lazyPart = (key: string, read: (day: PlainObject) => unknown): PropertyDescriptor => ({
  ...shown,
  get(this: PlainObject) {
    const value = read(this);
    Object.defineProperty(this, key, { ...shown, writable: true, value });
    return value;
  },
});

const lazyList = (list: string) =>
  lazyPart(list, (day: Day) => {
    const place = day[LINE_REFERENCE];
    if (place) place.isListLazy = false;
    // What is lost is taken out, and told, when the whole text has been brought in.
    return readDay(day as PlainObject)?.[list] ?? [];
  });

const LISTS = { meals: lazyList('meals'), items: lazyList('items') };

export type List = keyof typeof LISTS;

/** Leaves a day's list as text until somebody looks at it. */
export function makeLazy(day: PlainObject, list: List, lines: Lines, index: number) {
  Object.defineProperty(day, list, LISTS[list]);
  Object.defineProperty(day, LINE_REFERENCE, { value: new LineReference(lines, index) });
}
