import { isPlainObject, type PlainObject } from '../persistence/patches';

/** Stored data of older versions can have any shape. */
export const asTree = (value: unknown): PlainObject => (isPlainObject(value) ? value : {});

export const asList = (value: unknown): PlainObject[] =>
  Array.isArray(value) ? value.filter(isPlainObject) : [];

export const mapValues = (
  tree: PlainObject,
  change: (value: unknown, key: string) => unknown,
): PlainObject =>
  Object.fromEntries(Object.entries(tree).map(([key, value]) => [key, change(value, key)]));

export function without(tree: PlainObject, ...fields: string[]): PlainObject {
  const rest = { ...tree };
  for (const field of fields) delete rest[field];
  return rest;
}
