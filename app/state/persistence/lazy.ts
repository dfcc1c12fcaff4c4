import { type Patch, type PlainObject } from './patches';
import { decodeLine, LINE_END } from './lines';

/** The serialized records of a slice, in order. */
export interface Lines {
  count: number;
  at(index: number): string;
}

/** Must be a class instance: Immer would copy a plain object into the draft of a day. */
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
 * References the line of a day with lazy fields. Copies of the day don't have it. Thousands are
 * created at startup, for which a `WeakMap` would be several times slower.
 */
const LINE_REFERENCE = Symbol('lineReference');

type Day = object & { [LINE_REFERENCE]?: LineReference };

/** Whether the day was restored with lazy fields, even if they have been parsed since. */
export const wasLazy = (day: Day) => LINE_REFERENCE in day;

/** Whether the day's list hasn't been parsed yet. Lazy lists are never empty. */
export const isLazy = (day: Day) => day[LINE_REFERENCE]?.isListLazy === true;

/** Returns the serialized day if it was restored with lazy fields. */
export const getSourceLine = (day: Day) => day[LINE_REFERENCE]?.line();

/** Returns no patches if the line is damaged. */
export function parsePatches(line: string): Patch[] {
  try {
    return JSON.parse(decodeLine(line.slice(0, -LINE_END.length)) ?? '') as Patch[];
  } catch {
    return [];
  }
}

export const parseRecord = (line: string): unknown => parsePatches(line)[0]?.[1];

export const parseSourceLine = (day: PlainObject) =>
  parseRecord(getSourceLine(day) ?? '') as PlainObject | undefined;

const enumerable = { configurable: true, enumerable: true };

/** All days share one descriptor: thousands of separate getters are slow to create and read. */
export const createLazyProperty = (
  key: string,
  read: (day: PlainObject) => unknown,
): PropertyDescriptor => ({
  ...enumerable,
  get(this: PlainObject) {
    const value = read(this);
    Object.defineProperty(this, key, { ...enumerable, writable: true, value });
    return value;
  },
});

const createLazyList = (list: string) =>
  createLazyProperty(list, (day: Day) => {
    const reference = day[LINE_REFERENCE];
    if (reference) reference.isListLazy = false;
    // Damaged days are reported and removed once the whole archive has been loaded.
    return parseSourceLine(day as PlainObject)?.[list] ?? [];
  });

const LIST_PROPERTIES = { meals: createLazyList('meals'), items: createLazyList('items') };

export type ListField = keyof typeof LIST_PROPERTIES;

/** Defers parsing the day's list until it is accessed. */
export function makeLazy(day: PlainObject, list: ListField, lines: Lines, index: number) {
  Object.defineProperty(day, list, LIST_PROPERTIES[list]);
  Object.defineProperty(day, LINE_REFERENCE, { value: new LineReference(lines, index) });
}
