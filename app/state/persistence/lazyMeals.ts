import { decodeLine } from './lines';
import { type PlainObject } from './patches';

/*
 * Years of meals take seconds to parse on a phone. The meals of older days therefore stay in the
 * archive until they are accessed.
 */

const READ_LINE = Symbol('readLine');

type Day = object & { [READ_LINE]?: () => string };

/** Returns the stored line of a day from the archive. Copies of the day have none. */
export const getArchivedLine = (day: Day) => day[READ_LINE]?.();

const enumerable = { configurable: true, enumerable: true };

/** All days share one descriptor: thousands of separate getters are slow to create. */
const LAZY_MEALS: PropertyDescriptor = {
  ...enumerable,
  get(this: Day) {
    const line = getArchivedLine(this);
    const [patch] = line ? decodeLine(line) : [];
    const value = (patch?.[1] as PlainObject | undefined)?.meals ?? [];
    Object.defineProperty(this, 'meals', { ...enumerable, writable: true, value });
    return value;
  },
};

/** Defers reading the meals until they are accessed. `readLine` returns '' if they are lost. */
export function makeMealsLazy(day: object, readLine: () => string) {
  let line: string | undefined;
  // Kept, since the archive can be replaced.
  Object.defineProperty(day, READ_LINE, { value: () => (line ??= readLine()) });
  Object.defineProperty(day, 'meals', LAZY_MEALS);
}

/** Whether the meals haven't been parsed yet. Lazy days always have meals. */
export const hasLazyMeals = (day: object) =>
  Boolean(Object.getOwnPropertyDescriptor(day, 'meals')?.get);
